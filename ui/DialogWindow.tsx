import { useEffect, useEffectEvent } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { device } from '@/platform/device';

const open = new Set<() => void>();

/**
 * Closes what lies over the screens, as the system's back button does, and asks where that asks. A screen that opens
 * without a touch of the app's own, such as a notice, would stand below it. On an iPhone it does, until they are closed
 * by hand: a window that closes under another one, an alert or the photo picker would stay, unseen, over the app.
 */
export const closeDialogs = () => {
  if (device.os !== 'ios') open.forEach((close) => close());
};

interface Props extends ModalProps {
  onRequestClose: () => void;
}

/** The window of a dialog. It is open while it is drawn, unless `visible` says otherwise. */
export function DialogWindow({ visible = true, onRequestClose, ...props }: Props) {
  const close = useEffectEvent(onRequestClose);
  useEffect(() => {
    if (!visible) return;
    const closeThis = () => close();
    open.add(closeThis);
    return () => void open.delete(closeThis);
  }, [visible]);
  return <Modal {...props} visible={visible} onRequestClose={onRequestClose} />;
}

import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DialogWindow } from './DialogWindow';

interface Props {
  visible: boolean;
  /** Called by the system's back action and by a tap on anything but a control of the content. */
  onClose: () => void;
  /** The dialog's name, for screen readers */
  label?: string;
  children?: ReactNode;
}

/** A frame over the dimmed screen. */
export function ImageViewerModal({ visible, onClose, label, children }: Props) {
  return (
    <DialogWindow
      transparent
      animationType="fade"
      supportedOrientations={['portrait', 'landscape']}
      aria-label={label}
      visible={visible}
      onRequestClose={onClose}
    >
      {/* As one accessible element it would hide its content from screen readers. */}
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.backdrop}>
        <View style={styles.box}>{children}</View>
      </Pressable>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#0007',
    cursor: 'auto',
  },
  box: { width: '90%', height: 478, maxHeight: '100%', justifyContent: 'center' },
});

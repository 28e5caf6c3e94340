import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { DialogWindow } from './DialogWindow';
import { WebviewDialog, type WebviewDialogProps } from './WebviewDialog';

interface Props extends Omit<WebviewDialogProps, 'isOpen' | 'isCenterAlign'> {
  visible: boolean;
  /** A step that comes before the document, in the same window */
  firstStep?: ReactNode;
  /** The system's back key */
  onClose: () => void;
}

/** A document to agree to, over the dimmed screen. */
export const AgreementModal = ({ visible, firstStep, onClose, ...dialog }: Props) => (
  <DialogWindow
    transparent
    animationType="fade"
    aria-label={IMLocalized('txt_T&S')}
    visible={visible}
    onRequestClose={onClose}
  >
    {firstStep || (
      <View style={styles.backdrop}>
        <WebviewDialog isOpen isCenterAlign {...dialog} />
      </View>
    )}
  </DialogWindow>
);

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BusyOverlay } from '@/ui/BusyOverlay';
import { DialogWindow } from '@/ui/DialogWindow';
import { KeyboardAwareScrollView } from '@/ui/KeyboardAwareScrollView';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { useKeyboardHeight } from '@/ui/useKeyboardHeight';

interface Props {
  visible: boolean;
  /** What it asks for, for screen readers */
  label: string;
  texts: { cancel: string; next: string };
  onCancel: () => void;
  /** Left out while there is nothing to register. */
  onNext?: () => void;
  /** The system's back key */
  onClose: () => void;
  /** What was entered is being sent: nothing can be pressed or changed. */
  isBusy?: boolean;
  /** Over the card */
  above?: ReactNode;
  children: ReactNode;
}

/** A form on a card over the dimmed screen. */
export function DialogCard({
  visible,
  label,
  texts,
  onCancel,
  onNext,
  onClose,
  isBusy = false,
  above,
  children,
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  return (
    <DialogWindow
      transparent
      animationType="fade"
      visible={visible}
      aria-label={label}
      onRequestClose={() => !isBusy && onClose()}
    >
      <View
        style={[styles.backdrop, { paddingTop: top + 16, paddingBottom: Math.max(bottom, keyboard) + 16 }]}
      >
        {above}
        <View style={styles.card}>
          <KeyboardAwareScrollView contentContainerStyle={styles.content}>{children}</KeyboardAwareScrollView>
          <View style={styles.buttons}>
            <Touchable onPress={onCancel} style={styles.button}>
              <ThemedText weight="bold" color="gray10">
                {texts.cancel}
              </ThemedText>
            </Touchable>
            <Touchable disabled={!onNext} onPress={onNext} style={[styles.button, styles.next]}>
              <ThemedText weight="bold" color={onNext ? 'primary' : 'gray10'}>
                {texts.next}
              </ThemedText>
            </Touchable>
          </View>
        </View>
      </View>
      {isBusy && <BusyOverlay />}
    </DialogWindow>
  );
}

const line = '#e0e0e0';

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.33)',
  },
  card: { flexShrink: 1, borderRadius: 12, backgroundColor: '#fff' },
  content: { padding: 16 },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderColor: line },
  button: { flex: 1, minHeight: 50, alignItems: 'center', justifyContent: 'center' },
  next: { borderStartWidth: 1, borderColor: line },
});

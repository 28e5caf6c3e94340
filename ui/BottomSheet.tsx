import type { ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DialogWindow } from './DialogWindow';
import { primaryTheme } from './theme';

interface Props {
  isOpen: boolean;
  /** What it holds, for screen readers */
  label: string;
  onClose: () => void;
  children: ReactNode;
}

/** Half a screen that slides up from below; a tap outside closes it. */
export function BottomSheet({ isOpen, label, onClose, children }: Props) {
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <DialogWindow
      transparent
      animationType="slide"
      visible={isOpen}
      aria-label={label}
      onRequestClose={onClose}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.outside} />
      <View style={[styles.sheet, { height: Math.round(height / 2) + top, paddingBottom: bottom + 16 }]}>
        {children}
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  outside: { flex: 1, cursor: 'auto' },
  sheet: {
    paddingTop: 16,
    paddingHorizontal: 16,
    borderTopLeftRadius: primaryTheme.cornerRadius.l,
    borderTopRightRadius: primaryTheme.cornerRadius.l,
    backgroundColor: '#fff',
    boxShadow: '0 -3px 12px rgba(0, 0, 0, 0.2)',
  },
});

import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  /** Before the text */
  icon?: ReactNode;
  /** After the text, a chevron when left out */
  mark?: ReactNode;
  onPress: () => void;
  children: string;
}

/** A grey row that leads to another screen. */
export function LinkRow({
  icon,
  mark = <ChevronRightIcon size={24} color="gray2" />,
  onPress,
  children,
}: Props) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      {icon}
      <ThemedText weight="bold" color="gray2" style={styles.text}>
        {children}
      </ThemedText>
      {mark}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
  text: { flex: 1 },
});

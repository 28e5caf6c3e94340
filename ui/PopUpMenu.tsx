import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SelectorItem } from '@/app/selectorItem';
import { useLastKnown } from '@/app/useLastKnown';
import { DialogWindow } from './DialogWindow';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props<Item extends SelectorItem> {
  /** What is chosen, for screen readers */
  label: string;
  items: readonly Item[];
  /** Of the chosen item */
  value?: string;
  /** Where on the screen it is open; closed without one */
  place?: ViewStyle;
  /** Before the text */
  icon?: (item: Item) => ReactNode;
  onChoose: (item: Item) => void;
  onClose: () => void;
}

export const menuEntryHeight = 44;
export const longestMenu = 300;

/** The choices of a field, over the screen; a tap beside them closes it. */
export function PopUpMenu<Item extends SelectorItem>({
  label,
  items,
  value,
  place,
  icon,
  onChoose,
  onClose,
}: Props<Item>) {
  // Closed, it fades out where it was.
  const lastPlace = useLastKnown(place, '');
  return (
    <DialogWindow transparent animationType="fade" visible={!!place} onRequestClose={onClose}>
      <Pressable style={StyleSheet.absoluteFill} accessible={false} tabIndex={-1} onPress={onClose} />
      <View role="menu" aria-label={label} style={[styles.menu, lastPlace]}>
        <ScrollView>
          {items.map((item) => (
            <Touchable
              key={item.value}
              accessibilityRole="menuitem"
              onPress={() => {
                onClose();
                onChoose(item);
              }}
              style={styles.entry}
            >
              {icon?.(item)}
              <ThemedText size="m1" weight={item.value === value ? 'bold' : 'normal'} numberOfLines={1}>
                {item.label}
              </ThemedText>
            </Touchable>
          ))}
        </ScrollView>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    maxHeight: longestMenu,
    backgroundColor: primaryTheme.color.white,
    boxShadow: '0 3px 12px rgba(0, 0, 0, 0.2)',
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: menuEntryHeight,
    paddingHorizontal: 8,
  },
});

import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, type ViewInstance } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { SelectorItem } from '@/app/selectorItem';
import { ChevronDownIcon } from './icons/ChevronDownIcon';
import { longestMenu, menuEntryHeight, PopUpMenu } from './PopUpMenu';
import { Spinner } from './Spinner';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props<Item extends SelectorItem> {
  items: readonly Item[];
  /** Of the chosen item */
  value?: string;
  /** Stands in the field until something is chosen. */
  placeholder: string;
  isBusy?: boolean;
  onChoose: (item: Item) => void;
}

const width = 220;

/** A small field whose choices open under it, or over it where the screen ends. */
export function DropDown<Item extends SelectorItem>({
  items,
  value,
  placeholder,
  isBusy = false,
  onChoose,
}: Props<Item>) {
  const { height } = useWindowDimensions();
  const { x } = useSafeAreaFrame();
  const field = useRef<ViewInstance>(null);
  const [place, setPlace] = useState<{ left: number; top: number; width: number }>();
  const listHeight = Math.min(items.length * menuEntryHeight, longestMenu);
  const open = () =>
    field.current?.measureInWindow((left, top, _width, fieldHeight) =>
      setPlace({ left: left - x, width, top: Math.max(0, Math.min(top + fieldHeight, height - listHeight)) }),
    );
  const label = items.find((item) => item.value === value)?.label ?? placeholder;

  return (
    <>
      <Touchable
        ref={field}
        aria-label={label}
        aria-expanded={!!place}
        aria-busy={isBusy}
        hitSlop={7}
        onPress={open}
        style={styles.field}
      >
        <ThemedText size="m1" numberOfLines={1} style={styles.label}>
          {label}
        </ThemedText>
        {isBusy ? <Spinner size={24} color="#83BCE2" /> : <ChevronDownIcon size={16} color="gray2" />}
      </Touchable>
      <PopUpMenu
        label={placeholder}
        items={items}
        value={value}
        place={place}
        onChoose={onChoose}
        onClose={() => setPlace(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    width,
    height: 30,
    paddingHorizontal: 8,
    backgroundColor: primaryTheme.color.gray6,
  },
  label: { flex: 1 },
});

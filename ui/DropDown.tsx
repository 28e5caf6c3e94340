import { useRef, useState } from 'react';
import {
  Modal,
  Pressable,
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
} from 'react-native';
import type { SelectorItem } from '@/app/selectorItem';
import { ChevronDownIcon } from './icons/ChevronDownIcon';
import { Spinner } from './Spinner';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';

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
const longest = 300;
const entryHeight = 44;

/** A small field whose choices open under it, or over it where the screen ends. */
export function DropDown<Item extends SelectorItem>({
  items,
  value,
  placeholder,
  isBusy = false,
  onChoose,
}: Props<Item>) {
  const { height } = useWindowDimensions();
  const field = useRef<View>(null);
  const [place, setPlace] = useState<{ left: number; top: number }>();
  const listHeight = Math.min(items.length * entryHeight, longest);
  const open = () =>
    field.current?.measureInWindow((left, top, _width, fieldHeight) =>
      setPlace({ left, top: Math.max(0, Math.min(top + fieldHeight, height - listHeight)) }),
    );
  const close = () => setPlace(undefined);
  const label = items.find((item) => item.value === value)?.label ?? placeholder;

  return (
    <>
      <TouchableOpacity
        ref={field}
        accessibilityRole="button"
        aria-label={label}
        aria-expanded={!!place}
        aria-busy={isBusy}
        activeOpacity={0.8}
        hitSlop={7}
        onPress={open}
        style={styles.field}
      >
        <ThemedText size="m1" numberOfLines={1} style={styles.label}>
          {label}
        </ThemedText>
        {isBusy ? <Spinner size={24} color="#83BCE2" /> : <ChevronDownIcon size={16} color="gray2" />}
      </TouchableOpacity>
      <Modal transparent animationType="fade" visible={!!place} onRequestClose={close}>
        <Pressable style={StyleSheet.absoluteFill} accessible={false} tabIndex={-1} onPress={close} />
        <View role="menu" aria-label={placeholder} style={[styles.list, place]}>
          <ScrollView>
            {items.map((item) => (
              <TouchableOpacity
                key={item.value}
                role="menuitem"
                activeOpacity={0.8}
                onPress={() => {
                  close();
                  onChoose(item);
                }}
                style={styles.entry}
              >
                <ThemedText size="m1" weight={item.value === value ? 'bold' : 'normal'} numberOfLines={1}>
                  {item.label}
                </ThemedText>
              </TouchableOpacity>
            ))}
          </ScrollView>
        </View>
      </Modal>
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
  list: {
    position: 'absolute',
    width,
    maxHeight: longest,
    backgroundColor: '#fff',
    boxShadow: '0 3px 12px rgba(0, 0, 0, 0.2)',
  },
  entry: { height: entryHeight, justifyContent: 'center', paddingHorizontal: 8 },
});

import { useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity } from 'react-native';
import type { SelectorItem } from '@/app/selectorItem';
import { ChoiceRow } from '@/ui/ChoiceRow';
import { PickerCard } from '@/ui/PickerCard';
import type { ListPickerParams } from '@/ui/pickerRoutes';
import { ThemedText } from '@/ui/ThemedText';
import { Wheel } from '@/ui/Wheel';

interface Props {
  params: ListPickerParams;
  texts: { cancel: string; choose: string };
  /** A new choice takes the place of the earlier one; otherwise it joins or leaves the others. */
  single: boolean;
  wheel: boolean;
  onAnswer: (selection: readonly SelectorItem[]) => void;
}

/** A picker card whose entries stand in a list of choice rows or on a wheel. */
export function ItemPickerCard({ params, texts, single, wheel, onAnswer }: Props) {
  const { title, items } = params;
  const [selection, setSelection] = useState<readonly SelectorItem[]>(params.defaultValue || []);
  const isChosen = ({ value }: SelectorItem) => selection.some((item) => item.value === value);

  function choose(item: SelectorItem) {
    if (single) setSelection([item]);
    else if (isChosen(item)) setSelection(selection.filter(({ value }) => value !== item.value));
    else setSelection([...selection, item]);
  }

  return (
    <PickerCard title={title} texts={texts} onChoose={() => onAnswer(selection)}>
      {wheel ? (
        <Wheel
          accessibilityLabel={title}
          items={items}
          defaultIndex={Math.max(0, items.findIndex(isChosen))}
          onSettle={(index) => choose(items[index])}
        />
      ) : (
        <FlatList
          style={styles.list}
          data={items}
          extraData={selection}
          keyExtractor={({ value }) => value}
          renderItem={({ item }) => (
            <TouchableOpacity
              activeOpacity={0.8}
              accessibilityRole={single ? 'radio' : 'checkbox'}
              aria-checked={isChosen(item)}
              onPress={() => choose(item)}
              style={styles.row}
            >
              <ChoiceRow single={single} isActive={isChosen(item)}>
                <ThemedText style={styles.label}>{item.label}</ThemedText>
              </ChoiceRow>
            </TouchableOpacity>
          )}
        />
      )}
    </PickerCard>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  row: { minHeight: 44, justifyContent: 'center' },
  label: { flex: 1 },
});

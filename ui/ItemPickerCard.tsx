import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { SelectorItem } from '@/app/selectorItem';
import { ChoiceItem } from './ChoiceItem';
import { PickerCard } from './PickerCard';
import type { ListPickerParams } from './pickerRoutes';
import { Wheel } from './Wheel';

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
          onSettle={choose}
        />
      ) : (
        <FlatList
          style={styles.list}
          data={items}
          extraData={selection}
          keyExtractor={({ value }) => value}
          renderItem={({ item }) => (
            <ChoiceItem single={single} isChosen={isChosen(item)} onPress={() => choose(item)}>
              {item.label}
            </ChoiceItem>
          )}
        />
      )}
    </PickerCard>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
});

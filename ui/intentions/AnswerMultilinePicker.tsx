import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ChoiceSheet } from '@/ui/ChoiceSheet';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Item {
  id: number;
  title: string;
}

interface Props {
  /** What is asked, for screen readers */
  label: string;
  items: readonly Item[];
  /** Of the card, px */
  maxHeight?: number;
  /** The id of the entry that is marked at first */
  selected?: number;
  onPress: (item: Item) => void;
  onCancel: () => void;
}

const buttons = { answer: '登録', cancel: 'キャンセル' };

/** A list at the bottom of the screen whose entries may take several lines. It is open while it is drawn. */
export function AnswerMultilinePicker({ label, items, maxHeight = 300, selected, onPress, onCancel }: Props) {
  const [markedId, setMarkedId] = useState(selected);
  const marked = items.find(({ id }) => id === markedId);
  return (
    <ChoiceSheet
      label={label}
      texts={buttons}
      maxHeight={maxHeight}
      disabled={!marked}
      onAnswer={() => marked && onPress(marked)}
      onCancel={onCancel}
    >
      <ScrollView style={styles.list}>
        {items.map((item, place) => (
          <Touchable
            key={item.id}
            accessibilityRole="radio"
            accessibilityLabel={item.title}
            aria-checked={item === marked}
            onPress={() => setMarkedId(item.id)}
            style={[styles.row, place > 0 && styles.ruled, item === marked && styles.marked]}
          >
            <ThemedText color="gray2">{item.title}</ThemedText>
          </Touchable>
        ))}
      </ScrollView>
    </ChoiceSheet>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  row: { minHeight: 48, justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 16 },
  ruled: { borderTopWidth: 1, borderColor: '#e0e0e0' },
  marked: { backgroundColor: '#f2f2f2' },
});

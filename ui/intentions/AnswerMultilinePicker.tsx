import { useState } from 'react';
import { Modal, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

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

/** A list at the bottom of the screen whose entries may take several lines. It is open while it is drawn. */
export function AnswerMultilinePicker({ label, items, maxHeight = 300, selected, onPress, onCancel }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [markedId, setMarkedId] = useState(selected);
  const marked = items.find(({ id }) => id === markedId);
  return (
    <Modal transparent animationType="fade" aria-label={label} onRequestClose={onCancel}>
      <View style={[styles.backdrop, { paddingBottom: Math.max(bottom, 16) }]}>
        <View style={[styles.card, { maxHeight }]}>
          <ScrollView style={styles.list}>
            {items.map((item, place) => (
              <TouchableOpacity
                key={item.id}
                accessibilityRole="radio"
                accessibilityLabel={item.title}
                aria-checked={item === marked}
                onPress={() => setMarkedId(item.id)}
                style={[styles.row, place > 0 && styles.ruled, item === marked && styles.marked]}
              >
                <ThemedText color="gray2">{item.title}</ThemedText>
              </TouchableOpacity>
            ))}
          </ScrollView>
          <TouchableOpacity
            accessibilityRole="button"
            disabled={!marked}
            onPress={() => marked && onPress(marked)}
            style={[styles.button, styles.ruled]}
          >
            <ThemedText weight="bold" color={marked ? 'primary' : 'gray4'}>
              登録
            </ThemedText>
          </TouchableOpacity>
        </View>
        <TouchableOpacity accessibilityRole="button" onPress={onCancel} style={[styles.card, styles.button]}>
          <ThemedText color="gray2">キャンセル</ThemedText>
        </TouchableOpacity>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.33)',
  },
  card: { borderRadius: primaryTheme.cornerRadius.m, backgroundColor: '#fff', overflow: 'hidden' },
  list: { flexGrow: 0, flexShrink: 1 },
  row: { minHeight: 48, justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 16 },
  ruled: { borderTopWidth: 1, borderColor: '#e0e0e0' },
  marked: { backgroundColor: '#f2f2f2' },
  button: { height: 56, alignItems: 'center', justifyContent: 'center' },
});

import { StyleSheet, View } from 'react-native';
import type { Named } from '@/api/rails/patientModel';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { Divider } from '@/ui/Divider';
import { TrashCloseIcon } from '@/ui/icons/TrashCloseIcon';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { confirms } from './HistoryPage';
import { AddButton, NotRegistered, Section } from './Section';

interface Props {
  title: TextKey;
  addLabel: TextKey;
  items: readonly Named[];
  /** Asked before one is taken away; its name follows. */
  question: string;
  onAdd: () => void;
  onChange: (items: Named[]) => void;
}

/** Medicines or allergies: each can only be taken away. */
export function NamedSection({ title, addLabel, items, question, onAdd, onChange }: Props) {
  const remove = async ({ id, name }: Named) => {
    if (await confirms(question + name)) onChange(items.filter((item) => item.id !== id));
  };
  return (
    <Section title={title}>
      <Divider />
      {items.map((item) => (
        <View key={item.id} style={styles.row}>
          <ThemedText color="gray2" style={styles.name}>
            {item.name}
          </ThemedText>
          <Touchable
            accessibilityLabel={`${IMLocalized('txt_delete')} ${item.name}`}
            onPress={() => void remove(item)}
            style={styles.delete}
          >
            <TrashCloseIcon size={29} color={primaryTheme.color.gray4} />
          </Touchable>
        </View>
      ))}
      {!items.length && <NotRegistered />}
      <AddButton onPress={onAdd}>{IMLocalized(addLabel)}</AddButton>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4 },
  name: { flex: 1 },
  delete: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginEnd: -8 },
});

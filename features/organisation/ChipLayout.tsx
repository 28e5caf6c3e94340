import { StyleSheet, View } from 'react-native';
import { ChipItem } from './ChipItem';

interface Props {
  items?: readonly string[];
  onDelete: (index: number) => void;
}

export function ChipLayout({ items, onDelete }: Props) {
  if (!items?.length) return null;
  return (
    <View style={styles.chips}>
      {items.map((label, index) => (
        <ChipItem key={index} label={label} onDelete={() => onDelete(index)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 8 },
});

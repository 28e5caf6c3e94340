import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { CloseIcon } from '@/ui/icons/CloseIcon';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  label: string;
  onDelete?: () => void;
}

/** A chosen entry, which a tap takes away. */
export const ChipItem = ({ label, onDelete }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={`${label} ${IMLocalized('txt_delete')}`}
    activeOpacity={0.8}
    onPress={onDelete}
    style={styles.chip}
  >
    <View style={styles.label}>
      <ThemedText color="gray2" numberOfLines={2}>
        {label}
      </ThemedText>
    </View>
    <View style={styles.cross}>
      <CloseIcon size={16} color="gray3" />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: '#fff',
  },
  label: { flexShrink: 1, marginEnd: 4 },
  cross: { flexShrink: 0 },
});

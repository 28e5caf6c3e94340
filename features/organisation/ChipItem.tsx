import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { CloseIcon } from '@/ui/icons/CloseIcon';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  label: string;
  onDelete?: () => void;
}

/** A chosen entry, which a tap takes away. */
export const ChipItem = ({ label, onDelete }: Props) => (
  <Touchable
    accessibilityLabel={`${label} ${IMLocalized('txt_delete')}`}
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
  </Touchable>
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

import { StyleSheet } from 'react-native';
import { CheckIcon } from '@/ui/icons/CheckIcon';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  title: string;
  isChecked: boolean;
  isEnablePressing: boolean;
  onPress: () => void;
}

export function ReceptionStepItem({ title, isChecked, isEnablePressing, onPress }: Props) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-label={title}
      aria-checked={isChecked}
      disabled={!isEnablePressing}
      onPress={onPress}
      style={styles.row}
    >
      <ThemedText weight="bold" color={isEnablePressing ? 'gray2' : 'gray5'} style={styles.title}>
        {title}
      </ThemedText>
      <CheckIcon size={28} color={isChecked ? 'green5' : 'gray5'} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginTop: 18,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: '#fff',
  },
  title: { flex: 1 },
});

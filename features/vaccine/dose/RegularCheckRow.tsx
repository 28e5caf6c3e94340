import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { Gradient } from '@/ui/Gradient';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { NeedleIcon } from '@/ui/icons/NeedleIcon';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  isDone: boolean;
  onPress: () => void;
  children: string;
}

/** Leads to the checks after a dose, in red while one waits for its answer. */
export function RegularCheckRow({ isDone, onPress, children }: Props) {
  const color = isDone ? 'gray3' : 'white';
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Gradient color={isDone ? 'gray6' : 'red'} style={styles.pill}>
        <NeedleIcon size={20} color={color} />
        <View style={styles.text}>
          <ThemedText size="s3" weight="bold" color={color}>
            {children}
          </ThemedText>
        </View>
        {isDone ? (
          <ThemedText size="s3" weight="bold" color={color}>
            {IMLocalized('txt_record_already')}
          </ThemedText>
        ) : (
          <ChevronRightIcon size={22} color="white" />
        )}
      </Gradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 4, borderRadius: 22, boxShadow: '0 3px 3px rgba(0, 0, 0, 0.15)' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 22,
  },
  text: { flex: 1 },
});

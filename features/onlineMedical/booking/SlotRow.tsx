import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import type { ScheduleSlot } from '@/api/rails/onlineMedical';
import { ScheduleDisabledIcon } from '@/ui/icons/ScheduleDisabledIcon';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  slot: ScheduleSlot;
  isChosen: boolean;
  onPress: () => void;
}

/** One time of the day, with a mark for no place, the last one, or several. */
export function SlotRow({ slot: { start_time, end_time, slot: places }, isChosen, onPress }: Props) {
  const isFull = places === 0;
  const ground = isChosen ? '#2f8cae' : places < 2 ? '#f9f9fa' : '#f2f2f2';
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={`${start_time} - ${end_time}`}
      aria-checked={isChosen}
      disabled={isFull}
      onPress={onPress}
      style={[styles.row, { backgroundColor: ground }]}
    >
      <ThemedText weight="bold" color={isChosen ? 'white' : isFull ? 'gray4' : 'gray2'}>
        {start_time} - {end_time}
      </ThemedText>
      <View style={styles.mark}>
        {isFull ? <ScheduleDisabledIcon /> : <PlacesIcon isLast={places === 1} />}
      </View>
    </Touchable>
  );
}

/** A ring for the last place, two for more. */
function PlacesIcon({ isLast }: { isLast: boolean }) {
  return (
    <Svg width={22} height={22}>
      <Circle cx={11} cy={11} r={10} fill="#fff" stroke="#2F8CAE" strokeWidth={2} />
      {!isLast && <Circle cx={11} cy={11} r={6} fill="none" stroke="#2F8CAE" strokeWidth={2} />}
    </Svg>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    marginBottom: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
  },
  mark: { width: 32, alignItems: 'center' },
});

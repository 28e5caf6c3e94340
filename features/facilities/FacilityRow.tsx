import { Pressable, StyleSheet, View } from 'react-native';
import { call, isOpen, showOnMap, type FacilityItem } from '@/app/facility';
import { kilometres } from '@/app/helpers/distance';
import { useClock } from '@/app/useReturn';
import { MapIcon } from '@/ui/icons/MapIcon';
import { PhoneCallIcon } from '@/ui/icons/PhoneCallIcon';
import { OpenStatusChip } from '@/ui/OpenStatusChip';
import { RoundIconButton } from '@/ui/RoundIconButton';
import { ThemedText } from '@/ui/ThemedText';
import { PillButton } from './PillButton';

interface Props {
  location: FacilityItem;
  /** The facility stands alone: its two buttons carry their names. */
  single?: boolean;
  /** Follows the distance. */
  unit?: string;
  onPress: () => void;
}

export function FacilityRow({ location, single = false, unit = ' km', onPress }: Props) {
  const { title, subtitle, tel, distance, facilityType, isPrivateDoctor } = location;
  const open = useClock(() => isOpen(location));
  return (
    <View style={styles.row}>
      {/* Behind the buttons, which a button could not hold */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        onPress={onPress}
        style={({ pressed }) => [styles.surface, pressed && styles.pressed]}
      />
      <View style={styles.line}>
        <View style={styles.texts}>
          <ThemedText aria-hidden color={facilityType === 'hospital' ? 'primary' : 'gray2'}>
            {title}
          </ThemedText>
          {!!subtitle && (
            <ThemedText size="s3" weight="bold" color="gray3">
              {subtitle}
            </ThemedText>
          )}
        </View>
        {!single && !!tel && (
          <RoundIconButton label={`電話する ${title}`} onPress={() => call(tel)}>
            <PhoneCallIcon size={20} color="gradient" />
          </RoundIconButton>
        )}
        {!single && (
          <RoundIconButton label={`地図表示 ${title}`} onPress={() => showOnMap(title)}>
            <MapIcon size={20} color="gradient" />
          </RoundIconButton>
        )}
      </View>
      <View style={styles.facts}>
        {isPrivateDoctor && (
          <View style={styles.star}>
            <ThemedText color="green2">★</ThemedText>
          </View>
        )}
        {open !== undefined && <OpenStatusChip open={open}>{open ? '営業中' : '営業終了'}</OpenStatusChip>}
        {distance !== undefined && <OpenStatusChip>{kilometres(distance) + unit}</OpenStatusChip>}
      </View>
      {single && (
        <View style={styles.buttons}>
          <PillButton icon={PhoneCallIcon} disabled={!tel} onPress={() => tel && call(tel)}>
            電話する
          </PillButton>
          <PillButton icon={MapIcon} onPress={() => showOnMap(title)}>
            地図表示
          </PillButton>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 16 },
  surface: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  pressed: { backgroundColor: '#f8f8f8' },
  line: { flexDirection: 'row', gap: 8, pointerEvents: 'box-none' },
  texts: { flex: 1, pointerEvents: 'none' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4, marginTop: 8, pointerEvents: 'none' },
  star: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    marginEnd: 8,
    borderRadius: 13,
    backgroundColor: '#f2f2f2',
  },
  buttons: { flexDirection: 'row', gap: 18, marginTop: 16, pointerEvents: 'box-none' },
});

import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OnlineHospital } from '@/api/rails/onlineMedical';
import { CheckBox } from '@/ui/CheckBox';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  clinic: OnlineHospital;
  isChosen: boolean;
  onChoose: (hospitalId: number) => void;
}

/** Whether a time of today can still be had there. */
export const canBook = ({ can_appoint, appointment_slot }: OnlineHospital) =>
  can_appoint && appointment_slot !== 0;

/** A city may have hundreds: choosing one draws none of the others again. */
export const ClinicRow = memo(function ClinicRow({ clinic, isChosen, onChoose }: Props) {
  const { hospital_id, name, can_appoint, appointment_slot } = clinic;
  const hasPlaces = appointment_slot !== 0;
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isChosen}
      disabled={!canBook(clinic)}
      onPress={() => onChoose(hospital_id)}
      style={styles.row}
    >
      <View style={styles.mark}>
        <CheckBox single isActive={isChosen} />
      </View>
      <View style={styles.texts}>
        <View style={styles.head}>
          <ThemedText weight="bold" color={isChosen ? 'primary' : 'gray2'} style={styles.name}>
            {name}
          </ThemedText>
          {can_appoint ? (
            <View style={styles.places}>
              <View style={[styles.badge, { backgroundColor: hasPlaces ? '#54a1c5' : '#ff6262' }]}>
                <ThemedText size="s3" weight="bold" color="white">
                  {hasPlaces ? '空' : '満'}
                </ThemedText>
              </View>
              <ThemedText weight="bold" color="gray2">
                {appointment_slot}
              </ThemedText>
              <ThemedText size="m1" color="gray2">
                枠
              </ThemedText>
            </View>
          ) : (
            <ThemedText size="m1" lineHeight={24} color="gray10">
              予約時間外
            </ThemedText>
          )}
        </View>
        <ThemedText size="m1" color="gray2">
          予約可能時間：{clinic.deadline_start_time}〜{clinic.deadline_end_time}
        </ThemedText>
        <ThemedText size="m1" color="gray2">
          オンライン診療時間：{clinic.reception_start_time}〜{clinic.reception_end_time}
        </ThemedText>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  mark: { marginTop: 2 },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  name: { flex: 1 },
  places: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  badge: { paddingHorizontal: 6, paddingVertical: 1, borderRadius: 4 },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { ScheduleSlot } from '@/api/rails/onlineMedical';
import { hasBegun, inJapan } from '@/app/helpers/japanTime';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { useLoaded } from '@/app/useLoaded';
import { useToday } from '@/app/useReturn';
import { Loading } from '@/ui/Loading';
import { ThemedText } from '@/ui/ThemedText';
import { ButtonStrip, nextLabel } from '../ButtonStrip';
import { MemberScreen } from '../MemberScreen';
import { SlotRow } from './SlotRow';

/** The clinic's times of today; no other day can be booked. */
export function OnlineHospitalTime() {
  const { token } = useAuth().state;
  const { state, dispatch } = useOnlineMedical();
  const { hospitalSelected, isSkipPreInterview } = state;
  const today = useToday();
  const { value: day, ...loading } = useLoaded(
    { hospitalId: hospitalSelected?.hospital_id ?? 0, today },
    ['booking'],
    async ({ hospitalId, today }) => {
      const { onlineMedical } = tavroRailsApi;
      const reply = await onlineMedical.getOnlineScheduleTime(token, hospitalId, today);
      return accepted(reply, 200).result?.find(({ date }) => date === today) ?? null;
    },
  );
  const [choice, setChoice] = useState<{ day: string; timeId: number }>();
  const slots = day?.schedules.map((slot) =>
    hasBegun(today, slot.start_time) ? { ...slot, slot: 0 } : slot,
  );
  const chosen =
    choice?.day === today
      ? slots?.find(({ time_id, slot }) => time_id === choice.timeId && slot !== 0)
      : undefined;

  const next = (scheduleSelected: ScheduleSlot) => {
    dispatch({
      type: 'UPDATE_SCHEDULE_TIME_SELECTED',
      scheduleTypeSelected: { scheduleSelected, dateId: day?.date_id ?? 0, day: today },
    });
    if (isSkipPreInterview) openRoute('OnlineMedical/OnlineMedicalScheduleConfirm', { myNumberUrl: null });
    else openRoute('OnlineMedical/OnlineMedicalMyNumber');
  };
  return (
    <MemberScreen footer={chosen && <ButtonStrip onPress={() => next(chosen)}>{nextLabel}</ButtonStrip>}>
      <ThemedText weight="bold" color="gray2" align="center" style={styles.title} accessibilityRole="header">
        診療希望される時間を選択してください
      </ThemedText>
      <View style={styles.card}>
        <DayStrip />
        {day === undefined ? (
          <Loading {...loading} />
        ) : (
          slots?.map((slot) => (
            <SlotRow
              key={slot.time_id}
              slot={slot}
              isChosen={slot.time_id === chosen?.time_id}
              onPress={() => setChoice({ day: today, timeId: slot.time_id })}
            />
          ))
        )}
      </View>
    </MemberScreen>
  );
}

/** Today between its neighbours, which only show where it stands in the week. */
function DayStrip() {
  const today = inJapan().locale('ja');
  return (
    <>
      <View style={styles.month}>
        <ThemedText weight="bold" color="gray2">
          {today.format('YYYY年MM月')}
        </ThemedText>
        <View style={styles.badge}>
          <ThemedText size="s3" weight="bold" color="white">
            本日
          </ThemedText>
        </View>
      </View>
      <View style={styles.days}>
        {[-1, 0, 1].map((offset) => {
          const day = today.add(offset, 'day');
          const color = offset ? 'gray2' : 'white';
          return (
            <View
              key={offset}
              aria-hidden={offset !== 0}
              style={[styles.day, offset ? styles.otherDay : styles.today]}
            >
              <ThemedText weight="bold" color={color}>
                {day.format('DD')}
              </ThemedText>
              <ThemedText size="s3" color={color}>
                {day.format('dd')}
              </ThemedText>
            </View>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  card: { padding: 16, borderRadius: 24, backgroundColor: '#fff' },
  month: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginBottom: 12 },
  badge: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: '#2f8cae' },
  days: { flexDirection: 'row', gap: 8, marginBottom: 16 },
  day: { flex: 1, alignItems: 'center', paddingVertical: 8, borderRadius: 12 },
  today: { backgroundColor: '#2f8cae' },
  otherDay: { backgroundColor: '#fff', opacity: 0.15 },
});

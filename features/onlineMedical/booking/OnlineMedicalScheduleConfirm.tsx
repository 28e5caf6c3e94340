import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { AppointmentRecord } from '@/api/rails/onlineMedical';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { onlineResultOf, onlineSaved } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { useBusy } from '@/app/useBusy';
import { showAlert } from '@/platform/alert';
import { ThemedText } from '@/ui/ThemedText';
import { ButtonStrip } from '../ButtonStrip';
import { MemberScreen } from '../MemberScreen';
import { appointmentBody } from './appointmentBody';
import { japaneseDay } from './japaneseDay';

/** The last look at the day and time before they are booked. */
export function OnlineMedicalScheduleConfirm({ route }: ScreenProps<'OnlineMedicalScheduleConfirm'>) {
  const { token } = useAuth().state;
  const { state, dispatch } = useOnlineMedical();
  const { scheduleSelected } = state;
  const [isBusy, run] = useBusy();

  const showBooked = (appointment: AppointmentRecord) =>
    showAlert(
      '予約が確定しました。',
      'この後の流れは次ページでご確認いただけます',
      [{ text: 'OK', onPress: () => openRoute('AppointmentReservation', { appointment }) }],
      { cancelable: false },
    );
  const book = () =>
    run(async () => {
      const body = appointmentBody(state, route.params?.myNumberUrl);
      try {
        const reply = await tavroRailsApi.onlineMedical.postAppointment(token, body);
        onlineSaved(reply);
        showBooked(onlineResultOf(reply));
      } finally {
        // The reply of a booking that was made may have got lost: the list tells.
        dispatch({ type: 'UPDATE_PATIENT_APPOINTMENT_STATUS' });
      }
    });
  return (
    <MemberScreen
      footer={
        <ButtonStrip color="red1" isLoading={isBusy} onPress={() => void book()}>
          予約を確定する
        </ButtonStrip>
      }
    >
      <ThemedText weight="bold" color="gray2" align="center">
        オンライン診療を希望される日時は以下でよろしいでしょうか？
      </ThemedText>
      <View style={styles.card}>
        <ThemedText weight="bold" size="m3" color="gray2">
          {japaneseDay()}
        </ThemedText>
        <ThemedText weight="bold" size="l1" color="gray2">
          {scheduleSelected?.start_time} - {scheduleSelected?.end_time}
        </ThemedText>
      </View>
      <ThemedText color="gray2">
        {
          '宜しければ、「予約を確定する」ボタンを押して、予約を確定してください。\n日時を変更される場合は、画面上部の戻るボタンを押して、日時選択画面にお戻りください'
        }
      </ThemedText>
    </MemberScreen>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 4,
    marginVertical: 24,
    padding: 24,
    borderRadius: 24,
    backgroundColor: '#fff',
  },
});

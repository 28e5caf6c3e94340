import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { fullName } from '@/api/rails/patientModel';
import { ask } from '@/app/ask';
import { hasBegun } from '@/app/helpers/japanTime';
import { openRoute, returnToRoute, type ScreenProps } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { useBusy } from '@/app/useBusy';
import { useSeen } from '@/app/useSeen';
import { useHeld, useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { ThemedText } from '@/ui/ThemedText';
import { ButtonStrip } from '../ButtonStrip';
import { MemberScreen } from '../MemberScreen';
import { appointmentBody } from './appointmentBody';
import { japaneseDay } from './japaneseDay';

/** The last look at the day and time before they are booked. */
export function OnlineMedicalScheduleConfirm({
  route,
}: ScreenProps<'OnlineMedical/OnlineMedicalScheduleConfirm'>) {
  const { token } = useAuth().state;
  const { state } = useOnlineMedical();
  const { patient, hospitalSelected, scheduleSelected: slot, daySelected: day } = state;
  const [isBusy, run] = useBusy({ screen: 'OnlineMedical/OnlineMedicalPatientList' });
  // Whoever went back meanwhile could book another time as well.
  useUnsavedQuestion(isBusy, isBusy);
  useHeld();
  const isSeen = useSeen(slot?.start_time);
  const navigation = useNavigation();

  /** Who has gone on meanwhile may be looking at another member's care. */
  const tellBooked = () =>
    ask(
      '予約が確定しました。',
      navigation.isFocused() || !patient
        ? 'この後の流れは次ページでご確認いただけます'
        : `${fullName(patient)}さんの予約は、オンライン診療の「ユーザー選択」でご確認いただけます`,
      [{ text: 'OK' }],
    );
  const book = () =>
    run(
      async () => {
        const body = appointmentBody(state, route.params?.myNumberUrl);
        const { result } = accepted(await tavroRailsApi.onlineMedical.postAppointment(token, body), 204);
        await tellBooked();
        return result;
      },
      (appointment) => {
        // Nothing of the booking is wanted any more, not even what was entered and left on its way.
        returnToRoute('OnlineMedical/OnlineMedicalPatientList');
        if (appointment) openRoute('OnlineMedical/AppointmentReservation', { appointment });
      },
    );
  const chooseAnew = async () => {
    await ask('この時間の受付は終了しました。', 'もう一度、時間を選択してください。', [{ text: 'OK' }]);
    openRoute('OnlineMedical/OnlineHospitalTime');
  };
  const confirm = () => (day && slot && hasBegun(day, slot.start_time) ? chooseAnew() : book());
  return (
    <MemberScreen
      footer={
        <ButtonStrip
          color={isSeen ? 'red1' : 'disabled'}
          disabled={!isSeen}
          isLoading={isBusy}
          onPress={() => void confirm()}
        >
          予約を確定する
        </ButtonStrip>
      }
    >
      <ThemedText weight="bold" color="gray2" align="center" accessibilityRole="header">
        オンライン診療を希望される日時は以下でよろしいでしょうか？
      </ThemedText>
      <View style={styles.card}>
        {hospitalSelected && (
          <ThemedText weight="bold" color="gray2" align="center">
            {hospitalSelected.name}
          </ThemedText>
        )}
        <ThemedText weight="bold" size="m3" color="gray2">
          {day && japaneseDay(day)}
        </ThemedText>
        <ThemedText weight="bold" size="l1" color="gray2">
          {slot?.start_time} - {slot?.end_time}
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

import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { useAuthDispatch } from '@/app/stores/auth';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { backButton } from '@/platform/backButton';
import { LinkedText } from '@/ui/LinkedText';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { ButtonStrip } from '../ButtonStrip';
import { MemberScreen } from '../MemberScreen';
import { japaneseDay } from './japaneseDay';

const notes = [
  'この後、診療前相談・オンライン診療時に使用するビデオ通話のリンクがTavroアプリと登録いただいたメールアドレスに送られます。',
  'ビデオ通話のリンクは、メール・通知メッセージ・もしくは予約の確認画面からご確認いただけるようになります。',
  'ビデオ通話にはGoogle Meetを使用するため、あらかじめお使いのスマートフォンにGoogle Meetアプリをインストールしておく事をおすすめします。',
  '診療前相談・オンライン診療開始の10分前にはご入室ください。',
  '写真付きの身分証（お持ちでなければ、写真無しの身分証を2つご用意ください。）・保険証・公的助成受給書等の確認をさせていただきます。',
];

const inTime = [
  {
    pattern: /10分前/g,
    style: { color: '#FB4E4E', fontFamily: primaryTheme.fontWeight.bold },
  },
];

/** What has been booked. There is no way back into the booking, only on to the appointment. */
export function AppointmentReservation({ route }: ScreenProps<'OnlineMedical/AppointmentReservation'>) {
  const { id, date, start_time, end_time } = route.params.appointment;
  const { hospitalSelected } = useOnlineMedical().state;
  const dispatch = useAuthDispatch();
  const isFocused = useIsFocused();

  useEffect(() => (isFocused ? backButton.hold() : undefined), [isFocused]);
  // The stack must not be swiped away while this screen shows.
  useEffect(() => {
    dispatch({ type: 'UPDATE_SWIPE_TO_BACK', swipeToBack: !isFocused });
  }, [dispatch, isFocused]);

  return (
    <MemberScreen
      back={false}
      footer={
        <ButtonStrip
          size="xl"
          onPress={() => openRoute('OnlineMedical/OnlineMedicalAppointmentsDetail', { appointmentId: id })}
        >
          予約確認画面
        </ButtonStrip>
      }
    >
      <View style={styles.card}>
        {hospitalSelected && (
          <ThemedText weight="bold" color="gray2" align="center">
            {hospitalSelected.name}
          </ThemedText>
        )}
        <ThemedText weight="bold" color="red2" align="center">
          {japaneseDay(date)} {start_time} - {end_time}
        </ThemedText>
        <ThemedText weight="bold" color="gray2" align="center" accessibilityRole="header">
          上記の日時で予約が確定いたしました。
        </ThemedText>
        <View style={styles.number}>
          <ThemedText color="gray2">予約番号</ThemedText>
          <ThemedText weight="bold" size="l0" color="gray2">
            {id}
          </ThemedText>
        </View>
        {notes.map((note) => (
          <LinkedText key={note} color="gray2" parts={inTime}>
            {note}
          </LinkedText>
        ))}
      </View>
    </MemberScreen>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 24, backgroundColor: '#fff' },
  number: { alignItems: 'center', padding: 12, borderRadius: 12, backgroundColor: '#f2f2f2' },
});

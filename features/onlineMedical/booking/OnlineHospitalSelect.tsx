import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { listOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useOnlineMedicalDispatch } from '@/app/stores/onlineMedical';
import { useLoaded } from '@/app/useLoaded';
import { useToday } from '@/app/useReturn';
import { Loading } from '@/ui/Loading';
import { ThemedText } from '@/ui/ThemedText';
import { ButtonStrip, nextLabel } from '../ButtonStrip';
import { MemberScreen } from '../MemberScreen';
import { canBook, ClinicRow } from './ClinicRow';

/** The clinics that see patients online, with the places that are left today. */
export function OnlineHospitalSelect() {
  const { token } = useAuth().state;
  const dispatch = useOnlineMedicalDispatch();
  const today = useToday();
  const { value: clinics, ...loading } = useLoaded({ token, today }, ['booking'], async ({ token }) =>
    listOf(await tavroRailsApi.onlineMedical.getOnlineHospitals(token)),
  );
  const [chosenId, setChosenId] = useState<number>();
  // It may have become full, or its hours be over, since it was chosen.
  const bookable = clinics?.find((clinic) => clinic.hospital_id === chosenId && canBook(clinic));

  const next = () => {
    dispatch({ type: 'UPDATE_HOSPITAL_SELECTED', hospitalSelected: bookable });
    openRoute('OnlineMedical/OnlineMedicalAnswer');
  };
  return (
    <MemberScreen footer={bookable && <ButtonStrip onPress={next}>{nextLabel}</ButtonStrip>}>
      {!clinics ? (
        <Loading {...loading} />
      ) : clinics.length ? (
        <>
          <ThemedText color="gray2" style={styles.heading} accessibilityRole="header">
            オンライン診療を受診する、病院もしくはクリニックを選択してください。
          </ThemedText>
          {clinics.map((clinic) => (
            <ClinicRow
              key={clinic.hospital_id}
              clinic={clinic}
              isChosen={clinic.hospital_id === chosenId}
              onChoose={setChosenId}
            />
          ))}
          <ThemedText size="m1" color="gray2">
            ※ここでの予約可能時間とオンライン診療時間は、本日の時間を表示しています。
          </ThemedText>
        </>
      ) : (
        <>
          <ThemedText color="gray2" style={styles.heading} accessibilityRole="header">
            オンライン診療を行う病院もしくはクリニックがありません。
          </ThemedText>
          <ThemedText color="gray2">
            オンライン診療を行っている病院もしくはクリニックをかかりつけ医登録してください。
          </ThemedText>
        </>
      )}
    </MemberScreen>
  );
}

const styles = StyleSheet.create({ heading: { marginBottom: 16 } });

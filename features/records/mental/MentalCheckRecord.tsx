import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { listOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useLoaded } from '@/app/useLoaded';
import { useRecordsOf } from '@/app/useSharedTablet';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { FuriText } from '@/ui/FuriText';
import { Loading } from '@/ui/Loading';
import { MemberRecordsPage } from '@/ui/members/MemberRecordsPage';
import { MentalCheckHistoryItem } from './MentalCheckHistoryItem';
import { resultListTexts } from './texts';

/** The observations of the mind that the family, or one member of it, has answered. */
export function MentalCheckRecord({ route }: ScreenProps<'MedicalRecord/MentalCheckRecord'>) {
  const { patientId, isShowFuri = false } = route.params ?? {};
  const texts = useScreenTexts(resultListTexts);
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const patient = patients.find(({ id }) => id === patientId);
  const { value: results, ...loading } = useLoaded(
    useRecordsOf(patient?.id),
    ['check'],
    async ({ patientId, isHidden }) =>
      isHidden ? [] : listOf(await tavroRailsApi.mentalCheck.getMentalCheckHistories(token, patientId)),
  );

  return (
    <MemberRecordsPage
      title={texts.title}
      isShowFuri={isShowFuri}
      back
      modal={{ title: texts.patientTitle, description: texts.patientMessage }}
      patient={patient}
    >
      {!results ? (
        <Loading {...loading} />
      ) : (
        results.map((result) => (
          <MentalCheckHistoryItem
            key={result.mental_check_request_patient_id}
            mentalCheck={result}
            onClinckRecord={({ mental_check_request_patient_id: mentalCheckId }) =>
              openRoute('MedicalRecord/MentalCheckDetail', { mentalCheckId, isFromHistory: true })
            }
          />
        ))
      )}
      {results?.length === 0 && (
        <View style={styles.empty}>
          <FuriText
            text={texts.emptyRecord}
            weight="bold"
            color="gray3"
            align="center"
            showFuri={isShowFuri}
          />
        </View>
      )}
    </MemberRecordsPage>
  );
}

const styles = StyleSheet.create({
  empty: { paddingVertical: 32 },
});

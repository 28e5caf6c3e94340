import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { openNested, type ScreenProps } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useConsultationDispatch } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';
import { useLoaded } from '@/app/useLoaded';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { FuriText } from '@/ui/FuriText';
import { Loading } from '@/ui/Loading';
import { PatientDropdown } from '@/ui/members/PatientDropdown';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { TitleHeader } from '@/ui/TitleHeader';
import { MentalCheckHistoryItem } from './MentalCheckHistoryItem';
import { resultListTexts } from './texts';

/** The observations of the mind that the family, or one member of it, has answered. */
export function MentalCheckRecord({ route }: ScreenProps<'MentalCheckRecord'>) {
  const { patientId, isShowFuri = false } = route.params ?? {};
  const texts = useScreenTexts(resultListTexts);
  const dispatch = useConsultationDispatch();
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const patient = patients.find(({ id }) => id === patientId);
  // A tablet that a company shares shows nobody's results until a member has given their password.
  const isHidden = !patient && patients.at(0)?.organization?.company_ipad_user === true;
  const { value, ...loading } = useLoaded(
    token && !isHidden ? { token, patientId: patient?.id } : undefined,
    async ({ token, patientId }) =>
      accepted(await tavroRailsApi.mentalCheck.getMentalCheckHistories(token, patientId)).result ?? [],
  );
  const results = isHidden ? [] : value;

  useEffect(
    // The list of requests, to which one may return, still needs its member.
    () => dispatch({ type: 'UPDATE_DISEASE_TYPE_AND_RESET_WITHOUT_PATIENT', diseaseType: 'MentalCheck' }),
    [dispatch],
  );

  return (
    <Screen
      background="gray6"
      header={
        <TitleHeader back isShowFuri={isShowFuri}>
          {texts.title}
        </TitleHeader>
      }
    >
      <ScrollContainer header>
        <View style={styles.body}>
          <PatientDropdown
            modal={{ title: texts.patientTitle, description: texts.patientMessage }}
            patient={patient}
          />
          {!results || loading.isLoading ? (
            <Loading {...loading} />
          ) : (
            results.map((result) => (
              <MentalCheckHistoryItem
                key={result.mental_check_request_patient_id}
                mentalCheck={result}
                onClinckRecord={({ mental_check_request_patient_id: mentalCheckId }) =>
                  openNested('MedicalRecord', 'MentalCheckDetail', { mentalCheckId, isFromHistory: true })
                }
              />
            ))
          )}
          {results?.length === 0 && !loading.isLoading && (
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
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, padding: 8 },
  empty: { paddingVertical: 32 },
});

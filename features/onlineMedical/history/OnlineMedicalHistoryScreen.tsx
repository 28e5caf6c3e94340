import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { listOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useLoaded } from '@/app/useLoaded';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { Loading } from '@/ui/Loading';
import { PatientDropdown } from '@/ui/members/PatientDropdown';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { FinishedAppointmentCard } from './FinishedAppointmentCard';
import { historyTexts } from './texts';

/** The online care of one member that is over. */
export function OnlineMedicalHistoryScreen({
  route,
}: ScreenProps<'MedicalRecord/OnlineMedicalConsultationHistory'>) {
  const texts = useScreenTexts(historyTexts, 'en');
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const { latest: history, ...loading } = useLoaded(
    token,
    ['booking', 'bookingCancellation'],
    async (session) => listOf(await tavroRailsApi.onlineMedical.getMedicalAppointmentsHistory(session)),
  );
  const patient = patients.find(({ id }) => id === route.params?.patientId) ?? patients.at(0);
  const finished =
    history?.find(({ patient_id }) => Number(patient_id) === patient?.id)?.finished_appointments ?? [];

  return (
    <Screen
      background="gray6"
      inlineHeader
      header={<TitleHeader back={() => openRoute('Tab/MedicalRecordTab')}>{texts.txt_title}</TitleHeader>}
    >
      <View style={styles.panel}>
        <View style={styles.member}>
          <PatientDropdown
            modal={{ title: texts.txt_select_patient_title, description: texts.txt_select_patient_mesg }}
            patient={patient}
          />
        </View>
        <ScrollContainer horizontalMargin={8} pullToRefresh={() => void loading.reload(true)}>
          {!history ? (
            <Loading {...loading} />
          ) : (
            finished.map((appointment, place) => (
              <FinishedAppointmentCard key={place} appointment={appointment} />
            ))
          )}
          {history && !finished.length && (
            <ThemedText weight="bold" color="gray10" align="center" style={styles.empty}>
              {texts.txt_no_data}
            </ThemedText>
          )}
        </ScrollContainer>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#fff' },
  member: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 8 },
  empty: { marginVertical: 64 },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { FinishedAppointments } from '@/api/rails/onlineMedical';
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
import { Spinner } from '@/ui/Spinner';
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
    async (session, _, held?: FinishedAppointments[]) => {
      const reply = await tavroRailsApi.onlineMedical.getMedicalAppointmentsHistory(session);
      // Visits that are over stay so, whatever a server answers in place of them.
      return held && !reply.data?.result ? held : listOf(reply);
    },
  );
  const [isPulled, setPulled] = useState(false);
  const pull = async () => {
    setPulled(true);
    await loading.reload();
    setPulled(false);
  };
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
        <ScrollContainer horizontalMargin={8} pullToRefresh={() => void pull()}>
          {!history ? (
            <Loading {...loading} />
          ) : (
            finished.map((appointment, place) => (
              <FinishedAppointmentCard key={place} appointment={appointment} />
            ))
          )}
          {history && !finished.length && !isPulled && (
            <ThemedText weight="bold" color="gray10" align="center" style={styles.empty}>
              {texts.txt_no_data}
            </ThemedText>
          )}
        </ScrollContainer>
        {history && isPulled && <Spinner size="large" color="#4f4f4f" style={styles.pulled} />}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#fff' },
  member: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 8 },
  empty: { marginVertical: 64 },
  pulled: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

import { StyleSheet, View } from 'react-native';
import type { NextVaccination, VaccinationRecord, VaccineNotebook } from '@/api/rails/vaccine';
import { inJapan } from '@/app/helpers/japanTime';
import { localeDateTime } from '@/app/helpers/localeDates';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useSelectors } from '@/app/stores/selectors';
import { useVaccine } from '@/app/stores/vaccine';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GradientButton } from '@/ui/GradientButton';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { doseForm } from '../dose/doseForm';
import { doseTexts } from '../texts';
import { reservedTexts } from './texts';

/** The booked doses: each can be cancelled, moved or recorded as given. */
export function ReservedDoses({ notebook }: { notebook: VaccineNotebook }) {
  const texts = useScreenTexts(reservedTexts);
  const { name, language } = useScreenTexts(doseTexts);
  const { isVeltoUser } = useAuth().state;
  const followUps = useSelectors().state.remindNextVaccination;
  const { patient_id: patientId } = useVaccine().state.bodyVaccineRequest;
  if (isVeltoUser) return null;

  const openReservation = (next: NextVaccination, dose: VaccinationRecord) =>
    openRoute('Vaccine/CancelReservationConfirmation', {
      vaccineRecordId: dose.vaccination_record_id,
      patientId,
      vaccineId: dose.vaccine_id,
      vaccinationFrequency: dose.vaccination_frequency,
      IntervalDaysNextVaccination: next.vaccination_interval_days,
    });
  const enterAsGiven = (record: VaccinationRecord) => {
    const vaccine = notebook.vaccines.find(({ vaccine_id }) => vaccine_id === record.vaccine_id);
    if (!vaccine) return;
    const dose = record.vaccination_frequency;
    openRoute(
      'Vaccine/EnterInformation',
      doseForm({ vaccine, dose, record, followUps, isReserved: true }, new Date()),
    );
  };

  return (
    <View style={styles.panel}>
      <ThemedText weight="bold" color="gray2" align="center" accessibilityRole="header">
        {texts.nextVaccine}
      </ThemedText>
      {notebook.next_vaccination.length === 0 && (
        <View style={styles.empty}>
          <ThemedText size="m1" color="gray3" align="center">
            {texts.emptyMessage}
          </ThemedText>
        </View>
      )}
      {notebook.next_vaccination.map((next) =>
        next.next_vaccination_records.map((dose) => {
          const title = `${next.vaccine_name_text} ${name.replace('{dose}', String(dose.vaccination_frequency))}`;
          return (
            <View key={dose.vaccination_record_id} style={styles.card}>
              <ThemedText size="m1" weight="bold" color="gray2" align="center">
                {title}
              </ThemedText>
              <ThemedText size="l0" weight="bold" color="primary" align="center">
                {dose.reservation_date && localeDateTime(inJapan(dose.reservation_date), language)}
              </ThemedText>
              <View style={styles.buttons}>
                <GradientButton
                  size="s2"
                  color="gray6"
                  textSize="m1"
                  style={styles.button}
                  accessibilityLabel={`${texts.title} ${title}`}
                  onPress={() => openReservation(next, dose)}
                >
                  {texts.title}
                </GradientButton>
                <GradientButton
                  size="s2"
                  textSize="m1"
                  style={styles.button}
                  accessibilityLabel={`${texts.completedVaccine} ${title}`}
                  onPress={() => enterAsGiven(dose)}
                >
                  {texts.completedVaccine}
                </GradientButton>
              </View>
            </View>
          );
        }),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, marginTop: 20 },
  empty: {
    padding: 20,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
  card: {
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderColor: primaryTheme.color.gray5,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: '#fff',
  },
  // On narrow phones one stands under the other.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  button: { flexGrow: 1, flexBasis: 'auto', minWidth: 130, maxWidth: '100%' },
});

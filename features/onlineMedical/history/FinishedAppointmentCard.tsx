import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FinishedAppointment } from '@/api/rails/onlineMedical';
import { inJapan } from '@/app/helpers/japanTime';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { DashedLine } from '@/ui/DashedLine';
import { ThemedText } from '@/ui/ThemedText';
import { finishedTexts } from './texts';

/** The day, with the time where the server tells one. */
function dateText(date?: string) {
  if (!date) return '';
  const moment = inJapan(date);
  return moment.format(moment.format('HH:mm') === '00:00' ? 'll' : 'lll');
}

/** One visit that is over: who saw the member and why, the medicines and the price. */
export function FinishedAppointmentCard({ appointment }: { appointment: FinishedAppointment }) {
  const texts = useScreenTexts(finishedTexts, 'en');
  const { date, hospital_name, doctor_name = '', chief_complaint, prescriptions, total_fee } = appointment;
  const rule = (
    <DashedLine dashColor="#BDBDBD" dashThickness={1} dashLength={2} dashGap={3} style={styles.rule} />
  );
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <ThemedText size="s3" color="gray10">
          {dateText(date)}
        </ThemedText>
        <View style={styles.place}>
          <ThemedText size="s3" color="gray10" align="right">
            {hospital_name}
          </ThemedText>
          <ThemedText size="s3" color="gray10" align="right">
            {texts.txt_doctor_charge + doctor_name}
          </ThemedText>
        </View>
      </View>
      <ThemedText size="s3" color="gray10" align="center">
        {texts.txt_examination_result}
      </ThemedText>
      <ThemedText weight="bold" size="m3" color="gray2" align="center">
        {chief_complaint}
      </ThemedText>
      {prescriptions?.length ? (
        <>
          {rule}
          <ThemedText size="s3" color="gray10" align="center">
            {texts.txt_pre_medicine}
          </ThemedText>
          {prescriptions.map((line, place) => (
            <Fragment key={place}>
              <ThemedText weight="medium" color="gray2" align="center">
                {(line.basic_dosage ?? '') + texts.txt_presc_type}
              </ThemedText>
              <ThemedText color="gray2" align="center">
                {[line.medicine_name, line.amount, line.medicine_unit].filter(Boolean).join(' ')}
              </ThemedText>
              <ThemedText color="gray2" align="center">
                {[line.usage, line.supply].filter(Boolean).join('/')}
              </ThemedText>
            </Fragment>
          ))}
        </>
      ) : null}
      {total_fee != null && (
        <>
          {rule}
          <ThemedText size="s3" color="gray10" align="center">
            {texts.txt_total_fee}
          </ThemedText>
          <ThemedText weight="bold" size="l1" color="primary" align="center">
            {total_fee}円
          </ThemedText>
          <ThemedText size="s3" color="gray10" align="center">
            {texts.txt_status_fee}
          </ThemedText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginVertical: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#fff',
    boxShadow: '0 1px 8px rgba(0, 0, 0, 0.15)',
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginBottom: 12 },
  place: { flexShrink: 1 },
  rule: { marginVertical: 16, overflow: 'hidden' },
});

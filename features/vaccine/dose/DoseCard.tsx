import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { RecordStatus, type VaccinationRecord, type VaccineEntry } from '@/api/rails/vaccine';
import { inJapan } from '@/app/helpers/japanTime';
import { localeDateTime } from '@/app/helpers/localeDates';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useSelectors } from '@/app/stores/selectors';
import { useVaccine } from '@/app/stores/vaccine';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GradientButton } from '@/ui/GradientButton';
import { ImageViewerModal } from '@/ui/ImageViewerModal';
import { pictureUrl } from '@/ui/pictureUrl';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { doseTexts } from '../texts';
import { doseForm } from './doseForm';
import { openVenueEntry } from './openVenueEntry';
import { RegularCheckRow } from './RegularCheckRow';
import { cardTexts } from './texts';

interface Props {
  vaccine: VaccineEntry;
  /** Number of the dose */
  dose: number;
  record?: VaccinationRecord;
}

/** What can be done about a dose: book it, change its booking, or neither once it was given. */
function stageOf(record?: VaccinationRecord) {
  const status = record?.vaccination_record_status;
  if (status === undefined || status === RecordStatus.CANCEL) return 'unbooked';
  return status === RecordStatus.ALREADY ? 'reserved' : 'vaccinationed';
}

const stageColors = { unbooked: '#e0e0e0', reserved: '#1da2db', vaccinationed: '#1cd468' };

/** One dose of a vaccine, with what fits its state. */
export function DoseCard({ vaccine, dose, record }: Props) {
  const texts = useScreenTexts(cardTexts);
  const { name: doseName, language } = useScreenTexts(doseTexts);
  const isVeltoUser = Boolean(useAuth().state.isVeltoUser);
  const followUps = useSelectors().state.remindNextVaccination;
  const { patient_id: patientId } = useVaccine().state.bodyVaccineRequest;
  const stage = stageOf(record);
  const name = doseName.replace('{dose}', String(dose));
  const isGiven = stage === 'vaccinationed';
  const entry = isGiven ? texts.editInoculation : texts.enterInoculation;
  const hasChecks =
    !isVeltoUser &&
    (record?.vaccination_record_status === RecordStatus.GIVE ||
      record?.vaccination_record_status === RecordStatus.FINISH);

  const openReservation = (booked: VaccinationRecord) =>
    openRoute('Vaccine/CancelReservationConfirmation', {
      vaccineRecordId: booked.vaccination_record_id,
      patientId,
      vaccineId: booked.vaccine_id,
      vaccinationFrequency: dose,
      IntervalDaysNextVaccination: vaccine.vaccination_interval_days,
    });

  return (
    <View style={styles.card}>
      {hasChecks && (
        <RegularCheckRow
          isDone={Boolean(record.regular_check_status)}
          onPress={() =>
            openRoute('Vaccine/RegularCheckRecord', {
              vaccination_record_id: record.vaccination_record_id,
              vaccination_frequency: record.vaccination_frequency,
            })
          }
        >
          {texts.regularCheckNotification}
        </RegularCheckRow>
      )}
      <View style={styles.head}>
        <ThemedText size="m3" weight="bold" color="gray2">
          {name}
        </ThemedText>
        <View style={[styles.stage, { backgroundColor: stageColors[stage] }]}>
          <ThemedText size="s3" weight="bold" color={stage === 'unbooked' ? 'gray2' : 'white'}>
            {texts[stage]}
          </ThemedText>
        </View>
      </View>
      {!isGiven && !isVeltoUser && (
        <DataRow label={texts.reservationDate} isBold={stage === 'reserved'}>
          {record?.reservation_date && localeDateTime(inJapan(record.reservation_date), language)}
        </DataRow>
      )}
      <DataRow label={texts.vaccinationDate} isBold={isGiven}>
        {record?.vaccination_date && localeDateTime(inJapan(record.vaccination_date), language)}
      </DataRow>
      <DataRow label={texts.manufacturer}>{record?.manufacturer?.manufacturer_name_text}</DataRow>
      <ThemedText size="m1" color="gray2">
        {texts.imageTitle}
      </ThemedText>
      <Certificate label={texts.imageTitle} uri={pictureUrl(record?.vaccination_evidence)}>
        {texts.imageNotAvailable}
      </Certificate>
      <View style={styles.buttons}>
        {!isVeltoUser && stage === 'unbooked' && (
          <GradientButton
            size="s2"
            color="red"
            textSize="m1"
            style={styles.button}
            accessibilityLabel={`${texts.makeReservation} ${name}`}
            onPress={() =>
              void openVenueEntry({ vaccineId: vaccine.vaccine_id, patientId, vaccinationFrequency: dose })
            }
          >
            {texts.makeReservation}
          </GradientButton>
        )}
        {!isVeltoUser && stage === 'reserved' && record && (
          <GradientButton
            size="s2"
            color="gray6"
            textSize="m1"
            style={styles.button}
            accessibilityLabel={`${texts.cancelReservation} ${name}`}
            onPress={() => openReservation(record)}
          >
            {texts.cancelReservation}
          </GradientButton>
        )}
        <GradientButton
          size="s2"
          textSize="m1"
          style={styles.button}
          accessibilityLabel={`${entry} ${name}`}
          onPress={() =>
            openRoute('Vaccine/EnterInformation', doseForm({ vaccine, dose, record, followUps }, new Date()))
          }
        >
          {entry}
        </GradientButton>
      </View>
    </View>
  );
}

interface DataRowProps {
  label: string;
  isBold?: boolean;
  children?: string | null;
}

const DataRow = ({ label, isBold = false, children }: DataRowProps) => (
  <ThemedText size="m1" color="gray2" weight={isBold ? 'bold' : 'normal'}>
    {label} : {children || '-'}
  </ThemedText>
);

/** The photo of the certificate, which opens large, or the words that there is none. */
function Certificate({ label, uri, children }: { label: string; uri?: string; children: string }) {
  const [isOpen, setOpen] = useState(false);
  if (!uri) {
    return (
      <View style={[styles.photo, styles.noPhoto]}>
        <ThemedText size="s3" color="gray3" align="center">
          {children}
        </ThemedText>
      </View>
    );
  }
  return (
    <>
      <Touchable
        accessibilityRole="imagebutton"
        accessibilityLabel={label}
        onPress={() => setOpen(true)}
        style={styles.photo}
      >
        <Image source={{ uri }} resizeMethod="resize" style={styles.picture} />
      </Touchable>
      <ImageViewerModal visible={isOpen} label={label} onClose={() => setOpen(false)}>
        <Image source={{ uri }} resizeMode="contain" style={styles.picture} />
      </ImageViewerModal>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginBottom: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: primaryTheme.color.gray6,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: '#fff',
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  stage: { paddingVertical: 3, paddingHorizontal: 12, borderRadius: 12 },
  photo: { width: '33%', aspectRatio: 1.5, borderRadius: primaryTheme.cornerRadius.s, overflow: 'hidden' },
  noPhoto: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: primaryTheme.color.gray4,
    backgroundColor: primaryTheme.color.gray6,
  },
  picture: { width: '100%', height: '100%' },
  // On narrow phones one stands under the other.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 6 },
  button: { flexGrow: 1, flexBasis: 'auto', minWidth: 130, maxWidth: '100%' },
});

import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DoctorRecord } from '@/api/rails/doctors';
import type { HospitalRecord } from '@/api/rails/hospitals';
import { fullName } from '@/api/rails/patientModel';
import { openRoute } from '@/app/navigation';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { avatarImage } from '@/ui/avatarImage';
import { FavoriteButton } from '@/ui/FavoriteButton';
import { GradientButton } from '@/ui/GradientButton';
import { StarIcon } from '@/ui/icons/StarIcon';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { TabButton } from '@/ui/TabButton';
import { TabButtonGroup } from '@/ui/TabButtonGroup';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { useFavorite } from '@/ui/useFavorite';
import { DoctorReviews } from './DoctorReviews';

interface Props {
  doctor: DoctorRecord;
  /** No heart is shown when left out. */
  isFavorite?: boolean;
}

const namesOf = (list?: readonly { name: string }[] | null) =>
  (list ?? []).map(({ name }) => name).join('・');

function yearsOfExperience(licensed: DoctorRecord['license_acquisition_year']) {
  const since = parseInt(String(licensed ?? ''), 10);
  return Number.isNaN(since) ? '-' : String(new Date().getFullYear() - since + 1);
}

export function DoctorProfileCard({ doctor, isFavorite }: Props) {
  const [tab, setTab] = useState<'info' | 'comments'>('info');
  const favorite = useFavorite(doctor);
  const name = fullName(doctor);
  return (
    <View style={styles.card}>
      <ShadowAvatar size={90} image={avatarImage(doctor.profile_image)} style={styles.photo} />
      {isFavorite !== undefined && favorite.isFavorite !== undefined && (
        <FavoriteButton favorite={favorite} name={name} style={styles.heart} />
      )}
      <ThemedText size="l1" weight="bold" color="gray2" align="center" accessibilityRole="header">
        {name}
      </ThemedText>
      <View style={styles.figures}>
        <Figure caption="txt_avg_evaluation">
          <StarIcon size={18} color="gradient" />
          <Value>{doctor.ratting_new || 0}</Value>
        </Figure>
        <Figure caption="txt_no_of_Consulation" isDivided>
          <Value unit="txt_case">{doctor.patient_count}</Value>
        </Figure>
        <Figure caption="txt_years_experience" isDivided>
          <Value unit="txt_year">{yearsOfExperience(doctor.license_acquisition_year)}</Value>
        </Figure>
      </View>
      <TabButtonGroup color="gray9">
        <TabButton color="gray9" isActive={tab === 'info'} onPress={() => setTab('info')}>
          {IMLocalized('txt_doctor_details')}
        </TabButton>
        <TabButton color="gray9" isActive={tab === 'comments'} onPress={() => setTab('comments')}>
          {IMLocalized('txt_word_mouth')}
        </TabButton>
      </TabButtonGroup>
      {tab === 'info' ? <Information doctor={doctor} /> : <DoctorReviews doctorId={doctor.id} />}
    </View>
  );
}

function Information({ doctor }: Pick<Props, 'doctor'>) {
  const { hospital, qualification_visible, school_visible, work_visible } = doctor;
  return (
    <View style={styles.information}>
      <Section heading="txt_specilized_filed">{namesOf(doctor.specialities)}</Section>
      {hospital?.id !== undefined && (
        <View>
          <Heading name="txt_afflicated_medical" />
          <GradientButton
            size="m"
            color="white"
            icon="hospital"
            onPress={() => openRoute('Location/HospitalDetail', { hospital: hospital as HospitalRecord })}
          >
            {hospital.hospital_name}
          </GradientButton>
        </View>
      )}
      <Section heading="txt_word_from_doctor">{doctor.note}</Section>
      {qualification_visible && <Section heading="txt_qualification">{doctor.qualification}</Section>}
      {school_visible && <Section heading="txt_garduating_school">{doctor.gradualtion_school_name}</Section>}
      {work_visible && <Section heading="txt_work_history">{namesOf(doctor.work_histories)}</Section>}
    </View>
  );
}

const Heading = ({ name }: { name: TextKey }) => (
  <ThemedText weight="bold" color="primary" style={styles.heading}>
    {IMLocalized(name)}
  </ThemedText>
);

const Section = ({ heading, children }: { heading: TextKey; children?: string }) => (
  <View>
    <Heading name={heading} />
    <ThemedText color="gray2">{children}</ThemedText>
  </View>
);

interface FigureProps {
  caption: TextKey;
  isDivided?: boolean;
  children: ReactNode;
}

const Figure = ({ caption, isDivided, children }: FigureProps) => (
  <View style={[styles.figure, isDivided && styles.divided]}>
    <ThemedText size="s3" color="gray4" align="center">
      {IMLocalized(caption)}
    </ThemedText>
    <View style={styles.value}>{children}</View>
  </View>
);

const Value = ({ unit, children }: { unit?: TextKey; children?: string | number }) => (
  // Broken in two by larger letters, 1510 would read as 151.
  <ThemedText size="l1" weight="bold" color="primary" maxFontSizeMultiplier={1.2}>
    {children}
    {unit && (
      <ThemedText size="s3" weight="bold" color="primary" maxFontSizeMultiplier={1.2}>
        {IMLocalized(unit)}
      </ThemedText>
    )}
  </ThemedText>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 45,
    marginHorizontal: 8,
    padding: 16,
    paddingTop: 53,
    borderRadius: 16,
    backgroundColor: primaryTheme.color.white,
  },
  photo: { position: 'absolute', top: -45, alignSelf: 'center' },
  heart: { position: 'absolute', top: 8, right: 8 },
  figures: { flexDirection: 'row', marginVertical: 16 },
  figure: { flex: 1, alignItems: 'center' },
  divided: { borderStartWidth: 1, borderColor: primaryTheme.color.gray5 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  information: { gap: 16, marginTop: 16 },
  heading: { marginBottom: 4 },
});

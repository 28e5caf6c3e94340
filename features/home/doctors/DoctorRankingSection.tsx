import { ScrollView, StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { listOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { device } from '@/platform/device';
import { DescriptionText } from '@/ui/DescriptionText';
import { DoctorCard } from '@/ui/DoctorCard';
import { Loading } from '@/ui/Loading';
import { SectionTitle } from '@/ui/SectionTitle';
import { primaryTheme } from '@/ui/theme';

interface Props {
  title: string;
  description: string;
  /** By their ratings when left out */
  sort?: 'fav' | 'patient';
}

/** The first doctors of a ranking, side by side. */
export function DoctorRankingSection({ title, description, sort }: Props) {
  const { token } = useAuth().state;
  const { value: doctors, ...loading } = useLoaded(token, ['rating'], async () =>
    listOf(await tavroRailsApi.doctor.doctorListDoctors(token, 1, undefined, undefined, undefined, sort)),
  );
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <SectionTitle color="primary">{title}</SectionTitle>
        <DescriptionText>{description}</DescriptionText>
      </View>
      <View style={styles.band}>
        {doctors ? (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={device.hasMouse}
            contentContainerStyle={styles.doctors}
          >
            {doctors.map((doctor, index) => (
              <View key={doctor.id} style={styles.doctor}>
                <DoctorCard content={doctor} index={index} />
              </View>
            ))}
          </ScrollView>
        ) : (
          <Loading {...loading} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingTop: 24,
    borderRadius: primaryTheme.cornerRadius.l,
    backgroundColor: '#fff',
  },
  heading: { paddingHorizontal: 16 },
  // Over the edges of the card, as wide as the window
  band: { minHeight: 280, marginHorizontal: -16 },
  doctors: { paddingHorizontal: 30 },
  doctor: { width: 181, padding: 8 },
});

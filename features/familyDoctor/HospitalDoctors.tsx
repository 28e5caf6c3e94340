import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { listOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { DoctorCard } from '@/ui/DoctorCard';
import { Loading } from '@/ui/Loading';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  hospitalId: number;
  /** Told where no doctor works. */
  nobody: string;
}

export function HospitalDoctors({ hospitalId, nobody }: Props) {
  const { token } = useAuth().state;
  const { value: doctors, ...loading } = useLoaded(
    { token, hospitalId },
    ['rating'],
    async ({ token, hospitalId }) => listOf(await tavroRailsApi.hospital.getDoctorList(token, hospitalId)),
  );
  if (!doctors) return <Loading {...loading} />;
  if (!doctors.length) {
    return (
      <ThemedText color="gray3" align="center" style={styles.nobody}>
        {nobody}
      </ThemedText>
    );
  }
  return (
    <View style={styles.grid}>
      {doctors.map((doctor, index) => (
        <View key={doctor.id} style={styles.cell}>
          <DoctorCard content={doctor} index={index} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  nobody: { marginVertical: 32 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginHorizontal: -6 },
  cell: { width: '50%', paddingHorizontal: 6 },
});

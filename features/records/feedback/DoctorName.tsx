import { StyleSheet, View } from 'react-native';
import type { DoctorResponse } from '@/api/rails/consultationDetail';
import { fullName } from '@/api/rails/patientModel';
import { avatarImage } from '@/ui/avatarImage';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  doctor: DoctorResponse['doctor'];
  /** Reaches over the edge above. */
  isRaised?: boolean;
}

export const DoctorName = ({ doctor, isRaised = false }: Props) => (
  <View style={[styles.column, isRaised && styles.raised]}>
    <ShadowAvatar size={90} image={avatarImage(doctor?.profile_image)} />
    <ThemedText weight="bold" accessibilityRole="header">
      {doctor && fullName(doctor)}
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'center', gap: 8, marginBottom: 24 },
  raised: { marginTop: -65 },
});

import { StyleSheet, View } from 'react-native';
import type { DoctorRecord } from '@/api/rails/doctors';
import { avatarImage } from '@/ui/avatarImage';
import { makeSpecialtySubtitle } from '@/ui/DoctorCard';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { nominationFee } from './ledger';
import { badgeText, PointBadge } from './PointBadge';

export function NominatedDoctorCard({ doctor }: { doctor: DoctorRecord }) {
  const fee = nominationFee(doctor);
  if (fee === undefined) return null;
  return (
    <View style={styles.card}>
      <ShadowAvatar size={56} image={avatarImage(doctor.profile_image)} />
      <View style={styles.texts}>
        <ThemedText weight="bold" color="gray2">
          {doctor.last_name} {doctor.first_name}
        </ThemedText>
        <ThemedText size="s3" color="gray3">
          {makeSpecialtySubtitle(doctor.specialities)}
        </ThemedText>
      </View>
      <PointBadge>{badgeText(fee)}</PointBadge>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: primaryTheme.color.gray6,
  },
  texts: { flex: 1 },
});

import { StyleSheet, View } from 'react-native';
import { fullName, type PatientModel, type SuperCityRecord } from '@/api/rails/patientModel';
import { isWithinAge } from '@/app/helpers/isWithinAge';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { AvatarRow } from '@/ui/AvatarRow';
import { DescriptionText } from '@/ui/DescriptionText';
import { Divider } from '@/ui/Divider';
import { pictureUrl } from '@/ui/pictureUrl';
import { PressableRow } from '@/ui/PressableRow';
import { SectionTitle } from '@/ui/SectionTitle';
import { ThemedText } from '@/ui/ThemedText';

const enrolled = { label: '同意済み', color: 'primary', canJoin: false } as const;
const eligible = { label: '参加可能', color: 'green2', canJoin: true } as const;
const excluded = { label: '対象外', color: 'gray10', canJoin: false } as const;

/** Whether a member has joined a municipal service, or may join the account's. */
export function memberStatus(member: PatientModel, city?: SuperCityRecord | null) {
  if (member.super_city) return enrolled;
  return city && isWithinAge(member, city) ? eligible : excluded;
}

interface Props {
  title: string;
  description: string;
  onSelect: (member: PatientModel) => void;
}

export function SuperCityMemberList({ title, description, onSelect }: Props) {
  const { super_city } = useAuth().state;
  const { patients } = usePatients().state;
  return (
    <View>
      <SectionTitle hasSquare={false}>{title}</SectionTitle>
      <DescriptionText>{description}</DescriptionText>
      {patients.map((member) => {
        const { label, color, canJoin } = memberStatus(member, super_city);
        return (
          <View key={member.id}>
            <PressableRow disabled={!canJoin} onPress={() => onSelect(member)}>
              <View style={styles.row}>
                <View style={styles.name}>
                  <AvatarRow imageUri={pictureUrl(member.profile_pic)} imageType="circle">
                    {fullName(member)}
                  </AvatarRow>
                </View>
                <ThemedText size="m1" color={color}>
                  {label}
                </ThemedText>
              </View>
            </PressableRow>
            <Divider />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});

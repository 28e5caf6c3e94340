import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HospitalRecord } from '@/api/rails/hospitals';
import { fullName, type PatientModel } from '@/api/rails/patientModel';
import type { PrivateDoctorsEntry } from '@/app/stores/familyDoctor';
import { avatarImage } from '@/ui/avatarImage';
import { Divider } from '@/ui/Divider';
import { CloseIcon } from '@/ui/icons/CloseIcon';
import { Loading } from '@/ui/Loading';
import { useMemberPassword } from '@/ui/members/useMemberPassword';
import { RoundIconButton } from '@/ui/RoundIconButton';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { TextButton } from '@/ui/TextButton';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  entry: PrivateDoctorsEntry;
  /** Leads to the search for one more family doctor. */
  choice: string;
  /** Stands in its place for a member who can't have one. */
  notPossible?: string;
  /** What the button beside a family doctor does, for people who can't see its icon */
  removal: string;
  onSearch: (member: PatientModel) => void;
  onDetail: (hospital: HospitalRecord, member: PatientModel) => void;
  onUnregister: (hospital: HospitalRecord, member: PatientModel) => void;
}

/** A member, whose family doctors show after a tap on the name. */
export function MemberDoctors({
  entry: { patient, privateDoctors },
  choice,
  notPossible,
  removal,
  onSearch,
  onDetail,
  onUnregister,
}: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const password = useMemberPassword();
  /** Whoever has opened the row has given the password. */
  const unlock = (action: () => void) => (isExpanded ? action() : password.guard(patient, action));
  return (
    <View>
      <View style={styles.line}>
        <Touchable
          accessibilityLabel={fullName(patient)}
          aria-expanded={isExpanded}
          onPress={() => unlock(() => setExpanded(!isExpanded))}
          style={styles.member}
        >
          <ShadowAvatar size={32} image={avatarImage(patient.profile_pic)} />
          <ThemedText style={styles.name}>
            {fullName(patient)}
            {!notPossible && (isExpanded ? ' ▼' : ' ▲')}
          </ThemedText>
        </Touchable>
        {notPossible ? (
          <ThemedText size="m1" color="gray10">
            {notPossible}
          </ThemedText>
        ) : (
          <TextButton
            accessibilityLabel={`${choice} ${fullName(patient)}`}
            onPress={() => unlock(() => onSearch(patient))}
            style={styles.choice}
          >
            {choice}
          </TextButton>
        )}
      </View>
      {isExpanded && !privateDoctors && <Loading />}
      {isExpanded &&
        privateDoctors?.map((hospital, index) => (
          <View key={hospital.id}>
            {index > 0 && <Divider />}
            <View style={styles.line}>
              <Touchable onPress={() => onDetail(hospital, patient)} style={styles.hospital}>
                <ThemedText weight="bold" color="primary">
                  {hospital.hospital_name}
                </ThemedText>
              </Touchable>
              <RoundIconButton
                label={`${removal} ${hospital.hospital_name}`}
                onPress={() => onUnregister(hospital, patient)}
              >
                <CloseIcon size={20} color="red" />
              </RoundIconButton>
            </View>
          </View>
        ))}
      <Divider />
      {password.dialog}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 60 },
  member: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  name: { flex: 1, minWidth: 0 },
  choice: { maxWidth: '45%' },
  hospital: { flex: 1, justifyContent: 'center', minHeight: 44, paddingStart: 40 },
});

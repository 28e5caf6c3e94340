import { StyleSheet, View } from 'react-native';
import { fullName, type PatientModel } from '@/api/rails/patientModel';
import type { DiseaseType } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';
import { AvatarRow } from '@/ui/AvatarRow';
import { BusyOverlay } from '@/ui/BusyOverlay';
import { DescriptionText } from '@/ui/DescriptionText';
import { Divider } from '@/ui/Divider';
import { pictureUrl } from '@/ui/pictureUrl';
import { PressableRow } from '@/ui/PressableRow';
import { SectionTitle } from '@/ui/SectionTitle';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { useMemberPassword } from './useMemberPassword';
import { useMemberStatus } from './useMemberStatus';
import { usePCRPatient } from './usePCRPatient';

interface Props {
  title: string;
  description: string;
  /** The account's members when left out */
  patients?: PatientModel[];
  /** What the choice is for */
  diseaseType?: DiseaseType;
  onSelect: (patient: PatientModel) => void;
  isShowFuri?: boolean;
}

/** The members of the account to choose from; on a device that a company shares, each one's password is asked for. */
export function PatientList({
  title,
  description,
  patients,
  diseaseType,
  onSelect,
  isShowFuri = false,
}: Props) {
  const account = usePatients().state.patients;
  const statusOf = useMemberStatus(diseaseType);
  const [isBusy, loadPCRPatient] = usePCRPatient();
  const password = useMemberPassword();

  const choose = (patient: PatientModel) => {
    if (diseaseType === 'PCRCheck') void loadPCRPatient(patient, () => onSelect(patient));
    else onSelect(patient);
  };

  return (
    <View>
      <SectionTitle hasSquare={false} color="gray2" size="l0" isShowFuri={isShowFuri}>
        {title}
      </SectionTitle>
      <DescriptionText isShowFuri={isShowFuri}>{description}</DescriptionText>
      {(patients ?? account).map((patient, index) => {
        const status = statusOf(patient.id);
        return (
          <View key={index}>
            <PressableRow onPress={() => password.guard(patient, () => choose(patient))}>
              <View style={styles.row}>
                <View style={styles.name}>
                  <AvatarRow imageType="circle" imageUri={pictureUrl(patient.profile_pic)}>
                    {fullName(patient)}
                  </AvatarRow>
                </View>
                {status && (
                  <View style={[styles.pill, status.calls && styles.calling]}>
                    <ThemedText size="s3" weight="bold" color={status.calls ? 'white' : 'gray2'}>
                      {status.text}
                    </ThemedText>
                  </View>
                )}
              </View>
            </PressableRow>
            <Divider />
          </View>
        );
      })}
      {password.dialog}
      {isBusy && <BusyOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 160 },
  pill: {
    marginStart: 'auto',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray5,
  },
  calling: { backgroundColor: primaryTheme.color.red },
});

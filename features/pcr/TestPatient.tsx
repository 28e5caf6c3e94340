import { StyleSheet, View } from 'react-native';
import { fullName } from '@/api/rails/patientModel';
import { useCheckPCR } from '@/app/stores/checkPCR';
import { avatarImage } from '@/ui/avatarImage';
import { PatientChip } from '@/ui/PatientChip';

/** Whom the screen is about. */
export function TestPatient() {
  const { selectedPatientInfo: patient } = useCheckPCR().state;
  return (
    <View style={styles.row}>
      <PatientChip icon={avatarImage(patient?.profile_pic)}>{patient && fullName(patient)}</PatientChip>
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center', marginTop: 5, marginBottom: 24 } });

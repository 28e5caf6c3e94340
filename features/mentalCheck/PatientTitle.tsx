import { StyleSheet, View } from 'react-native';
import { fullName } from '@/api/rails/patientModel';
import { useConsultation } from '@/app/stores/consultation';
import { avatarImage } from '@/ui/avatarImage';
import { ChatPatientLabel } from '@/ui/ChatPatientLabel';

/** Whom the requests are for. */
export function PatientTitle() {
  const { patient } = useConsultation().state;
  return (
    <View style={styles.area}>
      <ChatPatientLabel icon={avatarImage(patient?.profile_pic, 'others')}>
        {patient && fullName(patient)}
      </ChatPatientLabel>
    </View>
  );
}

// As high as the buttons beside it
const styles = StyleSheet.create({ area: { height: 42, justifyContent: 'center' } });

import { StyleSheet, View } from 'react-native';
import { useConsultations } from '@/app/consultation/useConsultations';
import type { ScreenProps } from '@/app/navigation';
import { usePatients } from '@/app/stores/patients';
import { ConsultationList } from '@/ui/consultations/ConsultationList';
import { ConsultationListItem, openConsultation } from '@/ui/consultations/ConsultationListItem';
import { PatientDropdown } from '@/ui/members/PatientDropdown';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';

const memberChoice = {
  title: '利用者を選択',
  description: '相談の結果を表示する利用者を選択してください。',
};

/** What the family, or one member of it, has asked doctors. */
export function ConsultationRecordList({ route }: ScreenProps<'MedicalRecord/ConsultationRecordList'>) {
  const { patients } = usePatients().state;
  const patient = patients.find(({ id }) => id === route.params?.patientId);
  const list = useConsultations(patient?.id);

  return (
    <Screen inlineHeader header={<TitleHeader back="Tab">相談履歴</TitleHeader>}>
      <ConsultationList
        list={list}
        heading={
          <View style={styles.picker}>
            <PatientDropdown modal={memberChoice} patient={patient} />
          </View>
        }
        renderRow={(record) => (
          <View style={styles.row}>
            <ConsultationListItem record={record} onPress={() => openConsultation(record)} />
          </View>
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  picker: { paddingVertical: 16 },
  row: { marginBottom: 16 },
});

import { useRef } from 'react';
import { StyleSheet, type ScrollViewInstance } from 'react-native';
import { openRoute } from '@/app/navigation';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { IMLocalized } from '@/i18n/IMLocalized';
import { ThemedText } from '@/ui/ThemedText';
import { HabitSection } from './HabitSection';
import { HistoryPage } from './HistoryPage';
import { IllnessSection } from './IllnessSection';
import { IntentionSection } from './IntentionSection';
import { NamedSection } from './NamedSection';
import { useHistory } from './useHistory';

/** What doctors should know of the member in the editor, which alone sends it to the server. */
export function ProfileMedicalHistory() {
  const { tempPatient: member } = useSchoolDept().state;
  const { medicines, allergies, setMedicines, setAllergies } = useHistory();
  const page = useRef<ScrollViewInstance>(null);
  const patientId = member?.id ?? 0;

  return (
    <HistoryPage
      title={IMLocalized('txt_header_medicial_profile')}
      onSave={() => openRoute('Member/PatientAddModal')}
      refScrollView={page}
    >
      <ThemedText color="gray2" style={styles.introduction}>
        {IMLocalized('txt_medical_history_title')}
      </ThemedText>
      <IllnessSection patientId={patientId} />
      <HabitSection patientId={patientId} />
      <NamedSection
        title="txt_medicine_prescribe_hospital"
        addLabel="txt_add_medicine"
        items={medicines}
        question="処方薬を削除してもよろしいですか："
        onAdd={() => openRoute('Member/MedicineSelectScreen', { patientId })}
        onChange={setMedicines}
      />
      <NamedSection
        title="txt_allergy"
        addLabel="txt_add_allergy"
        items={allergies}
        question="アレルギーを削除してもよろしいですか："
        onAdd={() => openRoute('Member/AllergiesSelectScreen', { patientId })}
        onChange={setAllergies}
      />
      {member?.id && (
        <IntentionSection
          memberId={member.id}
          isOn={member.is_intention === true}
          showEnd={() => page.current?.scrollToEnd({ animated: true })}
        />
      )}
    </HistoryPage>
  );
}

const styles = StyleSheet.create({ introduction: { marginBottom: 24 } });

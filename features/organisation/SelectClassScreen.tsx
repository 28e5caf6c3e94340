import { StyleSheet, View } from 'react-native';
import type { SchoolDepartment } from '@/api/rails/patients';
import { goBack, openRoute } from '@/app/navigation';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { ChatHeaderTitle } from '@/ui/ChatHeaderTitle';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { NameList } from './NameList';

/** The grades of the school. */
export function SelectClassScreen() {
  const { state, dispatch } = useSchoolDept();
  const { schoolData, tempPatient, department } = state;

  const choose = (grade: SchoolDepartment) => {
    dispatch({ type: 'UPDATE_DEPARTMENT', department: { ...grade } });
    openRoute('SelectClassGradeScreen');
  };
  /** Who turns back keeps a grade and a class only when they are the member's own on record. */
  const leave = () => {
    if (
      tempPatient?.company_name !== schoolData?.company_name ||
      department?.dept_name !== tempPatient?.parent_department_name
    ) {
      dispatch({ type: 'UPDATE_DEPARTMENT' });
      dispatch({ type: 'UPDATE_SUB_DEPARTMENT' });
    }
    goBack();
  };

  return (
    <View style={styles.page}>
      <FloatingHeader back={leave} statusBarColor="white">
        <ChatHeaderTitle mr={-42} color="primary">
          選択してください
        </ChatHeaderTitle>
      </FloatingHeader>
      <NameList items={schoolData?.departments} nameOf={({ dept_name }) => dept_name} onPress={choose} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } });

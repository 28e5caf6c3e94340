import type { SchoolDepartment } from '@/api/rails/patients';
import { goBack, openRoute } from '@/app/navigation';
import { notChosen, useSchoolDept } from '@/app/stores/schoolDept';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { NameList } from './NameList';

/** The grades of the school. */
export function SelectClassScreen() {
  const { state, dispatch } = useSchoolDept();
  const { schoolData, tempPatient, department, subDepartment } = state;

  const choose = (grade: SchoolDepartment) => {
    // Its classes are others, also for someone who turns back before choosing one.
    if (grade.dept_id !== department?.dept_id) {
      dispatch({ type: 'UPDATE_SUB_DEPARTMENT', subDepartment: notChosen });
    }
    dispatch({ type: 'UPDATE_DEPARTMENT', department: { ...grade } });
    openRoute('SelectClassGradeScreen');
  };
  /** Who turns back keeps a grade and a class only when they are the member's own on record. */
  const leave = () => {
    if (
      tempPatient?.company_name !== schoolData?.company_name ||
      department?.dept_name !== tempPatient?.parent_department_name ||
      subDepartment?.dept_id !== tempPatient?.c_department_id
    ) {
      dispatch({ type: 'UPDATE_DEPARTMENT' });
      dispatch({ type: 'UPDATE_SUB_DEPARTMENT' });
    }
    goBack();
  };

  return (
    <Screen header={<TitleHeader back={leave}>選択してください</TitleHeader>}>
      <NameList items={schoolData?.departments} nameOf={({ dept_name }) => dept_name} onPress={choose} />
    </Screen>
  );
}

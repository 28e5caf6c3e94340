import { goBack, openRoute } from '@/app/navigation';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { NameList } from './NameList';

/** The grades of the school. */
export function SelectClassScreen() {
  const { state, dispatch } = useSchoolDept();
  const { schoolData, tempPatient, department, subDepartment } = state;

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
      <NameList
        items={schoolData?.departments}
        nameOf={({ dept_name }) => dept_name}
        onPress={(grade) => openRoute('Member/SelectClassGradeScreen', { grade })}
      />
    </Screen>
  );
}

import { tavroRailsApi } from '@/api/rails';
import type { SchoolDepartment } from '@/api/rails/patients';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { listOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { notChosen, useSchoolDept } from '@/app/stores/schoolDept';
import { useLoaded } from '@/app/useLoaded';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { NameList } from './NameList';

/** The classes of a grade. Only both together are the member's: whoever turns back here has chosen neither. */
export function SelectClassGradeScreen({ route }: ScreenProps<'Member/SelectClassGradeScreen'>) {
  const { grade } = route.params;
  const { token } = useAuth().state;
  const { state, dispatch } = useSchoolDept();
  const schoolId = state.schoolData?.company_id ?? 0;
  const choose = (schoolClass: SchoolDepartment) => {
    dispatch({ type: 'UPDATE_DEPARTMENT', department: grade });
    dispatch({ type: 'UPDATE_SUB_DEPARTMENT', subDepartment: { ...schoolClass } });
    openRoute('Member/SchoolDeptScreen');
  };

  const { value: classes, ...loading } = useLoaded(
    { schoolId, gradeId: grade.dept_id },
    [],
    async (_, whileWanted) => {
      const result = listOf(
        await whileWanted(tavroRailsApi.patient.getPatientSubDepartments(token, schoolId, grade.dept_id)),
      );
      // A grade without classes is a whole answer.
      if (!result.length) choose(notChosen);
      return result;
    },
  );

  return (
    <Screen header={<TitleHeader back>選択してください</TitleHeader>}>
      <NameList items={classes} loading={loading} nameOf={({ dept_name }) => dept_name} onPress={choose} />
    </Screen>
  );
}

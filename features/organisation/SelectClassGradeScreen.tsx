import { useEffect, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { SchoolDepartment } from '@/api/rails/patients';
import { load } from '@/app/load';
import { openRoute } from '@/app/navigation';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { notChosen, useSchoolDept } from '@/app/stores/schoolDept';
import { showAlert } from '@/platform/alert';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { NameList } from './NameList';

/** The classes of the chosen grade. */
export function SelectClassGradeScreen() {
  const { token } = useAuth().state;
  const { state, dispatch } = useSchoolDept();
  const schoolId = state.schoolData?.company_id ?? 0;
  const gradeId = state.department?.dept_id ?? 0;
  const [classes, setClasses] = useState<SchoolDepartment[]>();

  useEffect(
    () =>
      load(async (whileWanted) => {
        try {
          const { data } = await whileWanted(
            tavroRailsApi.patient.getPatientSubDepartments(token, schoolId, gradeId),
          );
          if (data.status !== 1) return showAlert(data.message ?? '');
          setClasses(data.result);
          if (data.result?.length) return;
          // A grade without classes is a whole answer.
          dispatch({ type: 'UPDATE_SUB_DEPARTMENT', subDepartment: notChosen });
          openRoute('SchoolDeptScreen');
        } catch (error) {
          showRequestError(error);
        }
      }),
    [token, schoolId, gradeId, dispatch],
  );

  const choose = (schoolClass: SchoolDepartment) => {
    dispatch({ type: 'UPDATE_SUB_DEPARTMENT', subDepartment: { ...schoolClass } });
    openRoute('SchoolDeptScreen');
  };

  return (
    <Screen header={<TitleHeader back>選択してください</TitleHeader>}>
      <NameList items={classes} nameOf={({ dept_name }) => dept_name} onPress={choose} />
    </Screen>
  );
}

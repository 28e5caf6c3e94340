import type { SchoolDeptState } from '@/app/stores/schoolDept';

const activityKey = (index: number | '') => `patient[company_sub_department_id][${index}]`;

/** The fields of a member's form that say to which school, grade, class and activity groups the member belongs. */
export function affiliationFields(state: SchoolDeptState): [key: string, value: string][] {
  const { tempPatient, schoolData, department, subDepartment, activity, unlinkSchool } = state;
  const groups = activity?.length ? activity : (tempPatient?.company_sub_department_detail ?? []);
  const activities = (idOf: (group: { id: number }) => string): [string, string][] =>
    groups.length ? groups.map((group, index) => [activityKey(index), idOf(group)]) : [[activityKey(''), '']];
  const text = (value: string | number | null | undefined) => String(value ?? '');

  if (unlinkSchool) {
    return [
      ['patient[company_id]', '0'],
      ['patient[c_department_id]', '0'],
      ['patient[parent_department_id]', '0'],
      ['patient[roll_number]', ''],
      ...activities(() => ''),
    ];
  }
  return [
    ...activities(({ id }) => text(id)),
    ['patient[company_id]', text(schoolData?.company_id ?? tempPatient?.company_id)],
    ...(schoolData?.company_id
      ? [['patient[roll_number]', text(tempPatient?.roll_number)] satisfies [string, string]]
      : []),
    ['patient[c_department_id]', text(subDepartment?.dept_id ?? tempPatient?.c_department_id)],
    ['patient[parent_department_id]', text(department?.dept_id ?? tempPatient?.parent_department_id)],
  ];
}

import type { SchoolDeptState, TempPatient } from '@/app/stores/schoolDept';

const activityKey = (index: number | '') => `patient[company_sub_department_id][${index}]`;

/** Whether the server has never sent this list of a stored member: an empty one in its place would delete it. */
export const isUnknown = ({ id }: TempPatient, list?: readonly unknown[] | null) => Boolean(id) && !list;

/** The member with the place that was chosen on the school's pages. */
export function withAffiliation(state: SchoolDeptState): TempPatient {
  const { tempPatient = {}, schoolData, department, subDepartment, activity } = state;
  return {
    ...tempPatient,
    company_id: schoolData?.company_id ?? tempPatient.company_id,
    parent_department_id: department?.dept_id ?? tempPatient.parent_department_id,
    c_department_id: subDepartment?.dept_id ?? tempPatient.c_department_id,
    company_sub_department_detail: activity?.length ? activity : tempPatient.company_sub_department_detail,
  };
}

/**
 * The fields of a member's form that say to which school, grade, class and activity groups the member belongs, as
 * `withAffiliation` has them.
 */
export function affiliationFields(state: SchoolDeptState): [key: string, value: string][] {
  const { tempPatient: member = {}, unlinkSchool } = state;
  const groups = member.company_sub_department_detail;
  const activities = (idOf: (group: { id: number }) => string): [string, string][] =>
    groups?.length
      ? groups.map((group, index) => [activityKey(index), idOf(group)])
      : [[activityKey(''), '']];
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
    ...(isUnknown(member, groups) ? [] : activities(({ id }) => text(id))),
    ['patient[company_id]', text(member.company_id)],
    ...(member.company_id && member.roll_number !== undefined
      ? [['patient[roll_number]', text(member.roll_number)] satisfies [string, string]]
      : []),
    ['patient[c_department_id]', text(member.c_department_id)],
    ['patient[parent_department_id]', text(member.parent_department_id)],
  ];
}

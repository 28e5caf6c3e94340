import { answerOpener } from '@/app/navigation';
import type { MemberChange } from '@/app/patientForm';
import type { SelectorItem } from '@/app/selectorItem';
import { useSchoolDept } from '@/app/stores/schoolDept';

type Answer = string | readonly SelectorItem[];

/**
 * Hands a picker's answer to its opener. In a member's editor the fields of a person go into the member, which it reads
 * in place of its parameters.
 */
export function usePickerAnswer({ paramKey, backTo }: { paramKey: string; backTo: string }) {
  const { state, dispatch } = useSchoolDept();
  return (answer: Answer) => {
    const change = memberChange(paramKey, answer);
    if (change && state.began) dispatch({ type: 'CHANGE_TEMP_PATIENT', change });
    answerOpener(backTo, { [paramKey]: answer });
  };
}

function memberChange(paramKey: string, answer: Answer): MemberChange | undefined {
  if (typeof answer === 'string') return paramKey === 'birthday' ? { date_of_birth: answer } : undefined;
  const item = answer.at(0);
  const id = item && parseInt(item.value, 10);
  switch (paramKey) {
    case 'gender':
      return { gender: id };
    case 'profession':
      return { profession: item && { name: item.label } };
    case 'subProfession':
      return { sub_profession: item && { id: Number(id), name: item.label } };
    case 'relationship':
      return { relationship: item && { name: item.label } };
  }
}

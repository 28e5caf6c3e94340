import { answerOpener } from '@/app/navigation';
import type { MemberChange } from '@/app/patientForm';
import type { SelectorItem } from '@/app/selectorItem';
import { useSchoolDept } from '@/app/stores/schoolDept';

type Answer = string | readonly SelectorItem[];

/** What the pickers of a member's editor change in the member, each under its `paramKey`. */
const memberChanges = {
  birthday: (day) => ({ date_of_birth: day?.value }),
  gender: (item) => ({ gender: item && parseInt(item.value, 10) }),
  profession: (item) => ({ profession: item && { name: item.label } }),
  subProfession: (item) => ({ sub_profession: item && { id: parseInt(item.value, 10), name: item.label } }),
  relationship: (item) => ({ relationship: item && { name: item.label } }),
} satisfies Record<string, (item?: SelectorItem) => MemberChange>;

export type MemberParam = keyof typeof memberChanges;

/**
 * Hands a picker's answer to its opener. In a member's editor the fields of a person go into the member, which it reads
 * in place of its parameters.
 */
export function usePickerAnswer({ paramKey, backTo }: { paramKey: string; backTo: string }) {
  const { state, dispatch } = useSchoolDept();
  return (answer: Answer) => {
    const item = typeof answer === 'string' ? { label: answer, value: answer } : answer.at(0);
    const change = memberChanges[paramKey as MemberParam]?.(item);
    if (change && state.began) dispatch({ type: 'CHANGE_TEMP_PATIENT', change });
    answerOpener(backTo, { [paramKey]: answer });
  };
}

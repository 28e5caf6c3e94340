import type { MemberChange } from '@/app/patientForm';
import { usePatients } from '@/app/stores/patients';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { useSharedTablet } from '@/app/useSharedTablet';

type TextName = {
  [Name in keyof MemberChange]-?: string extends MemberChange[Name] ? Name : never;
}[keyof MemberChange];

/** The member in the editor, and the ways to change it. */
export function useEditedMember() {
  const { state, dispatch } = useSchoolDept();
  const { tempPatient: member = {} } = state;
  const owner = usePatients().state.patients.at(0);
  const change = (fields: MemberChange) => dispatch({ type: 'CHANGE_TEMP_PATIENT', change: fields });

  return {
    member,
    isOwner: member.id !== undefined && member.id === owner?.id,
    isSharedTablet: useSharedTablet(),
    change,
    /** What a text field needs to show and change one text of the member. */
    text: (name: TextName) => ({
      value: String(member[name] ?? ''),
      onChangeText: (typed: string) => change({ [name]: typed }),
    }),
  };
}

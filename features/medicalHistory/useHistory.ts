import type { DrinkingRecord, Named, PastIllnessRecord, SmokingRecord } from '@/api/rails/patientModel';
import { useEditedMember } from '@/ui/members/useEditedMember';
import { smokingFields, smokingOf } from './records';

/** What doctors should know of the member in the editor, and the ways to change it. The editor alone sends it. */
export function useHistory() {
  const { member, change } = useEditedMember();
  return {
    illnesses: member.p_illnesses ?? [],
    drinking: member.alcohols ?? [],
    smoking: smokingOf(member),
    medicines: member.patient_medicine ?? [],
    allergies: member.alergy ?? [],
    setIllnesses: (p_illnesses: PastIllnessRecord[]) => change({ p_illnesses }),
    setDrinking: (alcohols: DrinkingRecord[]) => change({ alcohols }),
    setSmoking: (record?: SmokingRecord) => change(smokingFields(record)),
    setMedicines: (patient_medicine: Named[]) => change({ patient_medicine }),
    setAllergies: (alergy: Named[]) => change({ alergy }),
  };
}

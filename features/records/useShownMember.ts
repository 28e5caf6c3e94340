import { usePatients } from '@/app/stores/patients';

/** The member whose records a screen shows: the account's owner until another one is chosen. */
export function useShownMember(patientId?: number) {
  const { patients } = usePatients().state;
  return patientId ? patients.find(({ id }) => id === patientId) : patients.at(0);
}

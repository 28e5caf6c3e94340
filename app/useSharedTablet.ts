import { usePatients } from './stores/patients';

/**
 * Whether this is a tablet that a company shares: undefined until the account's owner, who tells it, is loaded. There a
 * member's data opens by their password alone, and nobody's stands in a list of the whole account.
 */
export function useSharedTablet(): boolean | undefined {
  const owner = usePatients().state.patients.at(0);
  return owner && owner.organization?.company_ipad_user === true;
}

/** Whose records a list is asked for: one member's, or the whole account's, which such a tablet never shows. */
export function useRecordsOf(patientId?: number) {
  const isSharedTablet = useSharedTablet();
  const isHidden = !patientId && isSharedTablet;
  return isHidden === undefined ? undefined : { patientId, isHidden };
}

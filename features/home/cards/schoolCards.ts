import type { PatientModel } from '@/api/rails/patientModel';
import type { OperationSetting } from '@/api/rails/schoolHealthCheck';
import { isWithinHours } from '@/ui/members/listedPatients';

/** Whether any of the members may use a school's check, and whether its hours are open now. */
interface CheckState {
  isShown: boolean;
  isOpen: boolean;
}

interface SchoolChecks {
  contact: CheckState;
  heartAndHealth: CheckState;
}

export function schoolChecksNow(patients: PatientModel[], settings: OperationSetting[] = []): SchoolChecks {
  const own = settings.filter(({ company_id }) =>
    patients.some((patient) => String(patient.company_id) === String(company_id)),
  );
  const stateOf = (permission: 'can_use_health_check' | 'can_use_heart_and_health') => {
    const offered = own.filter((setting) => setting[permission]);
    return { isShown: offered.length > 0, isOpen: offered.some(isWithinHours) };
  };
  return { contact: stateOf('can_use_health_check'), heartAndHealth: stateOf('can_use_heart_and_health') };
}

const either = (one: CheckState, other: CheckState): CheckState => ({
  isShown: one.isShown || other.isShown,
  isOpen: one.isOpen || other.isOpen,
});

/** A card that has been open stays so: the check itself says when it is too late. */
export const joinSchoolChecks = (before: SchoolChecks, now: SchoolChecks): SchoolChecks => ({
  contact: either(before.contact, now.contact),
  heartAndHealth: either(before.heartAndHealth, now.heartAndHealth),
});

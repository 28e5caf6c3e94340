import type { PatientModel, SuperCityRecord } from '@/api/rails/patientModel';
import { getAgeFromBirthday } from '@/app/helpers/localeDates';

/** Whether a municipal service is meant for people of the member's age; a missing bound or birth date counts as 0. */
export function isWithinAge(
  { date_of_birth }: Pick<PatientModel, 'date_of_birth'>,
  { min_age, max_age }: Pick<SuperCityRecord, 'min_age' | 'max_age'>,
): boolean {
  const age = date_of_birth ? getAgeFromBirthday(date_of_birth) : 0;
  return (min_age ?? 0) <= age && age <= (max_age ?? 0);
}

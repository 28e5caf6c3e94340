import { getAgeFromBirthday } from '@/app/helpers/localeDates';

/** Test venues want a guardian's name until the member is 20. */
export const needsGuardian = (birthday?: string) => Boolean(birthday) && getAgeFromBirthday(birthday) < 20;

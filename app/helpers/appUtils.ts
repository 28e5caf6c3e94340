import { setLocale } from './dateLocale';
import * as localeDates from './localeDates';
import { isFreeConsultationBySuperCity, isTimeBetweenOpenDuration } from './openingHours';

/** The date, age and opening-hour helpers under one name. */
export const appUtils = {
  ...localeDates,
  getAge: localeDates.getAgeFromBirthday,
  setLocale,
  isTimeBetweenOpenDuration,
  isFreeConsultationBySuperCity,
};

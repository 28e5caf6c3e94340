import { getCroppingSetting } from './cropping';
import { setLocale } from './dateLocale';
import * as localeDates from './localeDates';
import { isFreeConsultationBySuperCity, isTimeBetweenOpenDuration } from './openingHours';

/** The date, age, photo and opening-hour helpers under one name. */
export const appUtils = {
  ...localeDates,
  getAge: localeDates.getAgeFromBirthday,
  getCroppingSetting,
  setLocale,
  isTimeBetweenOpenDuration,
  isFreeConsultationBySuperCity,
};

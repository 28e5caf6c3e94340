import type { ConsultationRequestSetting, PatientModel } from '@/api/rails/patientModel';
import { inJapan } from '@/app/helpers/japanTime';
import { isTimeBetweenOpenDuration } from '@/app/helpers/openingHours';

/** Whom a member's school lets the family ask for a talk, named as in its settings. */
export type StaffKind = 'teacher_exchange' | 'teacher_consult' | 'doctor_consult';

const holiday = '7';

/** Whether the school takes such requests at this time. */
export function isOpen(setting: ConsultationRequestSetting, kind: StaffKind, now = new Date()): boolean {
  if (!setting[`${kind}_time_flag`]) return true;
  const today = inJapan(now);
  // A listed day is a holiday in every year.
  const isHoliday = setting.holiday_dates?.some(
    (date) => inJapan(date).format('MM-DD') === today.format('MM-DD'),
  );
  const day = isHoliday ? holiday : String(today.day());
  return (
    (setting[`${kind}_days`] ?? '').split(',').includes(day) &&
    isTimeBetweenOpenDuration(
      setting[`${kind}_start_time`] || '00:00',
      setting[`${kind}_end_time`] || '00:00',
      now,
    )
  );
}

/** The members that are offered such a request, and those that can send it now. */
export function membersFor(kind: StaffKind, patients: readonly PatientModel[]) {
  const offered = patients.filter(
    ({ company_detail, consultation_request_setting }) =>
      company_detail?.is_consultation_request && consultation_request_setting?.[`${kind}_flag`],
  );
  const open = offered.filter((patient) => isOpen(patient.consultation_request_setting!, kind));
  return { isOffered: offered.length > 0, open };
}

import type { ConsultationRequestSetting, PatientModel } from '@/api/rails/patientModel';
import { isTimeBetweenOpenDuration } from '@/app/helpers/openingHours';

/** Whom a member's school lets the family ask for a talk, named as in its settings. */
export type StaffKind = 'teacher_exchange' | 'teacher_consult' | 'doctor_consult';

const holiday = '7';

/** Whether the school takes such requests at this time. */
export function isOpen(setting: ConsultationRequestSetting, kind: StaffKind, now = new Date()): boolean {
  if (!setting[`${kind}_time_flag`]) return true;
  const day = isListedHoliday(setting.holiday_dates, now) ? holiday : String(now.getDay());
  return (
    (setting[`${kind}_days`] ?? '').split(',').includes(day) &&
    isTimeBetweenOpenDuration(
      setting[`${kind}_start_time`] || '00:00',
      setting[`${kind}_end_time`] || '00:00',
      now,
    )
  );
}

/** A listed day is a holiday in every year. */
const isListedHoliday = (dates: readonly string[] | undefined, now: Date) =>
  (dates ?? [])
    .map((date) => new Date(date))
    .some((date) => date.getUTCDate() === now.getDate() && date.getUTCMonth() === now.getMonth());

/** The members that are offered such a request, and those that can send it now. */
export function membersFor(kind: StaffKind, patients: readonly PatientModel[]) {
  const offered = patients.filter(
    ({ company_detail, consultation_request_setting }) =>
      company_detail?.is_consultation_request && consultation_request_setting?.[`${kind}_flag`],
  );
  const open = offered.filter((patient) => isOpen(patient.consultation_request_setting!, kind));
  return { isOffered: offered.length > 0, open };
}

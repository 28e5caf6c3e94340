import type { PatientModel } from '@/api/rails/patientModel';
import type { OperationSetting } from '@/api/rails/schoolHealthCheck';
import { isTimeBetweenOpenDuration } from '@/app/helpers/openingHours';
import type { DiseaseType } from '@/app/stores/consultation';

const permission = {
  StudentCheck: 'can_use_health_check',
  StudentHeartAndHealth: 'can_use_heart_and_health',
} as const;

/** Schools, which measure their pupils by a check of their own */
const schoolTypes = [3, 4];

/** The members that a flow can run for: the checks of schools and companies keep to the hours of each organisation. */
export function listedPatients(
  patients: PatientModel[],
  diseaseType: DiseaseType,
  settings: OperationSetting[] = [],
): PatientModel[] {
  if (diseaseType === 'BodyTemperatureCheck') {
    return patients.filter(
      ({ company_detail }) => !schoolTypes.includes(company_detail?.company_type_id ?? 0),
    );
  }
  if (diseaseType !== 'StudentCheck' && diseaseType !== 'StudentHeartAndHealth') return patients;
  const open = settings.filter((setting) => setting[permission[diseaseType]] && isWithinHours(setting));
  return patients.flatMap((patient) =>
    open.filter(({ company_id }) => String(company_id) === String(patient.company_id)).map(() => patient),
  );
}

/** Whether an organisation takes the answers of its checks now. */
export function isWithinHours(setting: OperationSetting) {
  const { can_set_active_operation_hours, operation_start_at, operation_finish_at } = setting;
  return (
    !can_set_active_operation_hours ||
    isTimeBetweenOpenDuration(operation_start_at || '00:00', operation_finish_at || '23:59')
  );
}

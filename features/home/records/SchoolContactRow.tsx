import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import type { LastAnswer } from '@/api/rails/schoolHealthCheck';
import { isTodayInJapan } from '@/app/helpers/japanTime';
import { openRoute } from '@/app/navigation';
import { answerOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useNeeded } from '@/app/useNeeded';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { useToday } from '@/app/useReturn';
import { MenuRow } from '@/ui/MenuRow';

interface Props {
  title: string;
  reminder: string;
}

/** Whether any member of an organisation has yet to report today; an empty list says nothing about anybody. */
export const hasMissedContact = (patients: PatientModel[], answers: LastAnswer[]) =>
  answers.length > 0 &&
  patients.some(({ id, company_id }) => {
    const at = answers.find(({ patient_id }) => patient_id === id)?.last_answered_at;
    return company_id && !(at && isTodayInJapan(at));
  });

export function SchoolContactRow({ title, reminder }: Props) {
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const reportOwner = useOwnerEvent();
  const today = useToday();
  const members = patients.flatMap(({ id, company_id }) => (company_id ? id : []));
  const { value: answers = [] } = useNeeded(
    token && members.length ? { token, members, today } : undefined,
    ['check'],
    async ({ token }) =>
      answerOf(await tavroRailsApi.schoolHealthCheck.getHealthCheckStatus(token)).last_answered_at ?? [],
  );

  return (
    <MenuRow
      title={title}
      isShowFuri={patients.some(({ company_detail }) => company_detail?.is_ruby_health_check)}
      icon="healthCheck"
      notification={hasMissedContact(patients, answers) ? reminder : undefined}
      onPress={() => {
        reportOwner('_TemperatureCheckListClick');
        openRoute('MedicalRecord/HealthCheckRecord');
      }}
    />
  );
}

import { useEffect, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import type { LastAnswer } from '@/api/rails/schoolHealthCheck';
import { load } from '@/app/load';
import { openNested } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { MenuRow } from '@/ui/MenuRow';

interface Props {
  title: string;
  reminder: string;
}

/** Whether any member of an organisation has yet to report today; an empty list says nothing about anybody. */
export const hasMissedContact = (patients: PatientModel[], answers: LastAnswer[]) =>
  answers.length > 0 &&
  patients.some(
    ({ id, company_id }) =>
      company_id && !answers.find(({ patient_id }) => patient_id === id)?.last_answered_at,
  );

export function SchoolContactRow({ title, reminder }: Props) {
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const { flagUpdateSchoolHealthStatus } = useConsultation().state;
  const reportOwner = useOwnerEvent();
  const [answers, setAnswers] = useState<LastAnswer[]>([]);
  const belongs = patients.some(({ company_id }) => company_id);

  useEffect(() => {
    if (!token || !belongs) return;
    return load(async (whileWanted) => {
      const { data } = await whileWanted(tavroRailsApi.schoolHealthCheck.getHealthCheckStatus(token));
      // This call answers without a status of its own.
      setAnswers(data.last_answered_at ?? []);
    });
  }, [token, belongs, patients, flagUpdateSchoolHealthStatus]);

  return (
    <MenuRow
      title={title}
      isShowFuri={patients.some(({ company_detail }) => company_detail?.is_ruby_health_check)}
      icon="healthCheck"
      notification={hasMissedContact(patients, answers) ? reminder : undefined}
      onPress={() => {
        reportOwner('_TemperatureCheckListClick');
        openNested('MedicalRecord', 'HealthCheckRecord');
      }}
    />
  );
}

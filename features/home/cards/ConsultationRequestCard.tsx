import { usePatients } from '@/app/stores/patients';
import { useLoaded } from '@/app/useLoaded';

const load = () => import('@/ui/staffRequests/ConsultationRequests');

/** The requests of the whole family; the home of a family without such a school doesn't load them. */
export function ConsultationRequestCard() {
  const { patients } = usePatients().state;
  const takesPart = patients.some(({ company_detail }) => company_detail?.is_consultation_request);
  const { value } = useLoaded(takesPart || undefined, [], load);
  return takesPart && value ? <value.ConsultationRequests patients={patients} /> : null;
}

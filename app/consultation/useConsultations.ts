import { tavroRailsApi } from '@/api/rails';
import { accepted, Refusal } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useChanged } from '@/app/useChanged';
import { usePages } from '@/app/usePages';

/** What the family, or one member of it, has asked doctors. */
export function useConsultations(patientId?: number) {
  const { token } = useAuth().state;
  const [owner] = usePatients().state.patients;
  // A tablet that a company shares shows nobody's consultations until a member has given their password; whether this
  // is one, the owner tells.
  const isWaiting = !patientId && owner?.organization?.company_ipad_user === true;
  const list = usePages(
    owner && !isWaiting ? { token, patientId } : undefined,
    async ({ token, patientId }, page) => {
      const reply = await tavroRailsApi.consultation.consultations(token, page, patientId);
      return { rows: accepted(reply).results ?? [], next_page: reply.data.next_page };
    },
    (error) => {
      if (error instanceof Refusal) showRequestError(error);
    },
  );
  useChanged(['consultation', 'cancellation'], list.reload);
  // An answer that is read once more changes nothing here; one that came since the list was read does.
  const hasUnread = list.rows?.some(
    ({ is_cancel, doctor_response }) => !is_cancel && !doctor_response?.is_read,
  );
  useChanged(['reading'], (isOutdated) => isOutdated && hasUnread && list.reload(isOutdated));
  return isWaiting ? { ...list, rows: [] } : list;
}

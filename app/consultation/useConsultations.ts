import { tavroRailsApi } from '@/api/rails';
import { accepted, Refusal } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useChanged } from '@/app/useChanged';
import { usePages } from '@/app/usePages';
import { useRecordsOf } from '@/app/useSharedTablet';

/** What the family, or one member of it, has asked doctors. */
export function useConsultations(patientId?: number) {
  const { token } = useAuth().state;
  const list = usePages(
    useRecordsOf(patientId),
    ['consultation', 'cancellation'],
    async ({ patientId, isHidden }, page) => {
      if (isHidden) return [];
      const reply = await tavroRailsApi.consultation.consultations(token, page, patientId);
      return { rows: accepted(reply).results ?? [], next_page: reply.data.next_page };
    },
    (error) => {
      if (error instanceof Refusal) showRequestError(error);
    },
  );
  // An answer that is read once more changes nothing here; one that came since the list was read does.
  const hasUnread = list.rows?.some(
    ({ is_cancel, doctor_response }) => !is_cancel && !doctor_response?.is_read,
  );
  useChanged(['reading'], (isOutdated) => isOutdated && hasUnread && list.reload(isOutdated));
  return list;
}

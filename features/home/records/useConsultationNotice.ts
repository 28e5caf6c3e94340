import { useIsFocused } from '@react-navigation/native';
import { tavroRailsApi } from '@/api/rails';
import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import { answerOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useNeeded } from '@/app/useNeeded';
import { useSharedTablet } from '@/app/useSharedTablet';
import type { recordTexts } from './texts';

type Texts = (typeof recordTexts)['ja'];

/** What waits among the family's latest consultations: answers to come, else answers to read. */
export function consultationNotice(consultations: ConsultationDetail[], texts: Texts): string | undefined {
  const responses = consultations
    .filter(({ is_cancel }) => !is_cancel)
    .map(({ doctor_response }) => doctor_response ?? {});
  const waiting = responses.filter(({ doctor_id }) => !doctor_id).length;
  if (waiting) {
    return waiting + (waiting < 10 ? texts.txtWaitingForAResponse : texts.txtWaitingForMoreThanResponse);
  }
  const unread = responses.filter(({ is_read }) => !is_read).length;
  if (unread) return unread + (unread < 10 ? texts.txtReceivedReply : texts.txtMoreThanReplyReceived);
}

export function useConsultationNotice(texts: Texts) {
  const { token, patientId } = useAuth().state;
  const isSharedTablet = useSharedTablet();
  const asked = isSharedTablet ? patientId : undefined;
  const { value = [], reload } = useNeeded(
    useIsFocused() && isSharedTablet !== undefined ? { token, asked } : undefined,
    ['consultation', 'cancellation'],
    async () => answerOf(await tavroRailsApi.consultation.consultations(token, 1, asked)).results ?? [],
  );
  return { notice: consultationNotice(value, texts), reload };
}

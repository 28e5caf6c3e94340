import { tavroRailsApi } from '@/api/rails';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { toQuestionAnswer, type ChangedWish } from './intentionRules';

/**
 * Gives the way to save answers about the care in old age. Only those that were changed here are sent, each as it stands
 * on the screen: half of one person's wish with half of another's would be nobody's.
 */
export function useSaveWishes() {
  const { token } = useAuth().state;

  return async (patient_id: number, changed: readonly ChangedWish[]) =>
    accepted(
      await tavroRailsApi.onlineMedicalIntention.postIntentionQuestionHistory(token, {
        patient_id,
        question_answers: changed.map(({ question, entry }) => toQuestionAnswer(question, entry)),
      }),
    );
}

import { tavroRailsApi } from '@/api/rails';
import { accepted, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { toQuestionAnswer, wishOverLatest, type ChangedWish } from './intentionRules';

/** Gives the way to save answers about the care in old age; it tells what stands there now. */
export function useSaveWishes(patientId?: number) {
  const { token } = useAuth().state;

  return async (changed: readonly ChangedWish[]) => {
    if (!patientId) return [];
    const { getIntentionAnswersByPatient, postIntentionQuestionHistory } =
      tavroRailsApi.onlineMedicalIntention;
    const latest = resultOf(await getIntentionAnswersByPatient(token, patientId));
    const saved = changed.map((wish) => ({
      question: wish.question,
      entry: wishOverLatest(
        wish,
        latest.find(({ intention_question_id }) => intention_question_id === wish.question.id),
      ),
    }));
    accepted(
      await postIntentionQuestionHistory(token, {
        patient_id: patientId,
        question_answers: saved.map(({ question, entry }) => toQuestionAnswer(question, entry)),
      }),
    );
    return saved.map(({ entry }) => entry);
  };
}

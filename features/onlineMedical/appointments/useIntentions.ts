import { tavroRailsApi } from '@/api/rails';
import { intentionParts } from '@/app/patientForm';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { usePatients } from '@/app/stores/patients';
import { useLoaded } from '@/app/useLoaded';
import { useSavePatient } from '@/app/useSavePatient';

/** Where somebody wishes to spend the end of life is asked elsewhere. */
const askedElsewhere = 1;

/** The questions in their order, with the member's latest answers. */
export function useIntentions(patientId: number) {
  const { token } = useAuth().state;
  const { state, dispatch } = useOnlineMedical();
  const { onlineMedicalIntention } = tavroRailsApi;
  const { value, ...loading } = useLoaded(patientId, async (id) => {
    const answers = resultOf(await onlineMedicalIntention.getIntentionAnswersByPatient(token, id));
    const held = state.intentionQuestions;
    const questions = held ?? resultOf(await onlineMedicalIntention.getIntentionQuestions(token));
    if (!held) dispatch({ type: 'UPDATE_INTENTION_QUESTIONS', intentionQuestions: questions });
    return {
      answers,
      questions: questions
        .filter(({ id: questionId }) => questionId !== askedElsewhere)
        .sort((one, other) => one.display_order - other.display_order),
    };
  });
  return { ...value, loading };
}

/** Notes with the member that there are wishes. They are saved by then: a failure of this is not the user's affair. */
export function useMarkMember(patientId: number) {
  const savePatient = useSavePatient();
  const isMarked = usePatients().state.patients.some(
    ({ id, is_intention }) => id === patientId && is_intention,
  );
  return async () => {
    if (isMarked) return;
    await savePatient(intentionParts(true), patientId).catch((error) => console.warn(String(error)));
  };
}

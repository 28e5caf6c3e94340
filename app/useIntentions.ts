import { tavroRailsApi } from '@/api/rails';
import { listOf, resultOf } from './reply';
import { useAuth } from './stores/auth';
import { useIntentionStore } from './stores/intentions';
import { useLastKnown } from './useLastKnown';
import { useLoaded } from './useLoaded';

/** What members can wish for their care in old age, in the order of the questions; asked for once. */
function useIntentionQuestions() {
  const { token } = useAuth().state;
  const { state, dispatch } = useIntentionStore();
  const { questions } = state;

  const { failure, reload } = useLoaded(questions ? undefined : token, [], async (_, whileWanted) => {
    const loaded = resultOf(
      await whileWanted(tavroRailsApi.onlineMedicalIntention.getIntentionQuestions(token)),
    );
    dispatch({
      type: 'UPDATE_QUESTIONS',
      questions: [...loaded].sort((a, b) => a.display_order - b.display_order),
    });
  });
  return { questions, failure, reload };
}

/** What one member wishes; until that has been asked for there are no answers. */
function useIntentionAnswers(memberId: number | undefined) {
  const { token } = useAuth().state;
  const { state, dispatch } = useIntentionStore();

  const { value, failure, reload } = useLoaded(memberId, ['wish'], async (patientId, whileWanted) => {
    const { getIntentionAnswersByPatient } = tavroRailsApi.onlineMedicalIntention;
    const answers = listOf(await whileWanted(getIntentionAnswersByPatient(token, patientId)));
    dispatch({ type: 'UPDATE_ANSWERS', patientId, answers });
    return patientId;
  });
  // A look that fails or is refused must not take along what is being written over them.
  const loadedFor = useLastKnown(value, String(memberId));
  return { answers: loadedFor ? state.answers[loadedFor] : undefined, failure, reload };
}

/** The questions with one member's answers to them, each there as soon as it has come. */
export function useIntentions(memberId: number | undefined) {
  const { questions, ...questionLoad } = useIntentionQuestions();
  const { answers, ...answerLoad } = useIntentionAnswers(memberId);
  const reload = () => {
    for (const load of [questionLoad, answerLoad]) if (load.failure) void load.reload();
  };
  return {
    questions,
    answers,
    /** For `<Loading>` */
    loading: { failure: questionLoad.failure ?? answerLoad.failure, reload },
  };
}

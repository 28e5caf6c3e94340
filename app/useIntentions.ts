import { tavroRailsApi } from '@/api/rails';
import { resultOf } from './reply';
import { useAuth } from './stores/auth';
import { useOnlineMedical } from './stores/onlineMedical';
import { useLoaded } from './useLoaded';

/** What members can wish for their care in old age, in the order of the questions; asked for once. */
function useIntentionQuestions() {
  const { token } = useAuth().state;
  const { state, dispatch } = useOnlineMedical();
  const { intentionQuestions } = state;

  const { failure, reload } = useLoaded(intentionQuestions ? undefined : token, async (_, whileWanted) => {
    const questions = resultOf(
      await whileWanted(tavroRailsApi.onlineMedicalIntention.getIntentionQuestions(token)),
    );
    dispatch({
      type: 'UPDATE_INTENTION_QUESTIONS',
      intentionQuestions: [...questions].sort((a, b) => a.display_order - b.display_order),
    });
  });
  return { questions: intentionQuestions, failure, reload };
}

/** What one member wishes. The answers don't say whose they are: until the member's own have come there are none. */
function useIntentionAnswers(memberId: number | undefined) {
  const { token } = useAuth().state;
  const { state, dispatch } = useOnlineMedical();

  const { value, failure, reload } = useLoaded(memberId, async (id, whileWanted) => {
    const latestIntentionAnswers = resultOf(
      await whileWanted(tavroRailsApi.onlineMedicalIntention.getIntentionAnswersByPatient(token, id)),
    );
    dispatch({ type: 'UPDATE_LATEST_INTENTION_ANSWERS', latestIntentionAnswers });
    return id;
  });
  const isOwn = memberId !== undefined && value === memberId;
  return { answers: isOwn ? state.latestIntentionAnswers : undefined, failure, reload };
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
    reloadAnswers: answerLoad.reload,
    /** For `<Loading>` */
    loading: { failure: questionLoad.failure ?? answerLoad.failure, reload },
  };
}

import { replaceTarget } from '@/app/navigation';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { useDayOfAnswers } from '@/app/useReturn';
import { knownLanguage } from '@/i18n/language';
import { chooseTexts } from '@/i18n/useScreenTexts';
import type { Answer } from '@/ui/answers/useChatAnswer';
import type { ChatCheck } from './chatCheck';

/** Loads the questions of a check, keeps their answers in the store and sends them. */
export function useChatCheck(check: ChatCheck) {
  const { state, dispatch } = useConsultation();
  const { token } = useAuth().state;
  const { patient, answers } = state;
  const [isSending, run] = useBusy({ screen: check.records, params: { patientId: patient?.id } });

  // Answers that were left overnight don't tell how somebody is today.
  const day = useDayOfAnswers();
  const { value: questions, ...loading } = useLoaded(
    patient && token ? { token, day } : undefined,
    [],
    async ({ token }) => {
      // Leaving by the system's back key keeps the answers of the check before.
      dispatch({ type: 'RESET_QUESTION' });
      const language = knownLanguage();
      dispatch({
        type: 'UPDATE_PARENT_DISEASE_ID',
        id: 0,
        disease_pic: check.picture,
        diseaseName: chooseTexts(check.title, language),
        screenName: '',
      });
      return check.load(token, patient!.id, language);
    },
    showRequestError,
  );

  const cards = questions && check.arrange(questions, answers).filter(({ isShow }) => isShow);

  function updateChoices(answerIndex: number, given: Answer) {
    const question = cards?.[answerIndex];
    if (!question) return;
    const { screenName } = check;
    const answer = { ...given, id: question.id };
    // Before the answer itself: as long as the store has none at this place, the question is a new one.
    dispatch({
      type: 'UPDATE_QUESTION_ANSWER',
      answer,
      answerIndex,
      screenName,
      questionTitle: question.title,
      questionId: question.id,
      que_position: 0,
      group_id: 0,
      group_position: 0,
      questionTypeId: question.question_type_id,
    });
    dispatch({ type: 'UPDATE_ANSWER_BODY_TEMP', answer, answerIndex, screenName });
  }

  const send = () =>
    run(
      async () => {
        if (!token || !patient || !cards) return;
        const given = answers.filter((answer) => answer !== undefined);
        return check.send(token, patient, given, cards);
      },
      (result) => {
        // In place of the whole flow: there is no way back into it.
        if (result) replaceTarget(result);
      },
    );

  return { cards, loading, answers, patient, updateChoices, isSending, send };
}

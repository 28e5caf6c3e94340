import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { ConsultationQuestionAnswer } from '@/api/rails/consultationDetail';
import type { DiseaseQuestion } from '@/api/rails/diseases';
import { restoreAnswers } from '@/app/consultation/askAgain';
import { FREE_CONSULTATION, freeQuestions } from '@/app/consultation/freeQuestions';
import type { WhileWanted } from '@/app/load';
import { openRoute } from '@/app/navigation';
import { answerOf, Refusal } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import {
  useConsultation,
  type ConsultationState,
  type DiseaseType,
  type AnsweredQuestion,
  type AnswerRecord,
} from '@/app/stores/consultation';
import { useLoaded } from '@/app/useLoaded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { knownLanguage } from '@/i18n/language';
import { showAlert } from '@/platform/alert';
import { settings } from '@/settings';
import { isSkipped, type Answer } from '@/ui/answers/useChatAnswer';
import { getDiseaseIdFromFilterList } from './condition';
import {
  cardsAfterLastGroup,
  convertStressCheckQuestionsToChatbot,
  isStressCheck,
  stressChecks,
  type StressCheckType,
} from './stressCheck';
import {
  cardsAfterCondition,
  CONDITION_INDEX,
  temperatureQuestionsArray,
  temperatureTitles,
} from './temperatureCheck';

export interface QuestionParams {
  /** The check that was chosen; the screen goes by the store's. */
  diseaseType?: DiseaseType;
  /** The condition was picked among search hits, which name their questionnaire themselves. */
  isFromSearchDisease?: boolean;
  /** The answers of an earlier consultation, to ask again or to review. */
  questionSet?: ConsultationQuestionAnswer[];
}

/** The cards of the questionnaire that is open; a check shows some only after certain answers. */
export interface Questionnaire {
  kind: DiseaseType;
  all: readonly DiseaseQuestion[];
  shown: readonly DiseaseQuestion[];
}

const noQuestions = 'この症状に対応する問診がありません。';

/** The questions of a reply, or a refusal where it holds none. */
function someOf<Row>(rows?: Row[], message?: string): Row[] {
  if (!rows?.length) throw new Refusal(message || noQuestions);
  return rows;
}

export const isReview = ({ previousScreenName }: ConsultationState) => previousScreenName === 'CheckDetail';

/** Loads the questions of the flow that is running and keeps their answers in the store. */
export function useQuestionnaire({ isFromSearchDisease = false, questionSet = [] }: QuestionParams) {
  const { state, dispatch } = useConsultation();
  const { token, isVeltoUser } = useAuth().state;
  const { diseaseType: kind, patient, parentDiseaseId, selectedLanguage = '' } = state;
  const [questionnaire, setQuestionnaire] = useState<Questionnaire>();
  /** How many cards have been answered in order; one more is shown. */
  const [index, setIndex] = useState(0);
  /** Something was answered here; the answers of an earlier consultation don't count. */
  const [isAnswered, setAnswered] = useState(false);

  const show = (all: readonly DiseaseQuestion[], shown = all) => setQuestionnaire({ kind, all, shown });

  const keep = (answerIndex: number, { title, ...entry }: AnsweredQuestion) => {
    const { answer } = entry;
    // Before the answer itself: as long as the store has none at this place, the question is a new one.
    dispatch({
      type: 'UPDATE_QUESTION_ANSWER',
      ...entry,
      questionTitle: title,
      answerIndex,
      screenName: 'Question',
    });
    dispatch({ type: 'UPDATE_ANSWER', answer, answerIndex, screenName: 'Question' });
  };

  async function questionsOf(diseaseId: number, whileWanted: WhileWanted) {
    const { diseases } = tavroRailsApi;
    try {
      const { result, message } = answerOf(
        await whileWanted(diseases.getDiseaseQuestion(token, diseaseId, patient?.id, 'is_consultation')),
      );
      return someOf(result?.questions, message);
    } finally {
      dispatch({ type: 'UPDATE_DISEASE_ID', id: diseaseId });
    }
  }

  async function openConsultation(whileWanted: WhileWanted) {
    const diseaseId = isFromSearchDisease ? state.diseaseItem?.disease_id : getDiseaseIdFromFilterList(state);
    if (diseaseId === FREE_CONSULTATION) {
      show(freeQuestions);
      dispatch({ type: 'UPDATE_DISEASE_ID', id: FREE_CONSULTATION });
      return;
    }
    if (diseaseId === undefined) {
      showAlert('対応する問診がありません', `${noQuestions}\nフリー相談をおすすめします。`, [
        { text: IMLocalized('txt_OK'), onPress: () => openRoute('Consultation/DiseaseSelect') },
      ]);
      return;
    }
    show(await questionsOf(diseaseId, whileWanted));
  }

  async function openAgain(whileWanted: WhileWanted) {
    let questions: readonly DiseaseQuestion[] = freeQuestions;
    if (parentDiseaseId === undefined || parentDiseaseId === FREE_CONSULTATION) {
      dispatch({ type: 'UPDATE_DISEASE_ID', id: FREE_CONSULTATION });
    } else {
      questions = await questionsOf(parentDiseaseId, whileWanted);
    }
    restoreAnswers(questions, questionSet).forEach((entry, place) => entry && keep(place, entry));
    show(questions);
    setIndex(questions.length);
  }

  async function openStressCheck(type: StressCheckType, whileWanted: WhileWanted) {
    const { stressCheck } = tavroRailsApi;
    const { version } = stressChecks[type];
    const { results, message } = answerOf(
      await whileWanted(stressCheck.getStressChecksQuestions(token, version, selectedLanguage)),
    );
    show(convertStressCheckQuestionsToChatbot(someOf(results, message), type));
  }

  async function openTemperatureCheck(whileWanted: WhileWanted) {
    const stored = isVeltoUser ? 'en' : knownLanguage();
    const language = stored && stored in temperatureTitles ? stored : 'ja';
    dispatch({
      type: 'UPDATE_PARENT_DISEASE_ID',
      id: 0,
      disease_pic: settings.temperatureCheckPicture,
      diseaseName: temperatureTitles[language],
      screenName: '',
    });
    const { temperatures } = tavroRailsApi;
    const { result, message } = answerOf(
      await whileWanted(temperatures.getTemperaturesQuestion(token, patient?.id, language)),
    );
    const all = temperatureQuestionsArray(someOf(result, message));
    show(all, all.slice(0, CONDITION_INDEX + 1));
  }

  const loading = useLoaded(token, [], async (_, whileWanted) => {
    // Leaving by the system's back key keeps the answers of the questionnaire before.
    dispatch({ type: 'RESET_QUESTION' });
    if (isStressCheck(kind)) await openStressCheck(kind, whileWanted);
    else if (kind === 'BodyTemperatureCheck') await openTemperatureCheck(whileWanted);
    else if (state.previousScreenName === 'AskAgain' || isReview(state)) await openAgain(whileWanted);
    else await openConsultation(whileWanted);
  });

  /** Another course of the temperature check drops what was answered on the course before. */
  function chooseCourse(all: readonly DiseaseQuestion[], answer: AnswerRecord) {
    const shown = cardsAfterCondition(all, answer, patient);
    const isSame = questionnaire?.shown.map(({ id }) => id).join() === shown.map(({ id }) => id).join();
    if (isSame) return;
    if (index > CONDITION_INDEX) {
      dispatch({ type: 'RESET_QUESTION', from: CONDITION_INDEX });
      setIndex(CONDITION_INDEX + 1);
    }
    show(all, shown);
  }

  function updateChoices(answerIndex: number, given: Answer) {
    if (!questionnaire) return;
    const { kind, all, shown } = questionnaire;
    const question = shown[answerIndex];
    if (!question) return;
    const { id, title, question_type_id: questionTypeId } = question;
    const { que_position = 0, group_id = 0, group_position = 0 } = question;
    const answer = { ...given, id };
    if (!isSkipped(given)) setAnswered(true);
    if (answerIndex === index) setIndex(index + 1);
    if (isStressCheck(kind) && group_position === stressChecks[kind].lastGroup) {
      show(all, cardsAfterLastGroup(shown, all, answer));
    }
    if (kind === 'BodyTemperatureCheck' && answerIndex === CONDITION_INDEX) chooseCourse(all, answer);
    keep(answerIndex, {
      title,
      questionId: id,
      answer,
      que_position,
      group_id,
      group_position,
      questionTypeId,
    });
  }

  return { questionnaire, loading, index, isAnswered, updateChoices };
}

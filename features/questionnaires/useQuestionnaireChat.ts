import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { Questionnaire, QuestionnaireListItem } from '@/api/rails/questionnaire';
import { accepted, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { showAlert } from '@/platform/alert';
import type { Answer } from '@/ui/answers/useChatAnswer';
import { answerAttribute, answeredQuestions, askedQuestions } from './questions';

interface Shown {
  questionnaire: Questionnaire;
  /** What was answered; absent while the questionnaire is open */
  answered?: ReturnType<typeof answeredQuestions>;
}

/** Loads a questionnaire, open or answered, keeps what is answered in it and sends that. */
export function useQuestionnaireChat(item: QuestionnaireListItem) {
  const { questionnaire_id, patient_id } = item;
  const { token } = useAuth().state;
  const [isAnswered, setAnswered] = useState(item.is_answered);
  const [answers, setAnswers] = useState<readonly Answer[]>([]);
  const [isSending, run] = useBusy({
    screen: 'MedicalRecord/QuestionnaireRecord',
    params: { patientId: patient_id },
  });

  const { value, ...loading } = useLoaded(
    token ? { token, isAnswered } : undefined,
    [],
    async (subject): Promise<Shown> => {
      const { questionnaire } = tavroRailsApi;
      if (!subject.isAnswered) {
        return resultOf(await questionnaire.getQuestionnaireQuestion(subject.token, questionnaire_id));
      }
      const reply = await questionnaire.getQuestionnaireDetail(subject.token, questionnaire_id, patient_id);
      const result = resultOf(reply);
      return {
        questionnaire: result.questionnaire,
        answered: answeredQuestions(result.questionnaire, result.questionnaire_and_patient_detail),
      };
    },
  );
  const questions = value ? askedQuestions(value.questionnaire, answers) : [];

  const send = () =>
    run(async () => {
      if (!token) return;
      accepted(
        await tavroRailsApi.questionnaire.postQuestionnaire(token, {
          patient_id,
          questionnaire_id,
          questionnaire_answers_attributes: questions.flatMap((question, place) =>
            answers[place] ? answerAttribute(question, answers[place]) : [],
          ),
        }),
      );
      setAnswered(true);
      setAnswers([]);
      showAlert('アンケートの回答を受け付けました。');
    });

  return {
    questionnaire: value?.questionnaire,
    answered: value?.answered,
    loading,
    questions,
    answers,
    /** Takes the next answer, or the last one anew. */
    updateChoices: (place: number, answer: Answer) => setAnswers([...answers.slice(0, place), answer]),
    isSending,
    send,
  };
}

import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { TestHealthCheckAnswer, TestHealthCheckQuestion } from '@/api/rails/checkPCR';
import { goBack } from '@/app/navigation';
import { accepted, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useCheckPCR } from '@/app/stores/checkPCR';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { useTestsApart } from '../useTests';
import { LAST_QUESTION, setNextQuestion } from './questionOrder';

/** The id that stands for a typed text. */
export const TEXT_ANSWER = 118;

export interface ShownQuestion extends TestHealthCheckQuestion {
  answer?: TestHealthCheckAnswer;
  /** Its confirmed answer is being changed. */
  isReopened?: boolean;
}

/** The check before a test: the questions as far as the answers have led, and the way to send them. */
export function useQuestionPCR(test_record_id: number) {
  const { token } = useAuth().state;
  const { state } = useCheckPCR();
  const patient_id = state.selectedPatientInfo?.id ?? 0;
  const { value: questions, ...loading } = useLoaded(patient_id, [], (patient_id) =>
    tavroRailsApi.checkPCR.getCheckQuestions(token, { patient_id, language_code: 'ja' }).then(resultOf),
  );
  const [road, setRoad] = useState<ShownQuestion[]>();
  const [isBusy, run] = useBusy(useTestsApart());
  const shown: ShownQuestion[] = road ?? questions?.slice(0, 1) ?? [];

  const answer = (answerSelected: TestHealthCheckAnswer) => {
    const { question_id, question_number } = answerSelected;
    setRoad([
      ...shown
        .filter((question) => question.question_number <= question_number)
        .map((question) =>
          question.id === question_id ? { ...question, answer: answerSelected, isReopened: false } : question,
        ),
      ...setNextQuestion({ questions: questions ?? [], answerSelected }),
    ]);
  };
  const reopen = (id: number) =>
    setRoad(shown.map((question) => (question.id === id ? { ...question, isReopened: true } : question)));

  const submit = () =>
    run(async () => {
      const answers = shown.map(
        ({ id, question_number, answer }): TestHealthCheckAnswer =>
          // The last question can be left out.
          answer ?? {
            question_id: id,
            question_number,
            answer_id: [TEXT_ANSWER],
            additional_comment: '',
          },
      );
      accepted(
        await tavroRailsApi.checkPCR.submitTestHealthChecks(token, patient_id, {
          test_record_id,
          test_health_check_answers_attributes: answers,
        }),
      );
    }, goBack);
  return {
    questions,
    loading,
    shown,
    isAnswered: road !== undefined,
    answer,
    reopen,
    canSubmit: shown.at(-1)?.question_number === LAST_QUESTION && !shown.some(({ isReopened }) => isReopened),
    isBusy,
    submit,
  };
}

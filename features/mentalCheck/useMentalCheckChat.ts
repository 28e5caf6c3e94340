import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { MentalCheckRequest } from '@/api/rails/mentalCheck';
import { replaceTarget } from '@/app/navigation';
import { accepted, listOf, Refusal } from '@/app/reply';
import type { RouteTarget } from '@/app/routes';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import type { Answer } from '@/ui/answers/useChatAnswer';
import { chatTexts } from './texts';

/** Loads the questions of a request, keeps the answers, each at its question's place, and sends them. */
export function useMentalCheckChat({ mental_check_request_id: id }: MentalCheckRequest, isShowFuri: boolean) {
  const { token } = useAuth().state;
  const { patient } = useConsultation().state;
  const { language, txt_alert, txt_error_alert } = useScreenTexts(chatTexts, 'en');
  const [answers, setAnswers] = useState<readonly Answer[]>([]);
  const records: RouteTarget = {
    screen: 'MedicalRecord/MentalCheckRecord',
    params: { patientId: patient?.id, isShowFuri },
  };
  const [isSending, run] = useBusy(records);

  const { value: questions, ...loading } = useLoaded(token, [], async (session) => {
    const reply = await tavroRailsApi.mentalCheck.getMentalCheckQuestions(session, id, language);
    return listOf(reply);
  });

  async function post(): Promise<RouteTarget | undefined> {
    if (!token || !patient || !questions) return;
    const reply = await tavroRailsApi.mentalCheck.postMentalCheck(token, {
      patient_id: patient.id,
      mental_check_request_id: id,
      mental_check_response_details: questions.flatMap(({ question_id }, place) => {
        const chosen = answers[place]?.choices[0];
        return chosen ? { mental_check_question_id: question_id, mental_check_answer_id: chosen.id } : [];
      }),
    });
    const mentalCheckId = accepted(reply).result?.mental_check_request_patient_id;
    if (!mentalCheckId) {
      showAlert(txt_alert);
      return records;
    }
    return {
      screen: 'Consultation/MentalCheckDetail',
      params: { mentalCheckId, isJustSent: true, isShowFuri },
    };
  }
  const send = () =>
    run(
      () =>
        post().catch((error: unknown) => {
          const isUnexplained = error instanceof Refusal && !error.message;
          throw isUnexplained ? new Refusal(txt_error_alert) : error;
        }),
      (result) => {
        if (result) replaceTarget(result);
      },
    );

  return {
    questions,
    loading,
    answers,
    answer: (place: number, given: Answer) =>
      setAnswers((held) => [...held.slice(0, place), given, ...held.slice(place + 1)]),
    isSending,
    send,
  };
}

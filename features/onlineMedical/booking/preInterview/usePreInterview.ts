import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { accepted, listOf, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { bodyTempAnswer, storedAnswer, withAnswer, type PreInterviewAnswer } from './preInterview';

/** Loads a new pre-interview, or the member's earlier one with its answers, and saves what is answered. */
export function usePreInterview(isEdit: boolean) {
  const { token } = useAuth().state;
  const { state, dispatch } = useOnlineMedical();
  const { patient, pre_interview_id } = state;
  const { onlineMedical } = tavroRailsApi;
  // What is saved from here on has an id of its own.
  const [editedId] = useState(isEdit ? pre_interview_id : undefined);

  const { value: loaded, ...loading } = useLoaded(patient?.id, [], async (patientId) => {
    if (editedId) {
      const { questions_answers } = resultOf(await onlineMedical.getAnswerList(token, editedId));
      return {
        questions: questions_answers,
        answers: questions_answers.flatMap((one) => storedAnswer(one) ?? []),
      };
    }
    const questions = listOf(await onlineMedical.getQuestionList(token, patientId));
    return {
      questions: [...questions].sort((one, other) => one.question_number - other.question_number),
      answers: [],
    };
  });
  const [given, setGiven] = useState<readonly PreInterviewAnswer[]>();
  const [saved, setSaved] = useState(given);
  const answers = given ?? loaded?.answers ?? [];
  const [isSaving, run] = useBusy();

  const save = () =>
    run(
      async () => {
        if (!patient || (editedId && given === saved)) return;
        const body = bodyTempAnswer(answers);
        const reply = editedId
          ? await onlineMedical.putTemperature(token, editedId, body)
          : await onlineMedical.postTemperature(token, patient.id, body);
        const id = accepted(reply, 204).result?.pre_interview_id;
        setSaved(given);
        return id;
      },
      (id) => {
        // Whoever went back meanwhile may be booking for somebody else.
        if (id) dispatch({ type: 'UPDATE_PRE_INTERVIEW_ID', pre_interview_id: id });
        openRoute('OnlineMedical/OnlineMedicalConsultationHistory');
      },
    );
  return {
    questions: loaded?.questions,
    loading,
    answers,
    /** All questions are shown at once. */
    isEditing: Boolean(editedId),
    isUnsaved: given !== saved,
    isSaving,
    answer: (answer: PreInterviewAnswer) =>
      setGiven((held) => withAnswer(held ?? loaded?.answers ?? [], answer)),
    save,
  };
}

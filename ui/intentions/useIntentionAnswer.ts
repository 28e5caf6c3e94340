import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { IntentionAnswerRecord, IntentionQuestion } from '@/api/rails/onlineMedical';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { canSave, toEntry, toQuestionAnswer, type IntentionAnswerEntry } from './intentionRules';

export interface IntentionQuestionProps {
  question: IntentionQuestion;
  /** The latest saved answer; another one takes the place of what was edited. */
  answered?: IntentionAnswerRecord;
  /** Told of every change. */
  onChangedValue?: (entry: IntentionAnswerEntry) => void;
  /** Shows a button that saves this question alone. */
  allowSubmit?: boolean;
  /** The member whose wishes are saved */
  patientId?: number;
  successCallback?: () => void;
}

/** The answer to one question about the care in old age, while it is edited. */
export function useIntentionAnswer({
  question,
  answered,
  onChangedValue,
  allowSubmit = false,
  patientId,
  successCallback,
}: IntentionQuestionProps) {
  const { token } = useAuth().state;
  const [entry, setEntry] = useState(() => toEntry(question, answered));
  const [kept, setKept] = useState(entry);
  const [taken, setTaken] = useState(answered);
  // Saving one question loads the answers to all: what is being edited elsewhere stays.
  if (taken?.created_at !== answered?.created_at) {
    const latest = toEntry(question, answered);
    setTaken(answered);
    setEntry(latest);
    setKept(latest);
  }
  const [isSaving, run] = useBusy();
  const bodyOf = (held: IntentionAnswerEntry) => toQuestionAnswer(question, held);
  useUnsavedQuestion(allowSubmit && JSON.stringify(bodyOf(entry)) !== JSON.stringify(bodyOf(kept)), isSaving);

  const change = (part: Partial<IntentionAnswerEntry>) => {
    const changed = { ...entry, ...part };
    setEntry(changed);
    onChangedValue?.(changed);
  };
  const save = () =>
    run(async () => {
      if (!patientId) return;
      const body = { patient_id: patientId, question_answers: [bodyOf(entry)] };
      const { onlineMedicalIntention } = tavroRailsApi;
      accepted(await onlineMedicalIntention.postIntentionQuestionHistory(token, body));
      setKept(entry);
      successCallback?.();
    });
  return {
    entry,
    change,
    /** For the `IntentionFrame` around it. */
    frame: {
      title: question.title,
      savedAt: answered?.created_at,
      saving: allowSubmit ? { canSave: canSave(question, entry, answered), isSaving, save } : undefined,
    },
  };
}

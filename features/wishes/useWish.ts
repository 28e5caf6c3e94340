import { useState } from 'react';
import type { IntentionAnswerRecord, IntentionQuestion } from '@/api/rails/onlineMedical';
import { useBusy } from '@/app/useBusy';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import {
  canSave,
  toEntry,
  toQuestionAnswer,
  type ChangedWish,
  type IntentionAnswerEntry,
} from './intentionRules';
import { useSaveWishes } from './useSaveWishes';

export interface IntentionQuestionProps {
  question: IntentionQuestion;
  /** The latest saved answer */
  answered?: IntentionAnswerRecord;
  /** Told of every change. */
  onChangedValue?: (wish: ChangedWish) => void;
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
  const [entry, setEntry] = useState(() => toEntry(question, answered));
  const [kept, setKept] = useState<IntentionAnswerEntry | undefined>(entry);
  const [taken, setTaken] = useState(answered);
  const isEntered = (held: IntentionAnswerEntry) =>
    JSON.stringify(toQuestionAnswer(question, held)) === JSON.stringify(toQuestionAnswer(question, entry));
  const isEdited = !kept || !isEntered(kept);
  // The answers are loaded anew after each save, and others change them, too: what is being edited stays.
  if (taken?.created_at !== answered?.created_at) {
    const latest = toEntry(question, answered);
    setTaken(answered);
    // A save whose answer got lost shows here.
    if (!isEdited || isEntered(latest)) {
      setEntry(latest);
      setKept(latest);
    }
  }
  const [isSaving, run] = useBusy();
  useUnsavedQuestion(allowSubmit && isEdited, isSaving);
  const saveWishes = useSaveWishes();

  const change = (part: Partial<IntentionAnswerEntry>) => {
    const changed = { ...entry, ...part };
    setEntry(changed);
    onChangedValue?.({ question, entry: changed });
  };
  const save = () =>
    run(async () => {
      if (!patientId) return;
      // Without an answer nobody knows what stands there: the former wish is one to be saved, too.
      setKept(undefined);
      await saveWishes(patientId, [{ question, entry }]);
      // What was changed meanwhile is still to be saved.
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
      saving: allowSubmit ? { canSave: canSave(question, entry, kept), isSaving, save } : undefined,
    },
  };
}

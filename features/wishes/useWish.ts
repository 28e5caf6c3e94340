import { useState } from 'react';
import type { IntentionAnswerRecord, IntentionQuestion } from '@/api/rails/onlineMedical';
import { wasAnswered } from '@/app/reply';
import { useBusy } from '@/app/useBusy';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { canSave, isChangedWish, toEntry, type IntentionAnswerEntry } from '@/ui/intentions/intentionRules';
import { useSaveWishes } from '@/ui/intentions/useSaveWishes';

export interface WishProps {
  question: IntentionQuestion;
  /** The latest saved answer */
  answered?: IntentionAnswerRecord;
  /** The member whose wish it is */
  patientId?: number;
  onSaved: () => void;
}

/** The answer to one question about the care in old age, which is saved by itself. */
export function useWish({ question, answered, patientId, onSaved }: WishProps) {
  const [entry, setEntry] = useState(() => toEntry(question, answered));
  const [kept, setKept] = useState<IntentionAnswerEntry | undefined>(entry);
  const [taken, setTaken] = useState(answered);
  const isEdited = isChangedWish({ question, entry }, kept);
  // The answers are loaded anew after each save, and others change them, too: what is being edited stays.
  if (taken?.created_at !== answered?.created_at) {
    const latest = toEntry(question, answered);
    setTaken(answered);
    setKept(latest);
    if (!isEdited) setEntry(latest);
  }
  const [isSaving, run] = useBusy();
  useUnsavedQuestion(isEdited, isSaving);
  const saveWishes = useSaveWishes();

  const save = () =>
    run(async () => {
      if (!patientId) return;
      // Without an answer nobody knows what stands there: the former wish is one to be saved, too.
      setKept(undefined);
      try {
        await saveWishes(patientId, [{ question, entry }]);
      } catch (error) {
        if (wasAnswered(error)) setKept((latest) => latest ?? kept);
        throw error;
      }
      // What was changed meanwhile is still to be saved.
      setKept(entry);
      onSaved();
    });
  return {
    entry,
    onChange: setEntry,
    savedAt: answered?.created_at,
    saving: { canSave: canSave(question, entry, kept), isSaving, save },
  };
}

import { useState } from 'react';
import type { DiseaseQuestion } from '@/api/rails/diseases';
import type { AnswerChoice } from '../questions';
import { AnswerCard, lookOf } from './AnswerCard';

interface Props {
  /** The pictures, each with its parts. */
  choices: NonNullable<DiseaseQuestion['sub_question']>;
  title: string;
  questionId: number;
  /** The parts of the earlier answer; an empty list is an answer too. */
  defaultChoices?: readonly AnswerChoice[];
  disabled?: boolean;
  onSubmit: (choices: AnswerChoice[], title: string, questionId: number) => void;
}

/** Parts marked on pictures of the body. */
export function BodyMarkAnswer({ title, questionId, defaultChoices, disabled = false, onSubmit }: Props) {
  const [parts, setParts] = useState<readonly AnswerChoice[]>(defaultChoices ?? []);
  return (
    <AnswerCard
      firstLook={lookOf(defaultChoices && [defaultChoices])}
      canAnswer={parts.length > 0}
      disabled={disabled}
      onAnswer={() => onSubmit([...parts], title, questionId)}
      onSkip={() => {
        setParts([]);
        onSubmit([], title, questionId);
      }}
      pencil="below"
      summary={null}
    >
      {null}
    </AnswerCard>
  );
}

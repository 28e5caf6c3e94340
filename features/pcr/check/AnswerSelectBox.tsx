import { useState } from 'react';
import { CheckCard, isAnswering, type CheckAnswerProps } from './CheckCard';
import { OptionRow } from './OptionRow';

/** One of several options */
export function AnswerSelectBox(props: CheckAnswerProps) {
  const { question } = props;
  const [held, setHeld] = useState(question.answer);
  const [chosen, setChosen] = useState<number>();
  // A question that comes up anew, after a change before it, has no answer any more.
  if (held !== question.answer) {
    setHeld(question.answer);
    setChosen(question.answer?.answer_id[0]);
  }
  return (
    <CheckCard
      {...props}
      canAnswer={chosen !== undefined}
      answer={{ answer_id: chosen === undefined ? [] : [chosen] }}
    >
      {question.options.map(({ id, answer_text }) => (
        <OptionRow
          key={id}
          single
          isActive={id === chosen}
          disabled={!isAnswering(question)}
          onPress={() => setChosen(id)}
        >
          {answer_text}
        </OptionRow>
      ))}
    </CheckCard>
  );
}

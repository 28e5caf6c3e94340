import type { AnswerOption } from '@/api/rails/diseases';
import { withPoint } from '@/app/helpers/typed';
import { AnswerCard } from '@/ui/answers/AnswerCard';
import { useChatAnswer, type ChatAnswerProps } from '@/ui/answers/useChatAnswer';
import { TextInputField } from '@/ui/TextInputField';
import { ThemedText } from '@/ui/ThemedText';

interface Props extends ChatAnswerProps {
  /** Handed back with the number, which is the answer's text. */
  choices: readonly AnswerOption[];
}

/** Up to three digits, and what follows a point */
function plainNumber(typed: string) {
  const text = withPoint(typed);
  return /^\d{1,3}(\.\d*)?$/.test(text) ? String(Number(text)) : '';
}

/** A number that the user types. */
export function NumericAnswer({ choices, ...chat }: Props) {
  const { freeText, change, submit, card } = useChatAnswer(chat);
  const number = plainNumber(freeText);
  return (
    <AnswerCard
      {...card}
      canAnswer={number !== ''}
      onAnswer={() => submit({ choices: [...choices], freeText: number })}
      summary={<ThemedText color="primary">{freeText}</ThemedText>}
    >
      <TextInputField
        keyboardType="numeric"
        maxLength={5}
        placeholder="現在の体重を記入してください。"
        value={freeText}
        onChangeText={(typed) => change({ freeText: typed })}
        marginBottom={0}
      />
    </AnswerCard>
  );
}

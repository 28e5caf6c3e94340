import { useState } from 'react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { CheckCard, isAnswering, type CheckAnswerProps } from './CheckCard';
import { TEXT_ANSWER } from './useQuestionPCR';

interface Props extends CheckAnswerProps {
  /** Told each change, before it is confirmed. */
  onChangeText?: (text: string) => void;
}

/** A text, which may be empty */
export function AnswerInput({ onChangeText, ...props }: Props) {
  const [text, setText] = useState('');
  return (
    <CheckCard {...props} answer={{ answer_id: [TEXT_ANSWER], additional_comment: text }}>
      <FreeCommentInput
        disableLabel
        placeholder={IMLocalized('txt_question_input')}
        value={text}
        onChangeText={(typed) => {
          setText(typed);
          onChangeText?.(typed);
        }}
        editable={isAnswering(props.question)}
      />
    </CheckCard>
  );
}

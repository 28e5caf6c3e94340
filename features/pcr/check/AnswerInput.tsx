import { useState } from 'react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { CheckCard, isAnswering, type CheckAnswerProps } from './CheckCard';
import { TEXT_ANSWER } from './useQuestionPCR';

/** A text, which may be empty */
export function AnswerInput(props: CheckAnswerProps) {
  const [text, setText] = useState('');
  return (
    <CheckCard
      {...props}
      isDraft={text !== ''}
      answer={{ answer_id: [TEXT_ANSWER], additional_comment: text }}
    >
      <FreeCommentInput
        disableLabel
        placeholder={IMLocalized('txt_question_input')}
        value={text}
        onChangeText={setText}
        editable={isAnswering(props.question)}
      />
    </CheckCard>
  );
}

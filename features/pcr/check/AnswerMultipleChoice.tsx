import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { CheckCard, isAnswering, type CheckAnswerProps } from './CheckCard';
import { OptionRow } from './OptionRow';
import { TEXT_ANSWER } from './useQuestionPCR';

/** Any of the options, a comment, or both; "none of these" excludes the rest. */
export function AnswerMultipleChoice(props: CheckAnswerProps) {
  const { options } = props.question;
  const [chosen, setChosen] = useState<readonly number[]>([]);
  const [comment, setComment] = useState('');
  const hasComment = comment.trim() !== '';
  const isNone = options.some(({ id, option_type }) => option_type === 'none' && chosen.includes(id));
  const isOpen = isAnswering(props.question);
  const canAnswer = chosen.length > 0 || hasComment;

  const toggle = ({ id, option_type }: (typeof options)[number]) => {
    if (chosen.includes(id)) return setChosen(chosen.filter((other) => other !== id));
    if (option_type !== 'none') return setChosen([...chosen, id]);
    setChosen([id]);
    setComment('');
  };
  return (
    <CheckCard
      {...props}
      canAnswer={canAnswer}
      isDraft={canAnswer}
      answer={{
        answer_id: chosen.length ? [...chosen] : [TEXT_ANSWER],
        ...((hasComment || isNone) && { additional_comment: comment }),
      }}
    >
      {options.map((option) => (
        <OptionRow
          key={option.id}
          isActive={chosen.includes(option.id)}
          disabled={!isOpen || (isNone && option.option_type !== 'none')}
          onPress={() => toggle(option)}
        >
          {option.answer_text}
        </OptionRow>
      ))}
      <FreeCommentInput
        disableLabel
        placeholder={IMLocalized('txt_question_free_comment')}
        value={comment}
        onChangeText={setComment}
        editable={isOpen && !isNone}
        style={styles.comment}
      />
    </CheckCard>
  );
}

const styles = StyleSheet.create({ comment: { marginTop: 16 } });

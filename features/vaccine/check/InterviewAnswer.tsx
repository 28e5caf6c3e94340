import { useState } from 'react';
import type { InterviewQuestion } from '@/api/rails/vaccine';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { AnswerCard } from '@/ui/answers/AnswerCard';
import { AnswerChoiceRow } from '@/ui/answers/AnswerChoiceRow';
import { AnsweredTexts } from '@/ui/answers/AnsweredTexts';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { FormErrorText } from '@/ui/FormErrorText';
import { recorded, type Given, type Option } from './interview';
import { optionLabels } from './texts';

interface Props {
  question: InterviewQuestion;
  /** Takes several options; the one for others must be explained. */
  isMultiple: boolean;
  isOpen: boolean;
  isFixed: boolean;
  onAnswer: (given: Given) => void;
  onReopen: () => void;
  /** Told at each tap on an option. */
  onChoose: () => void;
}

/** The answer card of one question. It begins with what was answered earlier. */
export function InterviewAnswer(props: Props) {
  const { question, isMultiple, isOpen, isFixed, onAnswer, onReopen, onChoose } = props;
  const { other } = useScreenTexts(optionLabels);
  const [{ options, comment }, setGiven] = useState(() => recorded(question));
  const [isRefused, setRefused] = useState(false);
  const isOther = ({ answer_text }: Option) => isMultiple && answer_text === other;
  const asksComment = options.some(isOther);

  const choose = (option: Option) => {
    const rest = options.filter(({ answer_id }) => answer_id !== option.answer_id);
    const isChosen = isMultiple && rest.length < options.length;
    setGiven({
      options: !isMultiple ? [option] : isChosen ? rest : [...options, option],
      comment: isOther(option) ? '' : comment,
    });
    onChoose();
  };
  const answer = () => {
    const isUnexplained = asksComment && !comment.trim();
    setRefused(isUnexplained);
    if (!isUnexplained) onAnswer({ options, comment });
  };

  return (
    <AnswerCard
      look={isOpen ? 'open' : 'answered'}
      canAnswer={options.length > 0}
      onAnswer={answer}
      onReopen={onReopen}
      isFixed={isFixed}
      summary={
        <AnsweredTexts
          titles={options.map(({ answer_text }) => answer_text)}
          comment={comment}
          color="white"
        />
      }
    >
      {question.answers.map((option) => (
        <AnswerChoiceRow
          key={option.answer_id}
          hasCheckbox={isMultiple}
          isActive={options.some(({ answer_id }) => answer_id === option.answer_id)}
          onPress={() => choose(option)}
        >
          {option.answer_text}
        </AnswerChoiceRow>
      ))}
      {asksComment && (
        <FreeCommentInput
          disableLabel
          placeholder={IMLocalized('txt_question_other_comment')}
          value={comment}
          onChangeText={(text) => setGiven({ options, comment: text })}
          style={{ marginBottom: 16 }}
        />
      )}
      {isRefused && <FormErrorText>{IMLocalized('txt_vaccine_err_enter_comment')}</FormErrorText>}
    </AnswerCard>
  );
}

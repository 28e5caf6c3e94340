import { useState } from 'react';
import type { InterviewQuestion } from '@/api/rails/vaccine';
import type { AnswerChoice } from '@/app/stores/consultation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { AnswerCard } from '@/ui/answers/AnswerCard';
import { AnswerChoiceRow } from '@/ui/answers/AnswerChoiceRow';
import { AnsweredTexts } from '@/ui/answers/AnsweredTexts';
import { choose } from '@/ui/answers/ChatListAnswers';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { useChatAnswer, type ChatAnswerProps } from '@/ui/answers/useChatAnswer';
import { FormErrorText } from '@/ui/FormErrorText';
import { recorded, toChoice } from './interview';
import { optionLabels } from './texts';

interface Props extends ChatAnswerProps {
  question: InterviewQuestion;
  /** Takes several options; the one for others must be explained. */
  isMultiple: boolean;
  /** Told at each tap on an option. */
  onChoose: () => void;
}

/** The answer card of one question. It begins with what was answered earlier. */
export function InterviewAnswer({ question, isMultiple, onChoose, ...chat }: Props) {
  const { other } = useScreenTexts(optionLabels);
  const { choices, freeText, change, card } = useChatAnswer(chat, recorded(question));
  const [isRefused, setRefused] = useState(false);
  const isOther = ({ title }: AnswerChoice) => isMultiple && title === other;
  const asksComment = choices.some(isOther);

  const answer = () => {
    const isUnexplained = asksComment && !freeText.trim();
    setRefused(isUnexplained);
    if (!isUnexplained) card.onAnswer();
  };

  return (
    <AnswerCard
      {...card}
      canAnswer={choices.length > 0}
      onAnswer={answer}
      summary={<AnsweredTexts titles={choices.map(({ title }) => title)} comment={freeText} color="white" />}
    >
      {question.answers.map(toChoice).map((option) => (
        <AnswerChoiceRow
          key={option.id}
          hasCheckbox={isMultiple}
          isActive={choices.some(({ id }) => id === option.id)}
          onPress={() => {
            change({
              choices: choose(choices, option, { single: !isMultiple }),
              freeText: isOther(option) ? '' : freeText,
            });
            onChoose();
          }}
        >
          {option.title}
        </AnswerChoiceRow>
      ))}
      {asksComment && (
        <FreeCommentInput
          disableLabel
          placeholder={IMLocalized('txt_question_other_comment')}
          value={freeText}
          onChangeText={(text) => change({ freeText: text })}
          style={{ marginBottom: 16 }}
        />
      )}
      {isRefused && <FormErrorText>{IMLocalized('txt_vaccine_err_enter_comment')}</FormErrorText>}
    </AnswerCard>
  );
}

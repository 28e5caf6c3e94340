import { useState } from 'react';
import type { AnswerOption } from '@/api/rails/diseases';
import type { AnswerChoice } from '@/app/stores/consultation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ThemedText } from '@/ui/ThemedText';
import { AnswerCard, lookOf } from './AnswerCard';
import { AnsweredComment } from './AnsweredComment';
import { ChoiceOptionList } from './ChoiceOptionList';
import { FreeCommentInput } from './FreeCommentInput';
import { commentTexts } from './texts';

interface Props {
  choices: readonly AnswerOption[];
  /** One sub-answer only. */
  single?: boolean;
  title: string;
  questionId: number;
  /** Shows the comment box. */
  freeText?: boolean;
  /** The choices of the earlier answer; an empty list is an answer too. */
  defaultChoices?: readonly AnswerChoice[];
  defaultFreeText?: string;
  disabled?: boolean;
  isBodyTemperature?: boolean;
  isEditButtonDisable?: boolean;
  scrollToBottomOnSingleClick?: () => void;
  onSubmit: (choices: AnswerChoice[], comment: string, title: string, questionId: number) => void;
}

/** Questions of the temperature check, and the options that ask for an explanation there. */
const TEMPERATURE = {
  poorCondition: 6,
  explained: [6, 9],
  optional: 4,
  poorOption: 161,
  unwellOptions: [161, 178],
};

/** Options with sub-answers; one option is chosen. */
export function NestedChoiceAnswer({
  choices,
  single = false,
  title,
  questionId,
  freeText = false,
  defaultChoices,
  defaultFreeText = '',
  disabled = false,
  isBodyTemperature = false,
  isEditButtonDisable = false,
  scrollToBottomOnSingleClick,
  onSubmit,
}: Props) {
  const texts = useScreenTexts(commentTexts);
  const [selection, setSelection] = useState<readonly AnswerChoice[]>(defaultChoices ?? []);
  const [comment, setComment] = useState(defaultFreeText);
  const [first] = selection;

  const canAnswer = () => {
    if (isBodyTemperature && first && TEMPERATURE.explained.includes(questionId)) {
      return comment !== '' || !TEMPERATURE.unwellOptions.includes(first.id);
    }
    if (isBodyTemperature && questionId !== TEMPERATURE.optional) return !!first;
    return !!first || comment !== '';
  };
  const skip = () => {
    setSelection([]);
    setComment('');
    onSubmit([], '', title, questionId);
  };
  const asksForPoorCondition = isBodyTemperature && questionId === TEMPERATURE.poorCondition;
  return (
    <AnswerCard
      firstLook={lookOf(defaultChoices && [defaultChoices, defaultFreeText])}
      canAnswer={canAnswer()}
      disabled={disabled}
      onAnswer={() => onSubmit([...selection], comment, title, questionId)}
      onSkip={isBodyTemperature ? undefined : skip}
      pencil={isEditButtonDisable ? 'none' : 'beside'}
      summary={
        <>
          {first && (
            <ThemedText weight="bold" color="white" size="m2">
              {first.title}
              {!!first.sub_answers?.length && `：${first.sub_answers.map((child) => child.title).join(' ,')}`}
            </ThemedText>
          )}
          <AnsweredComment hasRule={!!first}>{comment}</AnsweredComment>
        </>
      }
    >
      <ChoiceOptionList
        choices={choices}
        single={single}
        defaultChoices={selection}
        onChange={(chosen) => {
          scrollToBottomOnSingleClick?.();
          setSelection(chosen);
        }}
      />
      {freeText && (
        <FreeCommentInput
          disableLabel
          placeholder={asksForPoorCondition ? texts.poorConditionFreeComment : texts.freeCommentLabel}
          isCommentCompulsary={asksForPoorCondition && first?.id === TEMPERATURE.poorOption}
          defaultValue={comment}
          onChangeText={setComment}
        />
      )}
    </AnswerCard>
  );
}

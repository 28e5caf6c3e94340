import { useState } from 'react';
import type { AnswerOption } from '@/api/rails/diseases';
import type { AnswerChoice } from '@/app/stores/consultation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ThemedText } from '@/ui/ThemedText';
import { AnswerCard, lookOf } from './AnswerCard';
import { AnswerChoiceRow } from './AnswerChoiceRow';
import { AnsweredComment } from './AnsweredComment';
import { FreeCommentInput } from './FreeCommentInput';
import { commentTexts } from './texts';

interface Props {
  choices: readonly AnswerOption[];
  /** One option only. */
  single?: boolean;
  title: string;
  questionId: number;
  que_position?: number;
  group_id?: number;
  group_position?: number;
  /** Shows the comment box. */
  freeText?: boolean;
  /** The choices of the earlier answer; an empty list is an answer too. */
  defaultChoices?: readonly AnswerChoice[];
  defaultFreeText?: string;
  disabled?: boolean;
  isBodyTemperature?: boolean;
  isStressCheck?: boolean;
  isEditButtonDisable?: boolean;
  scrollToBottomOnSingleClick?: () => void;
  onSubmit: (
    choices: AnswerChoice[],
    comment: string,
    title: string,
    questionId: number,
    que_position: number,
    group_id: number,
    group_position: number,
  ) => void;
}

/** The temperature check's "nothing of these", which excludes every other option. */
const NONE_OPTION = 166;

/** Chosen options after a tap on one. */
export function choose(
  selection: readonly AnswerChoice[],
  option: AnswerOption,
  { single = false, isBodyTemperature = false } = {},
): AnswerChoice[] {
  if (single) return [option];
  const rest = selection.filter(({ id }) => id !== option.id);
  const isChosen = rest.length < selection.length;
  if (isBodyTemperature) {
    if (option.id === NONE_OPTION && option.position === NONE_OPTION) return isChosen ? [] : [option];
    if (selection[0]?.id === NONE_OPTION) return [...selection];
  }
  return isChosen ? rest : [...selection, option];
}

/** A flat list of options, of which one or several are chosen. */
export function ChoiceAnswer({
  choices,
  single = false,
  title,
  questionId,
  que_position = 0,
  group_id = 0,
  group_position = 0,
  freeText = false,
  defaultChoices,
  defaultFreeText = '',
  disabled = false,
  isBodyTemperature = false,
  isStressCheck = false,
  isEditButtonDisable = false,
  scrollToBottomOnSingleClick,
  onSubmit,
}: Props) {
  const texts = useScreenTexts(commentTexts);
  const [selection, setSelection] = useState<readonly AnswerChoice[]>(defaultChoices ?? []);
  const [comment, setComment] = useState(defaultFreeText);

  const skip = () => {
    setSelection([]);
    setComment('');
    onSubmit([], '', title, questionId, 0, 0, 0);
  };
  return (
    <AnswerCard
      firstLook={lookOf(defaultChoices && [defaultChoices, defaultFreeText])}
      canAnswer={selection.length > 0 || comment !== ''}
      disabled={disabled}
      onAnswer={() =>
        onSubmit([...selection], comment, title, questionId, que_position, group_id, group_position)
      }
      onSkip={isBodyTemperature || isStressCheck ? undefined : skip}
      pencil={isEditButtonDisable ? 'none' : 'beside'}
      summary={
        <>
          {selection.map((choice) => (
            <ThemedText key={choice.id} weight="bold" color="white" size="m1">
              {choice.title}
            </ThemedText>
          ))}
          <AnsweredComment size="m1" hasRule={selection.length > 0}>
            {comment}
          </AnsweredComment>
        </>
      }
    >
      {choices.map((option) => (
        <AnswerChoiceRow
          key={option.id}
          isActive={selection.some(({ id }) => id === option.id)}
          hasCheckbox={!single}
          onPress={() => {
            setSelection(choose(selection, option, { single, isBodyTemperature }));
            scrollToBottomOnSingleClick?.();
          }}
        >
          {option.title}
        </AnswerChoiceRow>
      ))}
      {freeText && (
        <FreeCommentInput
          disableLabel
          placeholder={texts.freeCommentLabel}
          defaultValue={comment}
          onChangeText={setComment}
        />
      )}
    </AnswerCard>
  );
}

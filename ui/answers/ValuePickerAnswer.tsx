import { useState } from 'react';
import type { AnswerOption } from '@/api/rails/diseases';
import type { AnswerChoice } from '@/app/stores/consultation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { SelectorField } from '@/ui/SelectorField';
import { WheelSheet } from '@/ui/WheelSheet';
import { AnswerCard, lookOf } from './AnswerCard';
import { AnsweredComment } from './AnsweredComment';
import { FreeCommentInput } from './FreeCommentInput';
import { commentTexts, valueTexts } from './texts';
import { wheelOf, type ValueItem } from './valueItems';

interface Props {
  choices: readonly AnswerOption[];
  title: string;
  questionId: number;
  /** Shows the comment box. */
  freeText?: boolean;
  /** The choices of the earlier answer; an empty list is an answer too. */
  defaultChoices?: readonly AnswerChoice[];
  defaultFreeText?: string;
  disabled?: boolean;
  isBodyTemperature?: boolean;
  onSubmit: (choices: AnswerChoice[], comment: string, title: string, questionId: number) => void;
}

/** A value from a wheel for each option. */
export function ValuePickerAnswer({
  choices,
  title,
  questionId,
  freeText = false,
  defaultChoices,
  defaultFreeText = '',
  disabled = false,
  isBodyTemperature = false,
  onSubmit,
}: Props) {
  const { freeCommentLabel } = useScreenTexts(commentTexts);
  const texts = useScreenTexts(valueTexts);
  /** In the order in which they were last made. */
  const [picks, setPicks] = useState<readonly AnswerChoice[]>(defaultChoices ?? []);
  const [comment, setComment] = useState(defaultFreeText);
  const [asked, setAsked] = useState<AnswerOption>();
  const wheel = asked && wheelOf(asked.title);

  const updateSelected = (option: AnswerOption, { label, id: tempId }: ValueItem) => {
    const pick = { ...option, title: label, tempId };
    setPicks([...picks.filter(({ id }) => id !== option.id), pick]);
    setAsked(undefined);
  };
  const valueOf = (option: AnswerOption) =>
    picks.filter(({ id }) => id === option.id).map((pick) => ({ label: pick.title, value: pick.title }));

  return (
    <>
      <AnswerCard
        firstLook={isBodyTemperature ? 'open' : lookOf(defaultChoices && [defaultChoices, defaultFreeText])}
        canAnswer={picks.length > 0 || comment !== ''}
        disabled={disabled}
        onAnswer={() => onSubmit([...picks], comment, title, questionId)}
        onSkip={
          isBodyTemperature
            ? undefined
            : () => {
                setPicks([]);
                setComment('');
                onSubmit([], '', title, questionId);
              }
        }
        skippedText={texts.skip}
        pencil="below"
        summary={
          <>
            {choices
              .filter((option) => valueOf(option).length > 0)
              .map((option) => (
                <SelectorField
                  key={option.id}
                  labelInline
                  label={option.title}
                  value={valueOf(option)}
                  mode="picker"
                  disabled
                />
              ))}
            <AnsweredComment hasRule={picks.length > 0}>{comment}</AnsweredComment>
          </>
        }
      >
        {choices.map((option) => (
          <SelectorField
            key={option.id}
            labelInline
            label={option.title}
            placeholder={`-${option.unit ?? ''}`}
            value={valueOf(option)}
            mode="picker"
            screenName="parameterAnswer"
            onPress={() => setAsked(option)}
          />
        ))}
        {freeText && !isBodyTemperature && (
          <FreeCommentInput
            disableLabel
            placeholder={freeCommentLabel}
            defaultValue={comment}
            onChangeText={setComment}
          />
        )}
      </AnswerCard>
      {wheel && (
        <WheelSheet
          title={texts.title.replace('{option}', asked.title)}
          items={wheel.items}
          defaultValue={wheel.defaultValue}
          onAnswer={(item) => updateSelected(asked, item)}
          onCancel={() => setAsked(undefined)}
        />
      )}
    </>
  );
}

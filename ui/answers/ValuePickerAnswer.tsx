import { useState } from 'react';
import type { AnswerOption } from '@/api/rails/diseases';
import type { AnswerChoice } from '@/app/stores/consultation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { SelectorField } from '@/ui/SelectorField';
import { WheelSheet } from '@/ui/WheelSheet';
import { AnswerCard } from './AnswerCard';
import { AnsweredComment } from './AnsweredComment';
import { FreeCommentInput } from './FreeCommentInput';
import { commentTexts, valueTexts } from './texts';
import { useChatAnswer, type ChatAnswerProps } from './useChatAnswer';
import { wheelOf, type ValueItem } from './valueItems';

interface Props extends ChatAnswerProps {
  choices: readonly AnswerOption[];
  /** Shows the comment box. */
  freeText?: boolean;
  /** Stand there before the first answer. */
  preset?: AnswerChoice[];
}

/** A value from a wheel for each option. */
export function ValuePickerAnswer({ choices, freeText = false, preset = [], ...chat }: Props) {
  const { freeCommentLabel } = useScreenTexts(commentTexts);
  const texts = useScreenTexts(valueTexts);
  // The picks stand in the order in which they were last made.
  const { choices: picks, freeText: comment, change, card } = useChatAnswer(chat, { choices: preset });
  const [asked, setAsked] = useState<AnswerOption>();
  const wheel = asked && wheelOf(asked.title);

  const updateSelected = (option: AnswerOption, { label, id: tempId }: ValueItem) => {
    const pick = { ...option, title: label, tempId };
    change({ choices: [...picks.filter(({ id }) => id !== option.id), pick] });
    setAsked(undefined);
  };
  const valueOf = (option: AnswerOption) =>
    picks.filter(({ id }) => id === option.id).map((pick) => ({ label: pick.title, value: pick.title }));

  return (
    <>
      <AnswerCard
        {...card}
        canAnswer={picks.length > 0 || comment !== ''}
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
        {freeText && (
          <FreeCommentInput
            disableLabel
            placeholder={freeCommentLabel}
            defaultValue={comment}
            onChangeText={(text) => change({ freeText: text })}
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

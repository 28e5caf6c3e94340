import { useState } from 'react';
import type { AnswerOption } from '@/api/rails/diseases';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { AnswerCard } from '@/ui/answers/AnswerCard';
import { measureTexts } from '@/ui/answers/texts';
import { useChatAnswer, type ChatAnswerProps } from '@/ui/answers/useChatAnswer';
import { wheelOf } from '@/ui/answers/valueItems';
import { SelectorField } from '@/ui/SelectorField';
import { WheelSheet } from '@/ui/WheelSheet';

interface Props extends ChatAnswerProps {
  /** Handed back with the temperature, which is the answer's text. */
  choices: readonly AnswerOption[];
}

const label = '体温';
const unit = '°C';
const wheel = wheelOf(label)!;

/** A body temperature, from a wheel. */
export function NumericRangeAnswer({ choices, ...chat }: Props) {
  const { titleTemperature } = useScreenTexts(measureTexts);
  const { freeText, change, submit, card } = useChatAnswer(chat);
  const [isOpen, setOpen] = useState(false);
  // The server keeps a number: 36.0 comes back as 36.
  const shown = freeText && Number(freeText).toFixed(1) + unit;
  const value = shown ? [{ label: shown, value: shown }] : [];
  return (
    <>
      <AnswerCard
        {...card}
        canAnswer={freeText !== ''}
        onAnswer={() => submit({ choices: [...choices], freeText })}
        summary={
          <SelectorField
            labelInline
            label={label}
            value={value}
            mode="picker"
            disabled
            hideArrow
            style={{ opacity: 1 }}
          />
        }
      >
        <SelectorField
          labelInline
          label={label}
          placeholder={unit}
          value={value}
          mode="picker"
          onPress={() => setOpen(true)}
        />
      </AnswerCard>
      {isOpen && (
        <WheelSheet
          title={titleTemperature}
          items={wheel.items}
          defaultValue={wheel.items.find((item) => item.value === shown) ?? wheel.defaultValue}
          onAnswer={(item) => {
            setOpen(false);
            change({ freeText: item.value.replace(unit, '') });
          }}
          onCancel={() => setOpen(false)}
        />
      )}
    </>
  );
}

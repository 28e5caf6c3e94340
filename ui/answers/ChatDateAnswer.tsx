import dayjs from 'dayjs';
import { useState } from 'react';
import type { AnswerOption } from '@/api/rails/diseases';
import type { SelectorItem } from '@/app/selectorItem';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { WheelSheet } from '@/ui/WheelSheet';
import { AnswerCard } from './AnswerCard';
import { DateCells, type DateParts, type DatePlace } from './DateCells';
import { dateWheelTitles } from './texts';
import { useChatAnswer, type ChatAnswerProps } from './useChatAnswer';

interface Props extends ChatAnswerProps {
  /** Handed back with the date, which is the answer's text. */
  choices: readonly AnswerOption[];
}

const YEARS_BACK = 20;

export function partsOf(text = ''): DateParts {
  const parts = (text || dayjs().format('YYYY-MM-DD')).split('-');
  return parts.length === 3 ? (parts as unknown as DateParts) : ['2023', '12', '1'];
}

const daysIn = (year: string, month: string) => new Date(Number(year), Number(month), 0).getDate();

/** The date after a wheel was turned: a day that the month lacks becomes its last one. */
export function withPart(parts: DateParts, place: DatePlace, value: string): DateParts {
  const turned: [string, string, string] = [...parts];
  turned[place] = value;
  const [year, month, day] = turned;
  const last = daysIn(year, month);
  return [year, month, Number(day) > last ? String(last) : day];
}

/** The entries for a part, and the one at which its wheel opens. */
export function dateWheel([year, month, day]: DateParts, place: DatePlace) {
  const thisYear = dayjs().year();
  const ranges: Record<DatePlace, [first: number, last: number]> = [
    [thisYear - YEARS_BACK, thisYear],
    [1, 12],
    [1, daysIn(year, month)],
  ];
  const [first, last] = ranges[place];
  const itemAt = (index: number): SelectorItem => {
    const text = String(first + index);
    return { label: text, value: text };
  };
  const items = Array.from({ length: last - first + 1 }, (_, index) => itemAt(index));
  const held = Number([year, month, day][place]);
  const defaultValue =
    items.find(({ value }) => Number(value) === held) ?? itemAt(Math.round(items.length / 2));
  return { items, defaultValue };
}

/** A day, from a wheel each for year, month and day. */
export function ChatDateAnswer({ choices, ...chat }: Props) {
  const titles = useScreenTexts(dateWheelTitles);
  const { freeText, change, submit, card } = useChatAnswer(chat);
  const [asked, setAsked] = useState<DatePlace>();
  const parts = partsOf(freeText);
  return (
    <>
      <AnswerCard
        {...card}
        canAnswer
        onAnswer={() => submit({ choices: [...choices], freeText: parts.join('-') })}
        summary={<DateCells parts={parts} />}
      >
        <DateCells parts={parts} onPress={setAsked} />
      </AnswerCard>
      {asked !== undefined && (
        <WheelSheet
          title={titles[asked]}
          {...dateWheel(parts, asked)}
          isShowFuri={chat.isShowFuri}
          onAnswer={({ value }) => {
            change({ freeText: withPart(parts, asked, value).join('-') });
            setAsked(undefined);
          }}
          onCancel={() => setAsked(undefined)}
        />
      )}
    </>
  );
}

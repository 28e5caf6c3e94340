import dayjs from 'dayjs';
import { useState } from 'react';
import { formatISODate } from '@/app/helpers/dates';
import { answerOpener, type ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { DatePicker } from '@/platform/DatePicker';
import { device } from '@/platform/device';
import { PickerCard } from './PickerCard';
import { pickerTexts } from './pickerTexts';
import { usePickerAnswer } from './usePickerAnswer';

/**
 * Not midnight: the phones' JavaScript, unlike their pickers, doesn't know that Japan's clocks were an hour ahead in the
 * summers of 1948 to 1951, and would answer the day before.
 */
const noon = (day: Date | string) => dayjs(day).hour(12).toDate();

/** Answers a day as "YYYY-MM-DD". Only iOS shows the picker in a card; elsewhere it is a dialog of its own. */
export function DatePickerModal({ route: { params } }: ScreenProps<'DatePickerModal'>) {
  const texts = useScreenTexts(pickerTexts, 'en');
  const [date, setDate] = useState(() => noon(params.defaultValue || '1990-01-01'));
  const answer = usePickerAnswer(params);
  const choose = (picked: Date) => answer(formatISODate(picked));
  const picker = {
    mode: 'date',
    value: date,
    maximumDate: params.maximumDate ? noon(params.maximumDate) : undefined,
    locale: texts.locale,
  } as const;

  if (device.os !== 'ios') {
    return <DatePicker {...picker} onChange={choose} onDismiss={() => answerOpener(params.backTo)} />;
  }
  return (
    <PickerCard title={params.title} texts={texts} onChoose={() => choose(date)}>
      <DatePicker {...picker} onChange={setDate} />
    </PickerCard>
  );
}

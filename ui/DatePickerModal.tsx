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

/** Answers a day as "YYYY-MM-DD". Only iOS shows the picker in a card; elsewhere it is a dialog of its own. */
export function DatePickerModal({ route: { params } }: ScreenProps<'DatePickerModal'>) {
  const texts = useScreenTexts(pickerTexts, 'en');
  // At noon: the phones' JavaScript knows no summer time before 1970. To it, midnight in Japan's of 1949 is the day before.
  const [date, setDate] = useState(() =>
    dayjs(params.defaultValue || '1990-01-01')
      .hour(12)
      .toDate(),
  );
  const answer = usePickerAnswer(params);
  const choose = (picked: Date) => answer(formatISODate(picked));
  const picker = {
    mode: 'date',
    value: date,
    maximumDate: params.maximumDate ? dayjs(params.maximumDate).toDate() : undefined,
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

import dayjs from 'dayjs';
import { useState } from 'react';
import { formatISODateTimeUTC } from '@/app/helpers/dates';
import { answerOpener, type ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { DatePicker } from '@/platform/DatePicker';
import { device } from '@/platform/device';
import { PickerCard } from './PickerCard';
import { pickerTexts } from './pickerTexts';

const bound = (limit?: Date | string) => (limit ? dayjs(limit).startOf('second').toDate() : undefined);

/** Asks for a day, then for its time, and answers the instant in UTC. */
export function DateTimePickerModal({ route: { params } }: ScreenProps<'DateTimePickerModal'>) {
  const { title, paramKey, backTo } = params;
  const texts = useScreenTexts(pickerTexts, 'en');
  const [stage, setStage] = useState<'date' | 'time'>('date');
  const [value, setValue] = useState(() => dayjs(params.defaultValue || undefined).toDate());
  const maximumDate = bound(params.maximumDate);
  const earliest = bound(params.minimumDate);
  // Records of others may leave no day between the two: a phone's picker would end the app.
  const minimumDate = maximumDate && earliest && earliest > maximumDate ? undefined : earliest;
  const picker = { mode: stage, value, minimumDate, maximumDate, locale: texts.locale };

  function choose(picked: Date) {
    setValue(picked);
    if (stage === 'date') return setStage('time');
    // A clock knows no bounds: on the first and the last day it offers times beyond them.
    let answer = picked;
    if (maximumDate && answer > maximumDate) answer = maximumDate;
    if (minimumDate && answer < minimumDate) answer = minimumDate;
    answerOpener(backTo, { [paramKey]: formatISODateTimeUTC(answer) });
  }

  if (device.os !== 'ios') {
    return (
      <DatePicker
        {...picker}
        onChange={(picked) => choose(stage === 'date' ? withTime(picked, value) : withTime(value, picked))}
        onDismiss={() => answerOpener(backTo)}
      />
    );
  }
  return (
    <PickerCard title={title} texts={texts} onChoose={() => choose(value)}>
      <DatePicker {...picker} onChange={setValue} />
    </PickerCard>
  );
}

const withTime = (day: Date, time: Date) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate(), time.getHours(), time.getMinutes());

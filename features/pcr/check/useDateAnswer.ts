import { useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { openRoute } from '@/app/navigation';
import { paramOf, startingDate, type PickedDates } from './dateAnswers';
import type { ShownQuestion } from './useQuestionPCR';

/** The date of a question and its picker, which answers into the parameters of the screen. */
export function useDateAnswer(question: ShownQuestion, picked: PickedDates) {
  const { key } = useRoute();
  const [start] = useState(() => startingDate(question.question_number, picked));
  const paramKey = paramOf(question);
  const select_date = picked[paramKey] ?? start;

  const openPicker = () => {
    const asked = { title: '', defaultValue: dayjs(select_date).format('YYYY-MM-DD'), paramKey, backTo: key };
    if (question.option_type === 'select_month_year') openRoute('DateYMPickerModal', asked);
    else openRoute('DatePickerModal', { ...asked, maximumDate: new Date().toISOString() });
  };
  return { select_date, openPicker };
}

import dayjs from 'dayjs';
import { useState } from 'react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { ValueSelectorModal } from '@/ui/ValueSelectorModal';
import { CheckCard, isAnswering, type CheckAnswerProps } from './CheckCard';
import { DATE_ANSWER, type PickedDates } from './dateAnswers';
import { PickerField } from './PickerField';
import { useDateAnswer } from './useDateAnswer';

const items = [1, 2, 3, 4, 5, 6].map((id) => ({ id, label: String(id), value: String(id) }));
const content = { items, defaultValue: items[0] };

/** A period: its first day and how many days it lasted */
export function AnswerSelectDateNumberDay({ picked, ...props }: CheckAnswerProps & { picked: PickedDates }) {
  const { question } = props;
  const { select_date, openPicker } = useDateAnswer(question, picked);
  const [number_of_day, setDays] = useState(1);
  const [isOpen, setOpen] = useState(false);
  const disabled = !isAnswering(question);
  return (
    <>
      <CheckCard {...props} answer={{ answer_id: [DATE_ANSWER], select_date, number_of_day }}>
        <PickerField
          label={question.question_text}
          value={dayjs(select_date).format('YYYY/MM/DD')}
          suffix={IMLocalized('txt_question_from')}
          disabled={disabled}
          onPress={openPicker}
        />
        <PickerField
          label={question.question_text}
          value={String(number_of_day)}
          suffix={IMLocalized('txt_question_days')}
          disabled={disabled}
          onPress={() => setOpen(true)}
        />
      </CheckCard>
      <ValueSelectorModal
        content={content}
        visible={isOpen}
        onSubmit={({ items: [{ id }] }) => {
          setDays(id);
          setOpen(false);
        }}
        onCancel={() => setOpen(false)}
      />
    </>
  );
}

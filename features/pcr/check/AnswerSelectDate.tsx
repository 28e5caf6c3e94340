import dayjs from 'dayjs';
import { IMLocalized } from '@/i18n/IMLocalized';
import { CheckCard, isAnswering, type CheckAnswerProps } from './CheckCard';
import { DATE_ANSWER, type PickedDates } from './dateAnswers';
import { PickerField } from './PickerField';
import { useDateAnswer } from './useDateAnswer';

interface Props extends CheckAnswerProps {
  picked: PickedDates;
  /** The date is the beginning of something. */
  showFromDate?: boolean;
}

/** A day, or a month */
export function AnswerSelectDate({ picked, showFromDate = false, ...props }: Props) {
  const { question } = props;
  const { select_date, openPicker } = useDateAnswer(question, picked);
  return (
    <CheckCard {...props} answer={{ answer_id: [DATE_ANSWER], select_date }}>
      <PickerField
        label={question.question_text}
        value={dayjs(select_date).format(
          question.option_type === 'select_month_year' ? 'YYYY年MM月' : 'YYYY/MM/DD',
        )}
        suffix={showFromDate ? IMLocalized('txt_question_from') : undefined}
        disabled={!isAnswering(question)}
        onPress={openPicker}
      />
    </CheckCard>
  );
}

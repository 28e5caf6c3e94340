import dayjs from 'dayjs';

/** The id that stands for a date. */
export const DATE_ANSWER = 117;

const PERIOD_QUESTION = 2;
const SINCE_QUESTION = 5;

/** The parameters of the check's route that take what the pickers answer. */
export interface PickedDates {
  dateQuestionTwo?: string;
  dateQuestionFive?: string;
  dateQuestionTen?: string;
  dateQuestionTwelve?: string;
}

/** The parameter of a question; the check has one for each of its dates. */
export function paramOf({ question_number, option_type }: { question_number: number; option_type: string }) {
  if (option_type === 'select_month_year') return 'dateQuestionTen';
  if (question_number === PERIOD_QUESTION) return 'dateQuestionTwo';
  return question_number === SINCE_QUESTION ? 'dateQuestionFive' : 'dateQuestionTwelve';
}

/** What a question begins with. The server knows each of these forms by its question. */
export function startingDate(question_number: number, { dateQuestionTwo }: PickedDates): string {
  if (question_number === SINCE_QUESTION && dateQuestionTwo) return dayjs(dateQuestionTwo).format();
  if (question_number !== SINCE_QUESTION && question_number !== PERIOD_QUESTION) return dayjs().format();
  return String(dayjs().subtract(7, 'day').toDate()).replace(/ \(.*\)$/, '');
}

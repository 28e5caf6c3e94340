import type { PreInterviewQuestion } from '@/api/rails/onlineMedical';
import { noAnswer } from '@/ui/answers/useChatAnswer';
import { bodyTempAnswer, storedAnswer } from './preInterview';

type Rows = PreInterviewQuestion['current_answers'];

const question = (option_type: string, current_answers?: Rows): PreInterviewQuestion => ({
  id: 7,
  question_text: '',
  option_type,
  is_required: true,
  question_number: 1,
  options: [
    { id: 71, option_text: '発熱' },
    { id: 72, option_text: 'せき' },
  ],
  current_answers,
});

test.each<[string, string, Rows, object]>([
  [
    'several options with a comment',
    'checkbox',
    [{ selected_option_id: 71 }, { selected_option_id: 72, free_text: '夜だけ' }],
    { option_ids: [71, 72], free_text: '夜だけ' },
  ],
  ['a comment alone', 'selection', [{ selected_option_id: null, free_text: 'なし' }], { free_text: 'なし' }],
  [
    'a number',
    'numeric',
    [{ selected_option_id: null, numeric_value: 65 }],
    { free_text: '', numeric_value: 65 },
  ],
  [
    'a day',
    'date',
    [{ selected_option_id: null, date_value: '2024-05-01' }],
    { free_text: '2024-05-01', date_value: '2024-05-01' },
  ],
  [
    'a day, kept as its first moment,',
    'date',
    [{ selected_option_id: null, date_value: '2024-04-30T15:00:00.000Z' }],
    { free_text: '2024-05-01', date_value: '2024-05-01' },
  ],
  [
    'a day in words',
    'date',
    [{ selected_option_id: null, date_value: '2024-05-01 (水)' }],
    { free_text: '2024-05-01 (水)', date_value: '2024-05-01 (水)' },
  ],
  [
    'an hour, kept in another time zone,',
    'timestamp',
    [{ selected_option_id: null, date_value: '2024-05-17T05:00:00.000Z' }],
    { free_text: '2024-05-17T14:00:00+09:00', date_value: '2024-05-17T14:00:00+09:00' },
  ],
])('%s comes back from the server and is sent again as it was', (_, type, rows, sent) => {
  const answer = storedAnswer(question(type, rows))!;
  expect(JSON.parse(JSON.stringify(bodyTempAnswer([answer])))).toEqual({
    pre_interview: [{ question_id: 7, question_number: 7, ...sent }],
  });
});

test('what was never answered or was skipped is not sent', () => {
  const rows = [{ selected_option_id: null, free_text: '' }];
  expect(storedAnswer(question('selection', rows))).toBeUndefined();
  expect(storedAnswer(question('numeric', []))).toBeUndefined();
  const skipped = { ...noAnswer, id: 7, questionOptionType: 'date' };
  expect(bodyTempAnswer([skipped])).toEqual({ pre_interview: [] });
});

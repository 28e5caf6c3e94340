import { feedbackBody } from './feedback';

const question = (id: number, q_type: number) => ({ id, q_type, title: '' });

test('each question is sent its own answer, and the rest of the latest other one', () => {
  const questions = [question(1, 0), question(2, 1), question(3, 0)];
  const body = feedbackBody(questions, { 1: 2.5, 2: '見やすい', 3: 4 });
  expect(
    body?.app_feed_back_answer.map(({ answer_rate, answer_text }) => [answer_rate, answer_text]),
  ).toEqual([
    [2.5, '見やすい'],
    [4, '見やすい'],
    [4, '見やすい'],
  ]);
  expect(feedbackBody(questions, { 2: '見やすい' })).toBeUndefined();
});

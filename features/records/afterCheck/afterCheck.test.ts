import { activityOf, itemsFor, storedAnswers } from './afterCheck';

test.each([
  ['行った', 'question_1_3'],
  ['行ってない', 'question_1_2'],
] as const)('after "%s" comes %s alone', (question_1_1, next) => {
  const keys = itemsFor({ question_1_1 }).map(({ key }) => key);
  expect(keys).toHaveLength(7);
  expect(keys[2]).toBe(next);
});

test('what was answered comes back with its question, colons and all', () => {
  const activity = activityOf(620, { question_1_1: '行った', question_1_3: '診断:皮膚炎' });
  expect(activity).toEqual({
    id: 620,
    consultation_id: 620,
    question_1_1: 'クリニックか病院へ行きましたか？:行った',
    question_1_3: '何という病名と言われましたか？:診断:皮膚炎',
  });
  expect(storedAnswers({ ...activity, question_2: '', question_3: '最後に:' })).toMatchObject([
    { answer: '行った' },
    { question: '何という病名と言われましたか？', answer: '診断:皮膚炎' },
    { question: '最後に', answer: '' },
  ]);
});

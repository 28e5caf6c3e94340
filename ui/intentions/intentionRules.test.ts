import type { IntentionQuestion } from '@/api/rails/onlineMedical';
import { canSave, lacksComment, toEntry, toQuestionAnswer } from './intentionRules';

const question = (question_type: string): IntentionQuestion => ({
  id: 2,
  title: '',
  display_order: 1,
  question_type,
  intention_answers: [
    { id: 21, title: '自宅' },
    { id: 22, title: 'その他', is_comment_allowed: true, is_comment_required: true },
  ],
});

test.each([
  ['select', 21, '', '', { lacks: false, saves: true }],
  ['select', 22, '', '', { lacks: true, saves: false }],
  ['select', 22, '妹の家', '', { lacks: false, saves: true }],
  ['checkbox', 21, '', '', { lacks: false, saves: true }],
  ['checkbox', 22, '', '', { lacks: true, saves: false }],
  ['checkbox', 22, '', '妹の家', { lacks: false, saves: true }],
])('%s %d with the comments "%s" and "%s": %j', (type, id, comment, ownComment, expected) => {
  const answered = {
    intention_question_id: 2,
    comment,
    created_at: '',
    intention_answers: [{ id, title: '', comment: ownComment }],
  };
  const entry = toEntry({ id: 2 }, answered);
  const found = { lacks: lacksComment(question(type), entry), saves: canSave(question(type), entry) };
  expect(found).toEqual(expected);
});

test('an emptied answer is saved where one stands or may stand, and there alone', () => {
  const answered = {
    intention_question_id: 2,
    created_at: '',
    intention_answers: [{ id: 21, title: '', comment: null }],
  };
  const emptied = toEntry({ id: 2 });
  expect(canSave(question('checkbox'), emptied, toEntry({ id: 2 }, answered))).toBe(true);
  expect(canSave(question('checkbox'), emptied)).toBe(true);
  expect(canSave(question('checkbox'), emptied, emptied)).toBe(false);
  expect(toQuestionAnswer(question('checkbox'), emptied)).toMatchObject({
    comment: '',
    intention_answers: [],
  });
});

test('only ticked options are saved', () => {
  const entry = {
    ...toEntry({ id: 2 }),
    intention_answers: [
      { id: 21, comment: '', isChecked: true },
      { id: 22, comment: '妹の家', isChecked: false },
    ],
  };
  expect(toQuestionAnswer(question('checkbox'), entry).intention_answers).toEqual([
    { intention_answer_id: 21, comment: '' },
  ]);
});

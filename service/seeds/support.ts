/**
 * Sample feedback questions and FAQ entries, worded in Japanese only; the second FAQ entry has no
 * `answer`.
 */
export const feedbackQuestions = [
  { id: 1, title: 'アプリの使いやすさはいかがですか？', q_type: 0 },
  { id: 2, title: 'ご意見・ご要望をお聞かせください。', q_type: 1 },
];

export const faqs = [
  {
    id: 1,
    question_type: 0,
    question: '医師からの回答はどこで確認できますか？',
    answer: '「カルテ」の「相談履歴」からご確認いただけます。回答が届くとお知らせします。',
  },
  { id: 2, question_type: 1, question: '解決しない場合は、お問い合わせください。' },
];

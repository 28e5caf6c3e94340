import { makeComment, makeDiagnosisType, makeTitleDiagnosis } from './doctorResponse';

const titles = (...names: string[]) => names.map((title) => ({ title }));

test.each([
  [titles('Comment'), '頭痛, 発熱', '', '頭痛、発熱'],
  [titles('かぜ', 'Comment'), '頭痛, 発熱', '', 'かぜ、頭痛, 発熱'],
  [titles('Comment', 'かぜ'), '', '', 'かぜ'],
  [[], '頭痛, 発熱', 'かぜ', '頭痛, 発熱'],
  [[], '', '異常なし', '異常なし'],
  [undefined, undefined, undefined, ''],
])('the suspected diseases %j with the comment "%s"', (diagnoses, diagnosis_comment, title, expected) => {
  const diagnosis = title === undefined ? undefined : { title };
  expect(makeTitleDiagnosis({ diagnoses, diagnosis_comment, diagnosis })).toBe(expected);
});

test('the comment joins what the doctor wrote, and leaves out what is missing', () => {
  const medicine = [
    { id: 1, name: 'X' },
    { id: 2, name: 'Y' },
  ];
  expect(
    makeComment({
      start_greeting: 'こんにちは。',
      diagnoses: titles('かぜ'),
      medical_instruction: { title: '安静に。' },
      medical_instruction_comment: '水分も。',
      comment: '**内科**へ。',
      medicine,
      medicine_comment: 'A B,C 1,2錠 2. 5mL',
      end_greeting: 'https://tavro.example まで。',
    }).split('\n'),
  ).toEqual([
    'こんにちは。',
    '症状から一般的にはかぜの疑いがあります。安静に。水分も。',
    '**内科**へ。',
    '私が推奨するドラッグストアで購入できるお薬はX、Yです。ABC 1,2錠2. 5mL',
    'tavro.example まで。',
  ]);
  expect(makeComment({ comment: '様子を見てください。' })).toBe('\n\n様子を見てください。\n');
  expect(makeDiagnosisType({ diagnosis_type: '内科 小児科' })).toEqual(['内科', '小児科']);
});

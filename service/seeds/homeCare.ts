import { option, type CheckSeed } from './temperature';

const measured = { option_type: 'numeric', allow_comment: false, options: [] };

/** For people who recover at home. The app knows 82, which asks for the hour and the medicine. */
export const observationQuestions: CheckSeed[] = [
  {
    id: 1,
    text: { ja: '体温を入力してください。', en: 'Please enter the body temperature.' },
    ...measured,
  },
  {
    id: 2,
    text: { ja: '熱がありましたか？', en: 'Have you had a fever?' },
    option_type: 'selection',
    allow_comment: false,
    options: [option(82, 'はい', 'Yes'), option(83, 'いいえ', 'No')],
  },
  { id: 3, text: { ja: '熱が出たのは何時ごろですか？', en: 'When did the fever begin?' }, ...measured },
  {
    id: 4,
    text: { ja: '解熱剤を飲みましたか？', en: 'Have you taken anything against it?' },
    option_type: 'selection',
    allow_comment: false,
    options: [option(401, '飲んだ', 'Yes'), option(402, '飲んでいない', 'No')],
  },
  {
    id: 5,
    text: { ja: '酸素飽和度を入力してください。', en: 'Please enter the oxygen saturation.' },
    ...measured,
  },
  { id: 6, text: { ja: '脈拍を入力してください。', en: 'Please enter the pulse rate.' }, ...measured },
  {
    id: 7,
    text: { ja: '当てはまる症状を、すべて選んでください。', en: 'Please choose all your symptoms.' },
    option_type: 'checkbox',
    allow_comment: true,
    options: [
      option(411, 'せき', 'Cough'),
      option(412, '息苦しさ', 'Shortness of breath'),
      option(413, '強いだるさ', 'Severe tiredness'),
      option(414, '食欲がない', 'No appetite'),
      option(415, '特になし', 'None'),
    ],
  },
];

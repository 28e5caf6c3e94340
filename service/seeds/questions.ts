export interface Option {
  title: string;
  unit?: string;
  answer_type?: number;
  sub?: string[];
}

export interface Question {
  type: keyof typeof questionTypes;
  title: string;
  options?: (string | Option)[];
  /** The pictures of a body-marking question, each with the names of its parts, row by row. */
  pictures?: { image: string; title: string; parts: string[] }[];
}

export const questionTypes = {
  1: '画像',
  2: '自由文字',
  6: '複数答え',
  7: '単一答え',
  9: '複数の詳細',
  10: '単一の詳細',
  11: '数値',
  14: '部位',
  16: 'バイタルサイン',
};

const photo: Question = { type: 1, title: '気になるところの写真があれば、添付してください。' };
const freeText: Question = {
  type: 2,
  title: '医師に伝えたいことや、飲んでいる薬があれば教えてください。',
};

const commonQuestions: Question[] = [
  {
    type: 7,
    title: 'いつから続いていますか？',
    options: ['今日から', '2〜3日前から', '1週間くらい前から', '1か月以上前から'],
  },
  {
    type: 7,
    title: 'どのくらいつらいですか？',
    options: ['気になる程度', '生活に少し支障がある', '何も手につかない'],
  },
  {
    type: 6,
    title: 'ほかに当てはまるものを、すべて選んでください。',
    options: ['熱がある', '吐き気がする', '体がだるい', '食欲がない', '眠れない', '特にない'],
  },
  photo,
  freeText,
];

const steps = (from: number, count: number, step: number, unit: string) =>
  Array.from({ length: count }, (_, place) => `${(from + place * step).toFixed(step < 1 ? 1 : 0)}${unit}`);

const vitalSigns: Option[] = [
  steps(34, 80, 0.1, '°C'),
  steps(40, 211, 1, 'mmHg'),
  steps(20, 181, 1, 'mmHg'),
  steps(25, 176, 1, 'bpm'),
  steps(60, 41, 1, '%'),
].flatMap((titles, answer_type) => titles.map((title) => ({ title, answer_type })));

/** The fever questionnaire holds every kind of question that the server asks. */
const feverQuestions: Question[] = [
  {
    type: 7,
    title: '熱はいつからありますか？',
    options: ['今日から', '昨日から', '2〜3日前から', '4日以上前から'],
  },
  {
    type: 11,
    title: '一番高かった体温と、測った時間を教えてください。',
    options: [{ title: '体温', unit: '°C' }, { title: '時間' }],
  },
  {
    type: 6,
    title: '熱のほかにある症状を、すべて選んでください。',
    options: ['せき', '鼻水・鼻づまり', '頭痛', '関節の痛み', '発疹', '特にない'],
  },
  {
    type: 9,
    title: 'のどやおなかの具合はどうですか？',
    options: [
      { title: 'のど', sub: ['痛い', '声がかれる', '飲み込みにくい'] },
      { title: 'おなか', sub: ['痛い', '下痢をしている', '吐いた'] },
      '変わりない',
    ],
  },
  {
    type: 10,
    title: '水分はとれていますか？',
    options: [
      'いつもどおり',
      { title: 'あまりとれない', sub: ['飲むと吐く', '飲みたがらない', 'のどが痛い'] },
    ],
  },
  {
    type: 14,
    title: '痛むところがあれば、選んでください。',
    pictures: [
      {
        image: '/pictures/body-front.png',
        title: '前',
        parts: ['右肩', '首・のど', '左肩', '右うで', '胸', '左うで', '右足', 'おなか', '左足'],
      },
      {
        image: '/pictures/body-back.png',
        title: '後ろ',
        parts: ['左肩', '首の後ろ', '右肩', '左ひじ', '背中', '右ひじ', '左ふくらはぎ', '腰', '右ふくらはぎ'],
      },
    ],
  },
  { type: 16, title: '測ったものがあれば、教えてください。', options: vitalSigns },
  photo,
  freeText,
];

export const questionsOf = (conditionId: number) => (conditionId === 301 ? feverQuestions : commonQuestions);

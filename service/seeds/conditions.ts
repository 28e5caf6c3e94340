/** One row of a condition list, with the keys of the server. */
export interface Condition {
  id: number;
  name: string;
  avatar?: string;
  position?: number;
  body_section_id?: number;
  body_part_id?: number;
  master_disease_id?: number;
  sub_diseases?: Condition[];
  /** What a search finds it by, besides its name. */
  keywords?: string;
  /** Only for this age segment: 1 up to twelve years, 2 older. */
  age?: 1 | 2;
  /** Not for this gender: 0 male, 1 female. */
  notFor?: 0 | 1;
}

const picture = (name: string) => `/pictures/${name}.png`;

export const masters: Condition[] = [
  { id: 1, name: '痛み', avatar: picture('pain') },
  { id: 2, name: 'かゆみ・湿疹', avatar: picture('skin') },
  { id: 3, name: 'けが・やけど', avatar: picture('injury') },
  { id: 4, name: 'しびれ・むくみ・はれ', avatar: picture('numbness') },
  { id: 5, name: 'こころと睡眠', avatar: picture('mind') },
];

/** The parts of the body figure by section. */
const bodyParts: Record<number, Record<number, string>> = {
  1: { 1: '頭', 2: '首', 3: '眼', 4: '鼻', 5: '耳', 7: '口', 8: '頬', 16: '肩' },
  2: { 27: '前腕', 28: '肘', 29: '手首', 32: '手の平', 33: '指' },
  3: { 21: '上腕', 17: '胸', 23: '腰', 39: '股関節', 22: '腹', 41: '陰部' },
  4: { 35: '太もも', 36: '膝', 37: 'ふくらはぎ', 47: '足首', 46: '足' },
  5: { 18: '背中', 23: '腰', 40: '尻', 42: '肛門', 38: '股関節' },
};

const onBody = (master: number, complaint: string): Condition[] =>
  Object.entries(bodyParts).flatMap(([section, parts]) =>
    Object.entries(parts).map(([part, name]) => ({
      id: master * 1000 + Number(section) * 100 + Number(part),
      name: `${name}の${complaint}`,
      master_disease_id: master,
      body_section_id: Number(section),
      body_part_id: Number(part),
    })),
  );

const under = (master: number, ...names: string[]): Condition[] =>
  names.map((name, place) => ({ id: master * 1000 + place + 1, name, master_disease_id: master }));

/** The server has no questionnaire for pain in the hip joint seen from behind. */
const withoutQuestionnaire = 1538;

/** The conditions of the master entries. */
export const partConditions: Condition[] = [
  ...onBody(1, '痛み').filter(({ id }) => id !== withoutQuestionnaire),
  ...onBody(2, 'かゆみ・湿疹'),
  ...under(3, 'けが・やけど'),
  ...under(4, 'しびれ', 'むくみ', 'はれ', 'しこり'),
  ...under(5, '眠れない', '不安・緊張が続く', '気分が落ち込む', 'ストレスがつらい'),
];

export const generalConditions: Condition[] = [
  { id: 301, name: '発熱', avatar: picture('fever'), keywords: 'ねつ 熱 高熱' },
  { id: 302, name: 'かぜの症状', avatar: picture('cold'), keywords: '風邪 せき 鼻水 のど' },
  { id: 303, name: 'せき・たん', avatar: picture('cough'), keywords: '咳 痰' },
  { id: 304, name: '吐き気・下痢', avatar: picture('stomach'), keywords: '嘔吐 腹痛 胃腸炎 おなか' },
  { id: 305, name: 'めまい・ふらつき', avatar: picture('dizziness'), keywords: '眩暈 貧血' },
  { id: 306, name: 'だるさ・疲れ', avatar: picture('fatigue'), keywords: '倦怠感 疲労', age: 2 },
  { id: 307, name: '花粉症・アレルギー', avatar: picture('allergy'), keywords: '鼻炎 くしゃみ じんましん' },
  { id: 308, name: '夜泣き・ぐずり', avatar: picture('baby'), keywords: '赤ちゃん 子ども', age: 1 },
  { id: 309, name: '月経の悩み', avatar: picture('period'), keywords: '生理痛 生理不順', age: 2, notFor: 0 },
  {
    id: 311,
    name: '自宅療養中の相談',
    avatar: picture('home'),
    sub_diseases: [
      { id: 312, name: '熱が下がらない' },
      { id: 313, name: 'せきや息苦しさが続く' },
      { id: 314, name: '療養中の薬について' },
    ],
  },
  { id: 321, name: '体温チェック', avatar: picture('thermometer') },
  { id: 322, name: 'ストレスチェック', avatar: picture('stress'), age: 2 },
  { id: 331, name: '健康診断の結果', position: 5, avatar: picture('checkup'), keywords: '人間ドック 再検査' },
  {
    id: 332,
    name: '薬の飲み方・飲み合わせ',
    position: 5,
    avatar: picture('medicine'),
    keywords: 'くすり 副作用',
  },
  { id: 333, name: '予防接種', position: 5, avatar: picture('vaccine'), keywords: 'ワクチン' },
  { id: 334, name: '食事と栄養', position: 5, avatar: picture('food'), keywords: 'ダイエット 離乳食' },
];

export const freeQuestion: Condition[] = [
  { id: 224, name: '症状を自由に書いて相談する', avatar: picture('free') },
];

export const stressChecks = {
  short: [{ id: 401, name: 'ミニストレスチェック', avatar: picture('stress') }],
  full: [{ id: 402, name: 'ストレスチェック', avatar: picture('stress') }],
};

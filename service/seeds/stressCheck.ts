/** A question in Japanese and in English. */
type Text = [ja: string, en: string];

/**
 * One block of the questionnaire. The lists `full` and `short` are put together from these blocks
 * and share the arrays below, so a changed wording reaches both versions wherever both use it.
 */
export interface StressGroup {
  title: Text;
  /**
   * Shared by the questions of the group. In `treatment` they are the five illnesses and belong to
   * the second question alone, as the first has its own yes and no.
   */
  options: Text[];
  /** The first question of the group alone has these. */
  firstOptions?: Text[];
  /**
   * With `parts`, the whole list is asked again under each heading. The support group therefore
   * counts 3 × 3 = 9 questions in the full version and 2 × 3 = 6 in the short one.
   */
  questions: Text[];
  /** Headings of parts that ask the same questions. */
  parts?: Text[];
}

const agreement: Text[] = [
  ['そうだ', 'Very much so'],
  ['まあそうだ', 'Moderately so'],
  ['ややちがう', 'Somewhat'],
  ['ちがう', 'Not at all'],
];
/**
 * Runs from least to most, while `agreement` and `degree` begin with the strongest answer. The
 * same place in the list therefore means opposite things in different groups.
 */
const frequency: Text[] = [
  ['ほとんどなかった', 'Almost never'],
  ['ときどきあった', 'Sometimes'],
  ['しばしばあった', 'Often'],
  ['ほとんどいつもあった', 'Almost always'],
];
/**
 * "Somewhat" and "Not at all" also stand in `agreement` for other Japanese words, so an English
 * label alone does not tell which answer was meant.
 */
const degree: Text[] = [
  ['非常に', 'Extremely'],
  ['かなり', 'Very much'],
  ['多少', 'Somewhat'],
  ['全くない', 'Not at all'],
];
const satisfaction: Text[] = [
  ['満足', 'Satisfied'],
  ['まあ満足', 'Somewhat satisfied'],
  ['やや不満足', 'Somewhat dissatisfied'],
  ['不満足', 'Dissatisfied'],
];

const workTitle: Text = ['あなたの仕事についてうかがいます。', 'Your work'];
const healthTitle: Text = [
  '最近1か月間のあなたの状態についてうかがいます。',
  'How you felt in the past month',
];
const supportTitle: Text = ['あなたの周りの方々についてうかがいます。', 'The people around you'];

/**
 * 17 questions whose places matter: `short` takes 0 to 2 (amount of work, time, effort) and 7 to 9
 * (own pace, own order, own opinion). A line inserted or moved before those changes the short
 * version without any error.
 */
const work: Text[] = [
  ['たくさんの仕事をしなければならない', 'I have a great deal of work to do'],
  ['時間内に仕事が終わらない', 'I cannot finish my work in the time I have'],
  ['一生懸命働かなければならない', 'I have to work as hard as I can'],
  ['いつも注意を集中していなければならない', 'I have to pay close attention all the time'],
  ['高い知識や技術が必要な仕事だ', 'My job needs a lot of knowledge and skill'],
  ['勤務中はいつも仕事のことを考えている', 'I think about work throughout the working day'],
  ['体を大変よく使う仕事だ', 'My job is physically demanding'],
  ['自分のペースで仕事ができる', 'I can work at my own pace'],
  ['仕事の順番ややり方を自分で決められる', 'I decide how and in what order I work'],
  ['職場の方針に自分の意見を反映できる', 'My opinion counts in how my workplace is run'],
  ['自分の技能や知識を使うことが少ない', 'I seldom use my skills and knowledge'],
  ['部署の中で意見の食い違いがある', 'There are differences of opinion in my department'],
  ['ほかの部署とうまくいっていない', 'My department does not get along with others'],
  ['職場の雰囲気は友好的だ', 'The mood at my workplace is friendly'],
  ['騒音や温度、照明など、作業環境がよくない', 'Noise, temperature or lighting are poor'],
  ['仕事の内容は自分に合っている', 'The job suits me'],
  ['働きがいのある仕事だ', 'My work is worth doing'],
];

/**
 * 29 questions, also picked by place: `short` takes 6 to 13, from extreme tiredness to everything
 * being a bother, then 15 (gloomy), 26 (appetite) and 28 (sleep), 8 + 3 = 11 in all. The `!` there
 * only satisfies the type check, so a shortened list would put undefined among the questions.
 */
const health: Text[] = [
  ['活気がわいてくる', 'I have been full of energy'],
  ['元気がいっぱいだ', 'I have felt lively'],
  ['生き生きする', 'I have felt alive'],
  ['怒りを感じる', 'I have felt angry'],
  ['内心腹立たしい', 'I have been annoyed inside'],
  ['イライラしている', 'I have been irritable'],
  ['ひどく疲れた', 'I have been extremely tired'],
  ['へとへとだ', 'I have been exhausted'],
  ['だるい', 'I have felt weary'],
  ['気がはりつめている', 'I have felt tense'],
  ['不安だ', 'I have felt worried'],
  ['落ち着かない', 'I have felt restless'],
  ['ゆううつだ', 'I have been depressed'],
  ['何をするのも面倒だ', 'Everything has been a bother'],
  ['物事に集中できない', 'I could not concentrate'],
  ['気分が晴れない', 'I have felt gloomy'],
  ['仕事が手につかない', 'I could not get on with my work'],
  ['悲しいと感じる', 'I have felt sad'],
  ['めまいがする', 'I have felt dizzy'],
  ['体のふしぶしが痛む', 'My joints have ached'],
  ['頭が重い、頭痛がする', 'My head has been heavy or aching'],
  ['首筋や肩がこる', 'My neck or shoulders have been stiff'],
  ['腰が痛い', 'My lower back has hurt'],
  ['目が疲れる', 'My eyes have been tired'],
  ['動悸や息切れがする', 'My heart has raced or I was short of breath'],
  ['胃腸の具合が悪い', 'My stomach or bowels have troubled me'],
  ['食欲がない', 'I have lost my appetite'],
  ['便秘や下痢をする', 'I have had constipation or diarrhoea'],
  ['よく眠れない', 'I have not slept well'],
];

/**
 * The short version keeps the first two, so partner, family and friends have to stay last.
 */
const people: Text[] = [
  ['上司', 'Your superiors'],
  ['職場の同僚', 'Your colleagues'],
  ['配偶者、家族、友人など', 'Your partner, family or friends'],
];
/**
 * Headings, under each of which the people above are listed. With them the totals are 17 + 29 + 9
 * + 2 + 2 = 59 for `full` and 6 + 11 + 6 + 2 = 25 for `short`.
 */
const supports: Text[] = [
  ['次の人たちとは、どのくらい気軽に話ができますか？', 'How freely can you talk with them?'],
  ['困ったとき、次の人たちはどのくらい頼りになりますか？', 'How much can you rely on them in trouble?'],
  ['個人的な問題を相談したら、どのくらい聞いてくれますか？', 'How well do they listen to personal problems?'],
];

/** The app takes the last question away when the first one of this group is answered with "いいえ". */
const treatment: StressGroup = {
  title: ['健康についてうかがいます。', 'Your health'],
  firstOptions: [
    ['はい', 'Yes'],
    ['いいえ', 'No'],
  ],
  options: [
    ['高血圧', 'High blood pressure'],
    ['糖尿病', 'Diabetes'],
    ['腰痛', 'Lower back pain'],
    ['こころの不調', 'Mental health'],
    ['その他', 'Other'],
  ],
  questions: [
    ['現在、治療中の病気はありますか？', 'Are you being treated for an illness?'],
    ['治療中の病気を、すべて選んでください。', 'Please choose all that apply.'],
  ],
};

/** 59 questions. */
const full: StressGroup[] = [
  { title: workTitle, options: agreement, questions: work },
  { title: healthTitle, options: frequency, questions: health },
  { title: supportTitle, options: degree, questions: people, parts: supports },
  {
    title: ['満足度についてうかがいます。', 'Your satisfaction'],
    options: satisfaction,
    questions: [
      ['仕事に満足だ', 'With your work'],
      ['家庭生活に満足だ', 'With your life at home'],
    ],
  },
  treatment,
];

/** 25 questions. */
const short: StressGroup[] = [
  { title: workTitle, options: agreement, questions: [...work.slice(0, 3), ...work.slice(7, 10)] },
  {
    title: healthTitle,
    options: frequency,
    questions: [...health.slice(6, 14), health[15]!, health[26]!, health[28]!],
  },
  { title: supportTitle, options: degree, questions: people.slice(0, 2), parts: supports },
  treatment,
];

/** By the version that the app asks for. */
export const stressGroups: Record<string, StressGroup[]> = { 1: full, 2: short };

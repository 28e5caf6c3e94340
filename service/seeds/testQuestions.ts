/*
 * Builds the sample questionnaire for a health check before a test, with symptoms, contacts,
 * earlier infection, vaccination and medicines. The `question` helper turns compact tuples into
 * the shape of the API, and the list is built once when the module loads. Option ids are unique
 * across all 16 questions, so an id alone tells which answer was chosen.
 */
import type { TestHealthCheckQuestion } from '@/api/rails/checkPCR';

/**
 * Only three options carry a type: "none" marks the two that say nothing applies, and "default"
 * marks 36.5℃.
 */
type Option = [id: number, text: string, type?: 'default' | 'none'];

/**
 * One number serves as both `id` and `question_number`, so renumbering a question changes its id
 * too. Dates and free text pass no options and get an empty list; an option without a type gets an
 * empty `option_type`.
 */
const question = (
  number: number,
  option_type: string,
  question_text: string,
  options: Option[] = [],
): TestHealthCheckQuestion => ({
  id: number,
  question_number: number,
  question_text,
  option_type,
  options: options.map(([id, answer_text, type = '']) => ({ id, answer_text, option_type: type })),
});

/** Which question follows an answer depends on the ids of the options. */
export const testQuestions = [
  question(1, 'multiple_choice', '現在、次の症状はありますか？', [
    [1, '症状はない', 'none'],
    [2, '発熱'],
    [3, 'せき'],
    [4, 'のどの痛み'],
    [5, '味やにおいを感じにくい'],
  ]),
  question(2, 'select_date_number_of_day', '症状はいつから何日間続いていますか？'),
  question(3, 'select_box', '症状は良くなっていますか？', [
    [81, '良くなっている'],
    [82, '変わらない'],
    [83, '悪くなっている'],
  ]),
  question(4, 'select_box', '14日以内に、感染した方と接触しましたか？', [
    [84, 'いいえ'],
    [85, 'はい'],
  ]),
  question(5, 'select_date', 'いつから接触がありましたか？'),
  question(6, 'selection', '今日の体温を選択してください。', [
    [86, '35.5℃'],
    [87, '36.0℃'],
    [88, '36.5℃', 'default'],
    [89, '37.0℃'],
    [90, '37.5℃'],
    [91, '38.0℃以上'],
  ]),
  question(7, 'select_box', 'これまでに新型コロナウイルスに感染したことはありますか？', [
    [97, 'いいえ'],
    [98, 'はい'],
  ]),
  question(8, 'select_box', 'その後、後遺症はありますか？', [
    [99, 'ある'],
    [100, 'ない'],
  ]),
  question(9, 'select_box', '新型コロナワクチンを接種しましたか？', [
    [101, '接種していない'],
    [102, 'わからない'],
    [103, '1〜2回接種した'],
    [104, '3回以上接種した'],
  ]),
  question(10, 'select_month_year', '最後に接種したのはいつですか？'),
  question(11, 'select_box', '14日以内に、海外から帰国しましたか？', [
    [105, 'いいえ'],
    [106, 'はい'],
  ]),
  question(12, 'select_date', '帰国日を選択してください。'),
  question(13, 'select_box', '現在、服用している薬はありますか？', [
    [107, 'ない'],
    [108, 'ある'],
  ]),
  question(14, 'input', '薬の名前を入力してください。'),
  question(15, 'multiple_choice', '治療中の病気はありますか？', [
    [109, '特にない', 'none'],
    [110, '高血圧'],
    [111, '糖尿病'],
    [112, '心臓の病気'],
    [113, '呼吸器の病気'],
  ]),
  question(16, 'input', 'その他、検査の担当者に伝えたいことはありますか？'),
];

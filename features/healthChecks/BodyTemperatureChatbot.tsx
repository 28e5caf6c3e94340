import { tavroRailsApi } from '@/api/rails';
import type { CheckQuestion } from '@/api/rails/dailyChecks';
import { bodyTempAnswer } from '@/app/consultation/checkAnswers';
import { QuestionTypeId } from '@/app/consultation/questions';
import { accepted, Refusal, resultOf } from '@/app/reply';
import { settings } from '@/settings';
import { submitTexts } from '@/ui/answers/texts';
import {
  applyRules,
  isCommentedList,
  toChoice,
  type ChatbotQuestion,
  type ChatCheck,
  type VisibilityRule,
} from './chatCheck';
import { ChatCheckPage } from './ChatCheckPage';

/** Its options come from the last to the first. */
const REVERSED_QUESTION = 6;

/** The first two questions are about the temperature and the hour, whatever the server calls them. */
export function questionTypeIndex(place: number, { option_type, allow_comment }: CheckQuestion): number {
  if (place < 2) return QuestionTypeId.values;
  if (option_type === 'selection')
    return allow_comment ? QuestionTypeId.oneDetail : QuestionTypeId.severalDetails;
  if (place === 3 || (place > 4 && option_type === 'checkbox')) return QuestionTypeId.severalOptions;
  return option_type === 'facescale' ? QuestionTypeId.faceScale : QuestionTypeId.oneDetail;
}

function temperatureQuestionsArray(questions: readonly CheckQuestion[]): ChatbotQuestion[] {
  return questions.map((question, place) => {
    const { id, question_text, options = [] } = question;
    const answers = options.map((option) => toChoice(option.id, option.answer_text));
    return {
      id,
      title: question_text,
      question_type_id: questionTypeIndex(place, question),
      isShow: true,
      answers: place < 2 ? [toChoice(place + 1)] : id === REVERSED_QUESTION ? answers.reverse() : answers,
    };
  });
}

const rules: VisibilityRule[] = [
  { question: 3, options: [136], targets: [4], effect: 'hide' },
  { question: 5, options: [157, 158, 159], targets: [7, 8, 9, 10], effect: 'hide' },
  { question: 7, options: [165], targets: [8, 9], effect: 'hide' },
  { question: 13, options: [191], targets: [14], effect: 'show' },
  { question: 15, options: [197], targets: [16], effect: 'show' },
  { question: 17, options: [202], targets: [18], effect: 'show' },
  { question: 19, options: [208], targets: [20], effect: 'show' },
];

const check: ChatCheck = {
  screenName: 'BodyTemperatureChatbot',
  chatbotType: 'Temperature',
  picture: settings.temperatureCheckPicture,
  title: {
    ja: '体温チェック',
    en: 'Body temperature check',
    vi: 'Kiểm tra nhiệt độ cơ thể',
    hi: 'तापमान की जाँच',
    pt: 'Verificação da temperatura corporal',
    zh: '体温检查',
    ar: 'فحص درجة حرارة الجسم',
  },
  submit: submitTexts,
  arrange: (questions, answers) => applyRules(questions, answers, rules),
  scrolls: isCommentedList,
  records: 'MedicalRecord/BodyTemperatureRecord',
  async load(token, patientId, language) {
    const { temperatures } = tavroRailsApi;
    const reply = await temperatures.getTemperaturesQuestion(token, patientId, language ?? 'jp');
    const questions = resultOf(reply);
    if (!questions.length) throw new Refusal(reply.data.message);
    return temperatureQuestionsArray(questions);
  },
  async send(token, { id, organization }, answers) {
    const reply = await tavroRailsApi.temperatures.postTemperature(token, id, {
      company_id: organization.id === 0 ? '' : organization.id,
      temp_answers_attributes: bodyTempAnswer(answers),
    });
    return {
      screen: 'MedicalRecord/BodyTemperatureResultScreen',
      params: {
        temperatureId: accepted(reply).result?.temp_id,
        patientId: id,
        screenName: 'QuestionScreen1',
      },
    };
  },
};

/** The daily check of the body temperature. */
export const BodyTemperatureChatbot = () => <ChatCheckPage check={check} />;

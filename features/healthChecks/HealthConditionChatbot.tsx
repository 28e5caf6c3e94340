import { tavroRailsApi } from '@/api/rails';
import type { CheckQuestion } from '@/api/rails/dailyChecks';
import { healthConditionAnswer } from '@/app/consultation/checkAnswers';
import { QuestionTypeId } from '@/app/consultation/questions';
import { accepted, Refusal, resultOf } from '@/app/reply';
import { chooseTexts, type ScreenTexts } from '@/i18n/useScreenTexts';
import { measureTexts, submitTexts } from '@/ui/answers/texts';
import { applyRules, toChoice, type ChatbotQuestion, type ChatCheck } from './chatCheck';
import { ChatCheckPage } from './ChatCheckPage';

const rowTexts: ScreenTexts<Record<'oxygenSaturation' | 'pulseRate', string>> = {
  ja: { oxygenSaturation: '酸素飽和度', pulseRate: '脈拍' },
  en: { oxygenSaturation: 'oxygen saturation', pulseRate: 'Pulse rate' },
  vi: { oxygenSaturation: 'Độ bão hòa oxy', pulseRate: 'Nhịp tim' },
  hi: { oxygenSaturation: 'ऑक्सीजन संतृप्ति', pulseRate: 'नाड़ी दर' },
  pt: { oxygenSaturation: 'Saturação de oxigênio', pulseRate: 'Pulsação' },
  zh: { oxygenSaturation: '血氧饱和度', pulseRate: '脉搏' },
  ar: { oxygenSaturation: 'تشبع الأكسجين', pulseRate: 'معدل النبض' },
};

/** The symptoms, so many that their end is far from the tapped one. */
const LONG_QUESTION = 8;

function questionType({ option_type, allow_comment }: CheckQuestion) {
  if (option_type === 'selection' && !allow_comment) return QuestionTypeId.severalDetails;
  return option_type === 'checkbox' && allow_comment
    ? QuestionTypeId.severalOptions
    : QuestionTypeId.oneDetail;
}

/** Four of the questions ask for a measured value, told by their places. */
function healthConditionQasArray(
  questions: readonly CheckQuestion[],
  language?: string | null,
): ChatbotQuestion[] {
  const { bodyTemperature, time } = chooseTexts(measureTexts, language);
  const { oxygenSaturation, pulseRate } = chooseTexts(rowTexts, language);
  const rows = [bodyTemperature, undefined, time, undefined, oxygenSaturation, pulseRate];
  return questions.map((question, place) => {
    const row = rows[place];
    const { id, question_text, options = [] } = question;
    return {
      id,
      title: question_text,
      question_type_id: row ? QuestionTypeId.values : questionType(question),
      isShow: true,
      answers: row
        ? [toChoice(place + 1, row)]
        : options.map(({ id, answer_text }) => toChoice(id, answer_text)),
    };
  });
}

const check: ChatCheck = {
  screenName: 'HealthConditionChatbot',
  chatbotType: 'HealthCondition',
  title: {
    ja: '自宅療養者向け健康観察',
    en: 'Regular check for home care patients',
    vi: 'Theo dõi sức khỏe cho người điều trị tại nhà',
    hi: 'घर पर उपचार ले रहे लोगों की स्वास्थ्य निगरानी',
    pt: 'Observação de saúde de pacientes em casa',
    zh: '居家疗养者健康观察',
    ar: 'المتابعة الصحية لمن يتعالجون في المنزل',
  },
  submit: { ...submitTexts, en: 'Submit your answer' },
  arrange: (questions, answers) =>
    applyRules(questions, answers, [{ question: 2, options: [82], targets: [3, 4], effect: 'show' }]),
  scrolls: ({ id }) => id !== LONG_QUESTION,
  records: 'MedicalRecord/HealthConditionRecord',
  async load(token, patientId, language) {
    const reply = await tavroRailsApi.healthConditionCheck.getHealthConditionCheckQuestion(
      token,
      patientId,
      language ?? 'jp',
    );
    const questions = resultOf(reply);
    if (!questions.length) throw new Refusal(reply.data.message);
    return healthConditionQasArray(questions, language);
  },
  async send(token, { id, organization }, answers) {
    const reply = await tavroRailsApi.healthConditionCheck.postHealthConditionCheck(token, id, {
      company_id: organization.id === 0 ? '' : organization.id,
      health_observation_answers_attributes: healthConditionAnswer(answers),
    });
    return {
      screen: 'MedicalRecord/HealthConditionResultScreen',
      params: {
        healthConditionId: accepted(reply).result?.health_observation_id,
        screenName: 'QuestionScreen1',
      },
    };
  },
};

/** What people who recover at home report of themselves. */
export const HealthConditionChatbot = () => <ChatCheckPage check={check} />;

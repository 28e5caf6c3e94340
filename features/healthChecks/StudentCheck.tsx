import { tavroRailsApi } from '@/api/rails';
import { accepted, answerOf, Refusal } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { knownLanguage } from '@/i18n/language';
import { useLanguage } from '@/i18n/useScreenTexts';
import { analytics } from '@/platform/analytics';
import { settings } from '@/settings';
import { submitTexts } from '@/ui/answers/texts';
import { isCommentedList, type ChatCheck } from './chatCheck';
import { ChatCheckPage } from './ChatCheckPage';
import { arrangeSchoolQuestions, schoolAnswer, schoolQuestions } from './schoolQuestions';
import { schoolTitles } from './schoolTitles';

/** Only in Japanese */
function greeting(language: string) {
  if (language !== 'ja') return undefined;
  const hour = new Date().getHours();
  if (hour >= 4 && hour < 12) return 'おはようございます。';
  return hour >= 12 && hour < 17 ? 'こんにちは。' : 'こんばんは。';
}

/** What a school or a company asks its members every day, or how they are in mind and body. */
export function StudentCheck() {
  const auth = useAuth().state;
  const language = useLanguage() ?? 'ja';
  const { patient, diseaseType } = useConsultation().state;
  const { schoolHealthCheck } = tavroRailsApi;
  const isHeartAndHealth = diseaseType === 'StudentHeartAndHealth';
  const detail = patient?.company_detail;
  const isShowFuri = Boolean(
    isHeartAndHealth ? detail?.is_ruby_communication_from_students : detail?.is_ruby_health_check,
  );

  function title() {
    if (isHeartAndHealth && patient?.company_id) return schoolTitles.heartAndHealth;
    if (!auth.company_id) return schoolTitles.school;
    return patient?.company_id ? schoolTitles.both : schoolTitles.company;
  }

  const check: ChatCheck = {
    screenName: isHeartAndHealth ? 'StudentHeartAndHealth' : 'StudentCheck',
    chatbotType: 'Temperature',
    picture: settings.temperatureCheckPicture,
    title: title(),
    submit: submitTexts,
    arrange: arrangeSchoolQuestions,
    scrolls: isCommentedList,
    records: 'MedicalRecord/HealthCheckRecord',
    async load(token, patientId, language) {
      const ask = isHeartAndHealth
        ? schoolHealthCheck.getSchoolHeartAndHealthQuestions
        : schoolHealthCheck.getSchoolHealthCheckQuestions;
      const answer = answerOf(await ask(token, patientId, language ?? 'ja'));
      if (!answer.questions?.length) throw new Refusal(answer.message);
      analytics.event('StudentHealthChatbot', { patientId: String(patientId) });
      return schoolQuestions(answer.questions, answer.settings?.is_temperature, answer.adding_questions);
    },
    async send(token, { id, organization }, answers, questions) {
      const { answer } = accepted(
        await schoolHealthCheck.postHealthCheckAnswers(
          token,
          id,
          {
            agree_repo_id: organization.id,
            answers: answers.map((given, place) => schoolAnswer(given, questions[place]?.option_type)),
          },
          knownLanguage(),
        ),
        201,
      );
      return {
        screen: 'MedicalRecord/HealthCheckResultScreen',
        params: {
          temperatureId: answer?.id,
          patientId: id,
          screenName: 'QuestionScreen1',
          isShowFuri,
          diseaseType,
        },
      };
    },
  };
  return <ChatCheckPage check={check} greeting={greeting(language)} isShowFuri={isShowFuri} />;
}

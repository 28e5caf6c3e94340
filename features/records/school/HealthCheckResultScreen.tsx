import { tavroRailsApi } from '@/api/rails';
import { goBack, returnToRoute, type ScreenProps } from '@/app/navigation';
import { answerOf, Refusal } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { knownLanguage } from '@/i18n/language';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { TitleHeader } from '@/ui/TitleHeader';
import { AnswersPage } from '../AnswersPage';
import { SentButtons } from '../SentButtons';
import { contactTexts } from './texts';

/** One contact with the school or company, just sent or from the records. */
export function HealthCheckResultScreen({ route }: ScreenProps<'MedicalRecord/HealthCheckResultScreen'>) {
  const {
    temperatureId: id,
    patientId,
    screenName,
    isShowFuri = false,
    diseaseType = 'StudentCheck',
  } = route.params;
  const texts = useScreenTexts(contactTexts);
  const { token } = useAuth().state;
  const answers = useLoaded(
    id && patientId ? { id, patientId } : undefined,
    [],
    async ({ id, patientId }) => {
      const language = knownLanguage() || 'jp';
      const { schoolHealthCheck } = tavroRailsApi;
      const { answer, message } = answerOf(
        await schoolHealthCheck.getHealthCheckDetail(token, patientId, id, language),
      );
      if (!answer?.answers) throw new Refusal(message);
      return answer.answers.map(({ question_text, question_type, value, comment }) => {
        const unit = question_type === 'temperature_selection' && !comment ? '℃' : '';
        return { question: question_text, answer: `${value ?? ''}${unit}`, additional_comment: comment };
      });
    },
  );
  const wasJustSent = screenName === 'QuestionScreen1';

  return (
    <AnswersPage
      header={
        <TitleHeader
          back={() =>
            wasJustSent ? returnToRoute('MedicalRecord/HealthCheckRecord', { patientId }) : goBack()
          }
          isShowFuri={isShowFuri}
        >
          {texts.detail}
        </TitleHeader>
      }
      answers={answers}
      isShowFuri={isShowFuri}
    >
      <SentButtons diseaseType={diseaseType} patientId={patientId} isShowFuri={isShowFuri}>
        {texts.addAnother}
      </SentButtons>
    </AnswersPage>
  );
}

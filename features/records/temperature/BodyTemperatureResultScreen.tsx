import { tavroRailsApi } from '@/api/rails';
import { goBack, returnToRoute, type ScreenProps } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { TitleHeader } from '@/ui/TitleHeader';
import { AnswersPage } from '../AnswersPage';
import { SentButtons } from '../SentButtons';
import { sharedTexts } from '../texts';
import { useCheckLanguage } from '../useCheckLanguage';
import { temperatureTexts } from './texts';

/** The answers of one temperature check, just sent or from the records. */
export function BodyTemperatureResultScreen({
  route,
}: ScreenProps<'MedicalRecord/BodyTemperatureResultScreen'>) {
  const { temperatureId, patientId, screenName } = route.params;
  const texts = useScreenTexts(temperatureTexts);
  const shared = useScreenTexts(sharedTexts);
  const { token } = useAuth().state;
  const language = useCheckLanguage();
  const answers = useLoaded(temperatureId, [], async (id) => {
    const reply = await tavroRailsApi.temperatures.getTemperatureDetails(token, id, language);
    return resultOf(reply).temp_answers_attributes;
  });
  const wasJustSent = screenName === 'QuestionScreen1';

  return (
    <AnswersPage
      header={
        <TitleHeader
          back={() =>
            wasJustSent ? returnToRoute('MedicalRecord/BodyTemperatureRecord', { patientId }) : goBack()
          }
        >
          {shared.sent}
        </TitleHeader>
      }
      answers={answers}
    >
      <SentButtons diseaseType="BodyTemperatureCheck" patientId={patientId}>
        {texts.addAnother}
      </SentButtons>
    </AnswersPage>
  );
}

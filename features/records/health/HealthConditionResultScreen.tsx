import { type ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { SentButtons } from '../SentButtons';
import { sharedTexts } from '../texts';
import { ObservationPage } from './ObservationPage';
import { observationTexts } from './texts';

/** The observation that has just been sent. */
export function HealthConditionResultScreen({
  route,
}: ScreenProps<'MedicalRecord/HealthConditionResultScreen'>) {
  const texts = useScreenTexts(observationTexts);
  const shared = useScreenTexts(sharedTexts);
  return (
    <ObservationPage id={route.params.healthConditionId} title={shared.sent}>
      <SentButtons diseaseType="HealthConditionCheck">{texts.addAnother}</SentButtons>
    </ObservationPage>
  );
}

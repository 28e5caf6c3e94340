import { openNested, replaceRoute, type ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GradientButton } from '@/ui/GradientButton';
import { sharedTexts } from '../texts';
import { ObservationPage } from './ObservationPage';
import { observationTexts } from './texts';

/** The observation that has just been sent. */
export function HealthConditionResultScreen({ route }: ScreenProps<'HealthConditionResultScreen'>) {
  const texts = useScreenTexts(observationTexts);
  const shared = useScreenTexts(sharedTexts);
  return (
    <ObservationPage id={route.params.healthConditionId} title={shared.sent}>
      <GradientButton size="l" onPress={() => openNested('Tab', 'HomeTab')}>
        {shared.toHome}
      </GradientButton>
      <GradientButton
        size="l"
        color="white"
        onPress={() => replaceRoute('Consultation', { diseaseType: 'HealthConditionCheck' })}
      >
        {texts.addAnother}
      </GradientButton>
    </ObservationPage>
  );
}

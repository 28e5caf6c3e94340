import { goBack, type ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GradientButton } from '@/ui/GradientButton';
import { ObservationPage } from './ObservationPage';
import { observationTexts } from './texts';

/** An observation from the records. */
export function HealthConditionDetailScreen({
  route,
}: ScreenProps<'MedicalRecord/HealthConditionDetailScreen'>) {
  const texts = useScreenTexts(observationTexts);
  return (
    <ObservationPage id={route.params.healthConditionId} title={texts.detail}>
      <GradientButton size="l" onPress={goBack}>
        {texts.toList}
      </GradientButton>
    </ObservationPage>
  );
}

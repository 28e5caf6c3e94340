import { openRoute, replaceRoute } from '@/app/navigation';
import type { DiseaseType } from '@/app/stores/consultation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GradientButton } from '@/ui/GradientButton';
import { sharedTexts } from './texts';

/** Where to go after a check: home, or on to another one. */
export function SentButtons({
  children: again,
  diseaseType,
}: {
  /** False where the member can't be checked again */
  children: string | false;
  diseaseType: DiseaseType;
}) {
  const { toHome } = useScreenTexts(sharedTexts);
  return (
    <>
      <GradientButton size="l" onPress={() => openRoute('Tab/HomeTab')}>
        {toHome}
      </GradientButton>
      {again && (
        <GradientButton size="l" color="white" onPress={() => replaceRoute('Consultation', { diseaseType })}>
          {again}
        </GradientButton>
      )}
    </>
  );
}

import { openRoute } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GradientButton } from '@/ui/GradientButton';
import { ThemedText } from '@/ui/ThemedText';
import { RoomAddress, SessionPage } from './SessionPage';
import { preConsultationTexts } from './texts';

/** The talk with the clinic that comes before online care. */
export function OnlineMedicalPreConsultation() {
  const texts = useScreenTexts(preConsultationTexts, 'en');
  return (
    <SessionPage
      title={texts.txt_title}
      box={
        <>
          <ThemedText color="gray2">{texts.txt_description}</ThemedText>
          <RoomAddress />
        </>
      }
    >
      <GradientButton size="x" onPress={() => openRoute('OnlineMedical/OnlineMedicalTreatment', {})}>
        {texts.txt_agree}
      </GradientButton>
      <GradientButton
        color="brown"
        onPress={() => openRoute('OnlineMedical/OnlineMedicalConsultationFinished')}
      >
        {texts.txt_completed}
      </GradientButton>
    </SessionPage>
  );
}

import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ThemedText } from '@/ui/ThemedText';
import { SessionPage } from './SessionPage';
import { finishedTexts } from './texts';

/** The end of a talk that led to no online care. */
export function OnlineMedicalConsultationFinished() {
  const texts = useScreenTexts(finishedTexts, 'en');
  return (
    <SessionPage
      title={texts.txt_title}
      home={texts.txt_home}
      box={<ThemedText color="gray2">{texts.txt_description}</ThemedText>}
    />
  );
}

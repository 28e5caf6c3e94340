import { ask } from '@/app/ask';
import { goBack, type ScreenProps } from '@/app/navigation';
import { openOutside } from '@/app/openPage';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { settings } from '@/settings';
import { GradientButton } from '@/ui/GradientButton';
import { ThemedText } from '@/ui/ThemedText';
import { RoomAddress, SessionPage } from './SessionPage';
import { treatmentTexts } from './texts';

/** Online care that is going on, with the way back into its call. */
export function OnlineMedicalTreatment({ route }: ScreenProps<'OnlineMedical/OnlineMedicalTreatment'>) {
  const texts = useScreenTexts(treatmentTexts, 'en');
  const room = route.params?.appointment?.meeting_url || settings.onlineCare.guide;

  const end = async () => {
    const isOver = await ask(texts.txt_completed_alert_title, texts.txt_completed_alert_mesg, [
      { text: texts.txt_no },
      { text: texts.txt_ok, style: 'destructive', value: true },
    ]);
    if (isOver) goBack();
  };
  return (
    <SessionPage
      title={texts.txt_title}
      box={
        <>
          <ThemedText color="gray2">{texts.txt_description}</ThemedText>
          <RoomAddress />
          <GradientButton size="s" color="green2" onPress={() => void openOutside(room)}>
            {texts.txt_enter_room}
          </GradientButton>
        </>
      }
    >
      <GradientButton size="x" color="red" onPress={() => void end()}>
        {texts.txt_completed}
      </GradientButton>
    </SessionPage>
  );
}

import { useState } from 'react';
import type { ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CustomAlert } from '@/ui/CustomAlert';
import { MentalCheckDetail } from './MentalCheckDetail';
import { chatTexts } from './texts';

/** The result of a check; the one that has just been sent is told to have arrived. */
export function MentalCheckSent(screen: ScreenProps<'Consultation/MentalCheckDetail'>) {
  const { params } = screen.route;
  const { txt_alert } = useScreenTexts(chatTexts, 'en');
  const [isTelling, setTelling] = useState(params?.isJustSent === true);
  return (
    <>
      <MentalCheckDetail {...screen} />
      <CustomAlert
        modalVisible={isTelling}
        setModalVisible={setTelling}
        title={txt_alert}
        buttons={[{ text: 'OK' }]}
        showFuri={params?.isShowFuri}
      />
    </>
  );
}

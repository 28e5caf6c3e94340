import { useEffect } from 'react';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useSelectorDispatch } from '@/app/stores/selectors';
import { useBusy } from '@/app/useBusy';
import { useEnrolInCity } from '@/app/useEnrolInCity';
import { usePosition } from '@/app/usePosition';
import { useReturn } from '@/app/useReturn';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { analytics } from '@/platform/analytics';
import { device } from '@/platform/device';
import { AffiliationPopup } from './AffiliationPopup';
import { homeTexts } from './cards/texts';
import { HomeCards } from './HomeCards';
import { HomeLoading } from './HomeLoading';
import { HomeLoads } from './HomeLoads';
import { TabPage } from './TabPage';
import { useDiseaseList } from './useDiseaseList';
import { useIsSettled } from './useIsSettled';

/** Where a signed-in user starts: a card for each thing that the family can do today. */
export function HomeTabScreen({ route }: ScreenProps<'Tab/HomeTab'>) {
  const isVelto = useAuth().state.isVeltoUser === true;
  const [owner] = usePatients().state.patients;
  const selectors = useSelectorDispatch();
  const texts = useScreenTexts(homeTexts, 'lookup');
  const isSettled = useIsSettled();
  const diseaseLists = useDiseaseList(isSettled);
  const { position, locate } = usePosition({
    isWanted: isSettled && !isVelto,
    offersSettings: device.os === 'android',
  });
  // Who has been to the settings to allow it is back at once.
  useReturn(() => isSettled && !isVelto && locate(), position ? undefined : 0);
  const [isBusy, run] = useBusy();
  const enrolInCity = useEnrolInCity();
  const joinCity = (code: string) =>
    void run(
      () => enrolInCity(code),
      () => openRoute('SuperCityApproveModal'),
    );

  useEffect(() => analytics.screen('Home Screen', 'HomeTabScreen'), []);

  useEffect(() => {
    selectors({
      type: 'UPDATE_REMIND_NEXT_VACCINATION',
      items: [
        { label: texts.required, value: '2' },
        { label: texts.notRequired, value: '3' },
      ],
    });
  }, [texts, selectors]);

  // One page for both: a touch of its header must outlast the change.
  return (
    <TabPage isBusy={isBusy} over={!owner && <HomeLoading text={texts.nowLoading} />}>
      <HomeLoads />
      {owner && (
        <HomeCards texts={texts} diseaseLists={diseaseLists} position={position} joinCity={joinCity} />
      )}
      {owner && isVelto && (
        <AffiliationPopup texts={texts} organization={owner.organization} opening={route.params} />
      )}
    </TabPage>
  );
}

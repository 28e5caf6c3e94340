import { openRoute } from '@/app/navigation';
import { useBusy } from '@/app/useBusy';
import { useCardCount } from './useCardCount';

/** The way to the day's times, which leads past the payment card of those who have none saved. */
export function useSlotRoad() {
  const [isBusy, run] = useBusy();
  const countCards = useCardCount();

  /** `onLeave` notes what was chosen, once nothing stands in the way. */
  const goOn = (onLeave?: () => void) =>
    run(countCards, (cards) => {
      onLeave?.();
      openRoute(cards ? 'OnlineMedical/OnlineHospitalTime' : 'OnlineMedical/OnlineMedicalPayment');
    });
  return [isBusy, goOn] as const;
}

import { openRoute } from '@/app/navigation';
import { useBusy } from '@/app/useBusy';
import { useCardCheck } from './useCardCheck';

/** The way to the day's times, which leads past the payment card of those who have none saved. */
export function useSlotRoad() {
  const [isBusy, run] = useBusy();
  const hasCard = useCardCheck();

  /** `onLeave` notes what was chosen, once nothing stands in the way. */
  const goOn = (onLeave?: () => void) =>
    run(hasCard, (isSaved) => {
      onLeave?.();
      openRoute(isSaved ? 'OnlineMedical/OnlineHospitalTime' : 'OnlineMedical/OnlineMedicalPayment');
    });
  return [isBusy, goOn] as const;
}

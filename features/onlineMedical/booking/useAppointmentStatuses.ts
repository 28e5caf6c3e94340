import { tavroRailsApi } from '@/api/rails';
import { listOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { hasAppointment } from './appointmentStatus';
import { useCardCheck } from './useCardCheck';

/** How far each member is, and whether a card is saved. */
export function useAppointmentStatuses() {
  const { token } = useAuth().state;
  const checkCard = useCardCheck();

  const { latest: statuses, ...loading } = useLoaded(
    token,
    ['booking', 'bookingCancellation', 'member'],
    async (token) => {
      const entries = listOf(await tavroRailsApi.onlineMedical.getAppointmentStatus(token));
      return { entries, loadedAt: Date.now() };
    },
  );

  // Nobody pays anew while there is an appointment.
  const mayPay = statuses !== undefined && !statuses.entries.some(hasAppointment);
  const card = useLoaded(mayPay ? statuses.loadedAt : undefined, [], checkCard);
  return {
    entries: statuses?.entries,
    loading,
    /** Unknown until the check has ended, and while it doesn't matter. */
    hasCard: mayPay && (card.value !== undefined || card.failure) ? card.value === true : undefined,
  };
}

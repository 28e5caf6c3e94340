import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { onlineAccepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { useLoaded } from '@/app/useLoaded';
import { useLostReply } from '@/app/useLostReply';
import { useReturn } from '@/app/useReturn';
import { hasAppointment } from './appointmentStatus';
import { useCardCheck } from './useCardCheck';

/** How far each member is, asked again whenever a screen says that it has changed; and whether a card is saved. */
export function useAppointmentStatuses() {
  const { token } = useAuth().state;
  const { flagUpdatePatientStatus: flag } = useOnlineMedical().state;
  const checkCard = useCardCheck();

  const statuses = useLoaded(token, async (token) => {
    const { result = [] } = onlineAccepted(await tavroRailsApi.onlineMedical.getAppointmentStatus(token));
    return { entries: result, loadedAt: Date.now() };
  });
  useLostReply(['booking', 'bookingCancellation'], statuses.reload);
  useReturn(statuses.reload);
  const [seenFlag, setSeenFlag] = useState(flag);
  if (seenFlag !== flag) {
    setSeenFlag(flag);
    void statuses.reload();
  }

  // Nobody pays anew while there is an appointment.
  const mayPay = Boolean(statuses.value) && !statuses.value?.entries.some(hasAppointment);
  const card = useLoaded(mayPay ? statuses.value?.loadedAt : undefined, checkCard);
  return {
    entries: statuses.value?.entries,
    loading: { failure: statuses.failure, reload: statuses.reload },
    /** Unknown until the check has ended, and while it doesn't matter. */
    hasCard: mayPay && (card.value !== undefined || card.failure) ? card.value === true : undefined,
  };
}

import { useState } from 'react';
import { SessionEnded } from '@/api/client/SessionEnded';
import { tavroRailsApi } from '@/api/rails';
import { openRoute, returnToRoute } from '@/app/navigation';
import { onlineResultOf, onlineSaved } from '@/app/reply';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { useAwaited, useReturn } from '@/app/useReturn';
import { showAlert } from '@/platform/alert';

/** Loads the appointment, again whenever a screen says that it has changed, and cancels it. */
export function useAppointment(appointmentId: number) {
  const { token } = useAuth().state;
  const { state, dispatch } = useOnlineMedical();
  const { flagUpdatePatientStatus: flag } = state;
  const { onlineMedical } = tavroRailsApi;
  const { value: appointment, ...loading } = useLoaded(appointmentId, async (id) =>
    onlineResultOf(await onlineMedical.getAppointmentDetailById(token, id)),
  );
  useReturn(loading.reload);
  // The link to the call comes after the booking.
  useAwaited(appointment !== undefined && !appointment.meeting_url, loading.reload);
  const [seenFlag, setSeenFlag] = useState(flag);
  if (seenFlag !== flag) {
    setSeenFlag(flag);
    void loading.reload();
  }
  const [isCancelling, run] = useBusy();

  const deleteAppointment = (errorTitle: string) =>
    run(
      async () => {
        try {
          onlineSaved(await onlineMedical.deleteAppointmentById(token, appointmentId));
          dispatch({ type: 'UPDATE_PATIENT_APPOINTMENT_STATUS' });
          return true;
        } catch (error) {
          if (error instanceof SessionEnded) throw error;
          showAlert(errorTitle, failureText(error));
        }
      },
      (isCancelled) => {
        if (!isCancelled) return;
        // There is nothing to come back to.
        returnToRoute('OnlineMedical/OnlineMedicalPatientList');
        openRoute('OnlineMedical/OnlineMedicalCancelReservation');
      },
    );
  return { appointment, loading, isCancelling, deleteAppointment };
}

import { tavroRailsApi } from '@/api/rails';
import { openRoute, returnToRoute } from '@/app/navigation';
import { accepted, resultOf, wasAnswered } from '@/app/reply';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { useAwaited } from '@/app/useReturn';
import { showAlert } from '@/platform/alert';

/** Loads the appointment, and cancels it. */
export function useAppointment(appointmentId: number) {
  const { token } = useAuth().state;
  const { onlineMedical } = tavroRailsApi;
  const { value: appointment, ...loading } = useLoaded(
    appointmentId,
    ['booking', 'bookingCancellation'],
    async (id) => resultOf(await onlineMedical.getAppointmentDetailById(token, id)),
  );
  // The link to the call comes after the booking.
  useAwaited(appointment !== undefined && !appointment.meeting_url, loading.reload);
  const [isCancelling, run] = useBusy({ screen: 'OnlineMedical/OnlineMedicalPatientList' });

  const deleteAppointment = (errorTitle: string) =>
    run(
      async () => {
        try {
          accepted(await onlineMedical.deleteAppointmentById(token, appointmentId), 204);
          return true;
        } catch (error) {
          if (!wasAnswered(error)) throw error;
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

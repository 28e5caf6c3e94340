import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { replaceRoute, type ScreenProps } from '@/app/navigation';
import { onlineResultOf, onlineSaved } from '@/app/reply';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useOnlineMedicalDispatch } from '@/app/stores/onlineMedical';
import { useBusy } from '@/app/useBusy';
import { useIsOpen } from '@/app/useIsOpen';
import { useLoaded } from '@/app/useLoaded';
import { showAlert } from '@/platform/alert';

/** Loads the appointment, again when its registration of an identity card has changed it, and cancels it. */
export function useAppointment({ params }: ScreenProps<'OnlineMedicalAppointmentsDetail'>['route']) {
  const { appointmentId } = params;
  const { token } = useAuth().state;
  const dispatch = useOnlineMedicalDispatch();
  const { onlineMedical } = tavroRailsApi;
  const { value: appointment, ...loading } = useLoaded(appointmentId, async (id) =>
    onlineResultOf(await onlineMedical.getAppointmentDetailById(token, id)),
  );
  const [seenParams, setSeenParams] = useState(params);
  if (seenParams !== params) {
    setSeenParams(params);
    if (params.isShowNumberUrl) void loading.reload();
  }
  const [isCancelling, run] = useBusy();
  const isOpen = useIsOpen();

  const deleteAppointment = (errorTitle: string) =>
    run(async () => {
      try {
        onlineSaved(await onlineMedical.deleteAppointmentById(token, appointmentId));
        // There is nothing to come back to.
        if (isOpen()) replaceRoute('OnlineMedicalCancelReservation');
      } catch (error) {
        showAlert(errorTitle, failureText(error));
      } finally {
        // The reply of a cancel that was made may have got lost: the list tells.
        dispatch({ type: 'UPDATE_PATIENT_APPOINTMENT_STATUS' });
      }
    });
  return { appointment, loading, isCancelling, deleteAppointment };
}

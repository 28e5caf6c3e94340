import { useNavigation } from '@react-navigation/native';
import { tavroRailsApi } from '@/api/rails';
import { ask } from '@/app/ask';
import { openRoute } from '@/app/navigation';
import { accepted, wasAnswered } from '@/app/reply';
import type { Routes } from '@/app/routes';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useCheckPCR } from '@/app/stores/checkPCR';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { useTestsApart } from '../useTests';

/** Books a test, or moves one that is booked. How that ends is told wherever the user is by then. */
export function useReservation() {
  const { token } = useAuth().state;
  const { state } = useCheckPCR();
  const [isBusy, run] = useBusy(useTestsApart());
  const navigation = useNavigation();

  const reserve = (booking: Routes['PCRCheck/ConfirmationOfReservation'], freeText: string) =>
    run(
      async () => {
        const { testReservationId, patientName = '', parentName = '' } = booking;
        const { checkPCR } = tavroRailsApi;
        const patient_id = state.selectedPatientInfo?.id;
        if (!patient_id) return false;
        const slot = {
          patient_id,
          test_schedule_section_id: booking.scheduleSectionId,
          free_input_text: freeText.trim(),
        };
        try {
          const { message } = accepted(
            await (testReservationId
              ? checkPCR.updateReservation(token, {
                  test_reservation: { test_reservation_id: testReservationId, ...slot },
                })
              : checkPCR.createReservation(token, {
                  test_reservation: { ...slot, patient_name: patientName, parent_name: parentName },
                })),
          );
          await ask(IMLocalized('txt_reservation_completed'), message, [
            // Whoever has left isn't led on.
            { text: IMLocalized(navigation.isFocused() ? 'btn_go_to_corona_inspection' : 'txt_OK') },
          ]);
          return true;
        } catch (error) {
          if (!wasAnswered(error)) throw error;
          showAlert(IMLocalized('txt_reservation_could_not_be_executed'), failureText(error), [
            { text: IMLocalized('txt_close') },
          ]);
          return false;
        }
      },
      (isBooked) => isBooked && openRoute('PCRCheck/NewCoronaInspection'),
    );
  return { isBusy, reserve };
}

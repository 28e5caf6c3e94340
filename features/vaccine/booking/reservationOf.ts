import type { VaccinationReservation } from '@/api/rails/vaccine';
import type { RouteParams } from '@/app/routes';

/** What books a slot; the change of a booking names the one that it replaces. */
export function reservationOf({
  vaccineId,
  patientId,
  vaccinationFrequency,
  recordItem,
  inputAreas,
  isFromCancelVaccination,
  vaccinationReservationId,
}: RouteParams<'Vaccine/ReservationConfirmation'>): VaccinationReservation {
  return {
    vaccine_id: vaccineId,
    patient_id: patientId,
    vaccination_frequency: vaccinationFrequency,
    schedule_section_id: recordItem.id,
    free_input_title: '',
    ...(isFromCancelVaccination && {
      isReservationUpdate: true,
      vaccination_reservation_id: vaccinationReservationId,
    }),
    input_areas: inputAreas.map(({ id, input_text = '' }) => ({ input_setting_id: id, input_text })),
  };
}

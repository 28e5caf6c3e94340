import { createStack } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';

/** PCR tests of one member: booking, reception and certificate. */
export default createStack({
  NewCoronaInspection: Placeholder,
  NegativeCertificate: Placeholder,
  AppointmentSchedule: Placeholder,
  HealthInsurance: Placeholder,
  RegisterPCR: Placeholder,
  ConfirmationReservationCode: Placeholder,
  BarCodeScanner: Placeholder,
  VenueNameInput: Placeholder,
  ConfirmationOfReservation: Placeholder,
  ConsentForm: Placeholder,
  ReservationChanging: Placeholder,
  QuestionTestPCR: Placeholder,
  CertificatePDF: Placeholder,
});

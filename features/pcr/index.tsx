import { createStack } from '@/ui/createStack';
import { AppointmentSchedule } from './booking/AppointmentSchedule';
import { BarCodeScanner } from './booking/BarCodeScanner';
import { ConfirmationOfReservation } from './booking/ConfirmationOfReservation';
import { ConsentForm } from './booking/ConsentForm';
import { ReservationChanging } from './booking/ReservationChanging';
import { VenueNameInput } from './booking/VenueNameInput';
import { CertificatePDF } from './certificate/CertificatePDF';
import { NegativeCertificate } from './certificate/NegativeCertificate';
import { QuestionTestPCR } from './check/QuestionTestPCR';
import { RegisterPCR } from './details/RegisterPCR';
import { NewCoronaInspection } from './NewCoronaInspection';
import { ConfirmationReservationCode } from './reception/ConfirmationReservationCode';

/** PCR tests of one member: booking, reception and certificate. */
export default createStack<'PCRCheck'>({
  NewCoronaInspection,
  NegativeCertificate,
  AppointmentSchedule,
  RegisterPCR,
  ConfirmationReservationCode,
  BarCodeScanner,
  VenueNameInput,
  ConfirmationOfReservation,
  ConsentForm,
  ReservationChanging,
  QuestionTestPCR,
  CertificatePDF,
});

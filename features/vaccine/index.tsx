import { createStack } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';
import { VaccineRecord } from './notebook/VaccineRecord';

/** The vaccination notebook, the checks after each dose and the booking of the next one. */
export default createStack({
  VaccineRecord,
  VaccineDetail: Placeholder,
  EnterInformation: Placeholder,
  RegularCheckRecord: Placeholder,
  VaccineChatbot: Placeholder,
  VaccineResultAdvice: Placeholder,
  VaccineReadQrScreen: { component: Placeholder, initialParams: {} },
  VenueDetailsConfirmation: { component: Placeholder, initialParams: {} },
  VaccinationScheduleSelection: { component: Placeholder, initialParams: {} },
  VaccinationCalendarScheduleSelection: { component: Placeholder, initialParams: {} },
  ReservationConfirmation: { component: Placeholder, initialParams: {} },
  CancelReservationConfirmation: { component: Placeholder, initialParams: {} },
});

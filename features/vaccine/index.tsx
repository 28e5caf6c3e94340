import { useConsultation } from '@/app/stores/consultation';
import { openNotebook, VaccineProvider } from '@/app/stores/vaccine';
import { createStack } from '@/ui/createStack';
import { CancelReservationConfirmation } from './booking/CancelReservationConfirmation';
import { ReservationConfirmation } from './booking/ReservationConfirmation';
import { VaccinationCalendarScheduleSelection } from './booking/VaccinationCalendarScheduleSelection';
import { VaccinationScheduleSelection } from './booking/VaccinationScheduleSelection';
import { VaccineReadQrScreen } from './booking/VaccineReadQrScreen';
import { VenueDetailsConfirmation } from './booking/VenueDetailsConfirmation';
import { RegularCheckRecord } from './check/RegularCheckRecord';
import { VaccineChatbot } from './check/VaccineChatbot';
import { VaccineResultAdvice } from './check/VaccineResultAdvice';
import { EnterInformation } from './dose/EnterInformation';
import { VaccineDetail } from './dose/VaccineDetail';
import { VaccineRecord } from './notebook/VaccineRecord';
import { NotebookLoader } from './useNotebook';

const VaccineStack = createStack<'Vaccine'>({
  VaccineRecord,
  VaccineDetail,
  EnterInformation,
  RegularCheckRecord,
  VaccineChatbot,
  VaccineResultAdvice,
  VaccineReadQrScreen,
  VenueDetailsConfirmation,
  VaccinationScheduleSelection,
  VaccinationCalendarScheduleSelection,
  ReservationConfirmation,
  CancelReservationConfirmation,
});

/** The vaccination notebook, the checks after each dose and the booking of the next one. */
export default function Vaccine() {
  const { patient } = useConsultation().state;
  return (
    <VaccineProvider start={openNotebook(patient?.id)}>
      <NotebookLoader>
        <VaccineStack />
      </NotebookLoader>
    </VaccineProvider>
  );
}

import type {
  InterviewQuestion,
  VaccinationRecord,
  VaccinationSlot,
  VaccineEntry,
  VenueInputArea,
} from '@/api/rails/vaccine';
import type { SelectorItem } from '@/app/selectorItem';

interface Dose {
  vaccineId: number;
  patientId: number;
  vaccinationFrequency: number;
}

interface Venue extends Dose {
  venueId: number;
  venueName: string;
  IntervalDaysNextVaccination: number;
  inputAreas: VenueInputArea[];
}

/** Given when a booking is changed */
interface Change {
  isFromCancelVaccination?: boolean;
  vaccinationReservationId?: number;
}

declare module '@/app/routes' {
  interface Routes {
    VaccineRecord: { patientId?: number } | undefined;
    VaccineDetail: { vaccineId: number };
    EnterInformation: {
      vaccine: VaccineEntry;
      vaccination_frequency: number;
      /** None for a new dose */
      vaccinationRecord?: VaccinationRecord;
      isAddNew?: boolean;
      manufacturers: SelectorItem[];
      dateTime?: string;
      remindNextVaccination: SelectorItem[];
      minimumDate?: string | null;
      maximumDate?: string | null;
    };
    RegularCheckRecord: { vaccination_record_id: number; vaccination_frequency: number };
    VaccineChatbot: {
      vaccination_frequency?: number;
      vaccination_regular_check_id: number;
      /** The answers to change */
      vaccinated_medical_interviews_details?: InterviewQuestion[];
    };
    VaccineResultAdvice: { vaccination_regular_check_id: number; vaccination_frequency?: number };
    VaccineReadQrScreen: Dose;
    VenueDetailsConfirmation: Venue;
    VaccinationScheduleSelection: Venue & Change;
    VaccinationCalendarScheduleSelection: Venue & Change;
    ReservationConfirmation: Omit<Venue, 'venueId' | 'IntervalDaysNextVaccination'> &
      Change & { recordItem: VaccinationSlot };
    CancelReservationConfirmation: Dose & { vaccineRecordId: number; IntervalDaysNextVaccination: number };
  }
}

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
    'Vaccine/VaccineRecord': { patientId?: number } | undefined;
    'Vaccine/VaccineDetail': { vaccineId: number };
    'Vaccine/EnterInformation': {
      vaccine: VaccineEntry;
      vaccination_frequency: number;
      /** None for a new dose */
      vaccinationRecord?: VaccinationRecord;
      isAddNew?: boolean;
      manufacturers: SelectorItem[];
      /** None for the present moment, which goes on until another one is chosen */
      dateTime?: string | null;
      remindNextVaccination: SelectorItem[];
      minimumDate?: string | null;
      maximumDate?: string | null;
    };
    'Vaccine/RegularCheckRecord': { vaccination_record_id: number; vaccination_frequency: number };
    'Vaccine/VaccineChatbot': {
      vaccination_frequency?: number;
      vaccination_regular_check_id: number;
      /** The answers to change */
      vaccinated_medical_interviews_details?: InterviewQuestion[];
    };
    'Vaccine/VaccineResultAdvice': { vaccination_regular_check_id: number; vaccination_frequency?: number };
    'Vaccine/VaccineReadQrScreen': Dose;
    'Vaccine/VenueDetailsConfirmation': Venue;
    'Vaccine/VaccinationScheduleSelection': Venue & Change;
    'Vaccine/VaccinationCalendarScheduleSelection': Venue & Change;
    'Vaccine/ReservationConfirmation': Omit<Venue, 'venueId' | 'IntervalDaysNextVaccination'> &
      Change & { recordItem: VaccinationSlot };
    'Vaccine/CancelReservationConfirmation': Dose & {
      vaccineRecordId: number;
      IntervalDaysNextVaccination: number;
    };
  }
}

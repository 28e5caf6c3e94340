import type { TestRecord } from '@/api/rails/checkPCR';
import type { SelectorItem } from '@/app/selectorItem';
import type { PickedDates } from './check/dateAnswers';

interface Venue {
  venueName: string;
  venueId: number;
  freeInputAreaTitle?: string;
  freeInputArea?: boolean;
}

declare module '@/app/routes' {
  interface Routes {
    NewCoronaInspection: { patientId?: number } | undefined;
    NegativeCertificate: { test_record_id: number };
    AppointmentSchedule: Venue & { freeInputText?: string; testReservationId?: number };
    RegisterPCR: { birthday?: string; gender?: SelectorItem[] } | undefined;
    ConfirmationReservationCode: { testRecord: TestRecord };
    BarCodeScanner: undefined;
    VenueNameInput: Venue;
    ConfirmationOfReservation: Omit<Venue, 'venueId'> & {
      scheduleSectionId: number;
      freeInputText?: string;
      dateTime: string;
      title: string;
      /** The booking to change */
      testReservationId?: number;
      isConfirmed?: boolean;
      patientName?: string;
      parentName?: string;
    };
    /** Without a test the names are typed and agreed to. */
    ConsentForm: { testRecord?: TestRecord } | undefined;
    ReservationChanging: { test_record_id: number };
    QuestionTestPCR: { test_record_id: number } & PickedDates;
    CertificatePDF: { certPdfLink: string };
  }
}

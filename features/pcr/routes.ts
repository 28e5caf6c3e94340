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
    'PCRCheck/NewCoronaInspection': { patientId?: number } | undefined;
    'PCRCheck/NegativeCertificate': { test_record_id: number };
    'PCRCheck/AppointmentSchedule': Venue & { freeInputText?: string; testReservationId?: number };
    'PCRCheck/RegisterPCR': { birthday?: string; gender?: SelectorItem[] } | undefined;
    'PCRCheck/ConfirmationReservationCode': { testRecord: TestRecord };
    'PCRCheck/BarCodeScanner': undefined;
    'PCRCheck/VenueNameInput': Venue;
    'PCRCheck/ConfirmationOfReservation': Omit<Venue, 'venueId'> & {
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
    'PCRCheck/ConsentForm': { testRecord?: TestRecord } | undefined;
    'PCRCheck/ReservationChanging': { test_record_id: number };
    'PCRCheck/QuestionTestPCR': { test_record_id: number } & PickedDates;
    'PCRCheck/CertificatePDF': { certPdfLink: string };
  }
}

import { get, path, post, put } from '../client/call';
import { factory } from '../client/factory';
import { json, tokenAlways, tokenIfSet, truthy, type ApiEnvelope, type Id, type Token } from './rows';

/** What the test provider knows of a member. */
export interface PCRPatientInfo {
  id: number;
  first_name: string;
  last_name: string;
  gender?: number;
  date_of_birth: string;
  /** Empty until the member's details are registered */
  postal_code?: string | null;
  address_1?: string | null;
  address_2?: string | null;
  parent_name?: string | null;
  contact_no?: string | null;
  /** "+" and the calling code */
  country_code?: string | null;
  passport_number?: string | null;
  /** "/assets/patient.png" stands for no picture */
  hicr_pic?: string | null;
  renewal_certificate_pic?: string | null;
}

export interface TestVenue {
  id: number;
  name: string;
  /** Whether the venue asks for a free text at booking, and its label */
  free_input_area: boolean;
  free_input_area_title?: string;
}

export interface TestRecord {
  test_record_id: number;
  /** 1 positive, 2 negative, 3 result awaited, 4 booked, 5 interview confirmed, 6 received at the venue */
  test_result_type_id: number;
  test_result_type: string;
  test_type: string;
  reservation_date: string;
  reservation_code: string;
  test_venue_name: string;
  is_physical_condition_checked: boolean;
  patient_name?: string;
  parent_name?: string;
}

export interface TestSlot {
  id: number;
  title: string;
  /** "YYYY-MM-DD" */
  date: string;
  start_time: string;
  reserved_slot: number;
  max_slot_size: number;
}

export interface TestReservation {
  test_reservation: {
    /** The reservation being changed */
    test_reservation_id?: number;
    patient_id: number;
    test_schedule_section_id: number;
    free_input_text: string;
    patient_name?: string;
    parent_name?: string;
  };
}

export interface TestReservationDetail {
  name: string;
  test_venue_id: number;
  start_time: string;
  free_input_area: boolean;
  free_input_area_title?: string;
  free_input_text?: string;
  test_reservation_id: number;
}

export interface TestCertification {
  cerf_pdf: string;
  last_name?: string;
  first_name?: string;
  date_of_birth?: string;
  passport_number?: string;
  created_at?: string;
  test_type_name?: string;
  test_hospital_name?: string;
  test_doctor_name?: string;
  test_hospital_code?: string;
  test_hospital_address?: string;
  test_hospital_phone_number?: string;
}

export interface TestHealthCheckQuestion {
  id: number;
  question_number: number;
  question_text: string;
  option_type: string;
  options: { id: number; answer_text: string; option_type: string }[];
}

export interface TestHealthCheckAnswer {
  question_id: number;
  question_number: number;
  answer_id: number[];
  additional_comment?: string;
  select_date?: string;
  number_of_day?: number;
}

export interface TestConsent {
  /** Place on the consent screen, 1 to 4 */
  position: number;
  position_order: number;
  options: {
    title?: string;
    content?: string;
    title_style: string;
    link_style: string;
    link_key?: string;
    link?: string;
  }[];
}

export const CheckPCRApiFactory = factory({
  getPatientInfo: (token: Token, params: { patient_id: Id }) =>
    get<ApiEnvelope<PCRPatientInfo>>('patients/get_patient_information', {
      query: [['id', params.patient_id], ...truthy(params, 'patient_id')],
      headers: tokenIfSet(token),
    }),
  connectToVenue: (token: Token, { venue_code }: { venue_code: string }) =>
    get<ApiEnvelope<TestVenue>>('test_pcrs/connect_to_venue', {
      query: [['venue_code', venue_code]],
      headers: tokenIfSet(token),
    }),
  getTestRecords: (token: Token, { patient_id }: { patient_id: Id }) =>
    get<ApiEnvelope<{ test_records?: TestRecord[] }>>('test_records', {
      query: [['patient_id', patient_id]],
      headers: tokenIfSet(token),
    }),
  getTestRecordDetail: (token: Token, { test_record_id }: { test_record_id: Id }) =>
    get<ApiEnvelope<TestRecord>>(path`test_records/${test_record_id}`, { headers: tokenIfSet(token) }),
  cancelReservation: (token: Token, { test_reservation_id }: { test_reservation_id: Id }) =>
    put<ApiEnvelope>('test_pcrs/slot_register_cancel', {
      query: [['test_reservation_id', test_reservation_id]],
      headers: tokenIfSet(token),
      once: 'bookingCancellation',
    }),
  createReservation: (token: Token, reservation?: TestReservation) =>
    post<ApiEnvelope>('test_reservations', {
      headers: tokenIfSet(token),
      body: { json: reservation },
      once: 'booking',
    }),
  updateReservation: (token: Token, reservation?: TestReservation) =>
    put<ApiEnvelope>('test_reservations', {
      headers: tokenIfSet(token),
      body: { json: reservation },
      once: 'booking',
    }),
  slotShow: (token: Token, { test_record_id }: { test_record_id: Id }) =>
    get<ApiEnvelope<TestReservationDetail>>('test_pcrs/slot_show', {
      query: [['test_record_id', test_record_id]],
      headers: tokenIfSet(token),
    }),
  updatePatientInformation: (token: Token, form: FormData) =>
    post<ApiEnvelope>('patients/update_patient_information', {
      headers: tokenIfSet(token),
      body: { form },
      repeats: 'member',
    }),
  /** The day as "YYYY-MM-DD". */
  getSlotAppointmentByVenue: (token: Token, venueId: Id, date: string) =>
    get<ApiEnvelope<{ slot_detail?: TestSlot[] }>>('test_pcrs/slot_detail', {
      query: [
        ['test_venue_id', venueId],
        ['date', date],
      ],
      headers: tokenIfSet(token),
    }),
  getCertificateTestByRecordId: (token: Token, recordId: Id) =>
    get<ApiEnvelope<{ test_certification?: TestCertification }>>('test_certifications', {
      query: [['test_record_id', recordId]],
      headers: tokenIfSet(token),
    }),
  updateTestReservationStatus: (
    token: Token,
    recordId: Id,
    status?: { test_result_type_id: number; app_language_id: string },
  ) =>
    post<ApiEnvelope>(path`test_records/${recordId}/update_test_result_type`, {
      headers: tokenAlways(token),
      body: { json: status },
      repeats: 'booking',
    }),
  getCheckQuestions: (token: Token, params: { patient_id?: Id; language_code?: string }) =>
    get<ApiEnvelope<TestHealthCheckQuestion[]>>('test_health_check_questions', {
      query: truthy(params, 'patient_id', 'language_code'),
      headers: { ...json, ...tokenIfSet(token) },
    }),
  submitTestHealthChecks: (
    token: Token,
    patientId: Id,
    answers?: { test_record_id: number; test_health_check_answers_attributes: TestHealthCheckAnswer[] },
  ) =>
    post<ApiEnvelope>(path`patients/${patientId}/submit_test_health_checks`, {
      headers: tokenIfSet(token),
      body: { json: answers },
      once: 'check',
    }),
  getTestConsents: (token: Token, params: { test_hospital_id?: Id }) =>
    get<ApiEnvelope<TestConsent[]>>('test_consents', {
      query: truthy(params, 'test_hospital_id'),
      headers: { ...json, ...tokenIfSet(token) },
    }),
});

import { get, post, put } from '../client/call';
import { factory } from '../client/factory';
import { json, tokenAlways, tokenIfSet, truthy, type ApiEnvelope, type Id, type Token } from './rows';

/** How a dose stands: `ALREADY` is reserved, `GIVE` was given and another follows, `FINISH` was the last. */
export const RecordStatus = { ERROR: 0, ALREADY: 1, GIVE: 2, FINISH: 3, CANCEL: 4 } as const;

/** What a vaccine asks for: the answer to a check that has arrived, or the record of a dose. */
export const REGULAR_STATUS = { WRONG: 0, HAS_ARRIVED: 1, NO_REGULAR: 2, REGISTER: 3 } as const;

/** The vaccine notebook of one member. */
export interface VaccineNotebook {
  vaccines: VaccineEntry[];
  next_vaccination: NextVaccination[];
}

export interface VaccineEntry {
  vaccine_id: number;
  vaccine_name_text: string;
  vaccine_category_text: string;
  vaccine_description: string;
  /** Doses of the course */
  number_of_vaccination: number;
  vaccination_interval_days: number;
  /** One of `REGULAR_STATUS` */
  regular_check_status: number;
  vaccination_records: VaccinationRecord[];
}

export interface NextVaccination {
  vaccine_id: number;
  vaccine_name_text: string;
  vaccination_interval_days: number;
  next_vaccination_records: VaccinationRecord[];
}

export interface VaccinationRecord {
  vaccination_record_id: number;
  vaccine_id: number;
  /** Number of the dose, from 1 */
  vaccination_frequency: number;
  vaccination_date?: string | null;
  reservation_date?: string | null;
  /** One of `RecordStatus` */
  vaccination_record_status: number;
  manufacturer?: Manufacturer | null;
  /** Address of the certificate's photo */
  vaccination_evidence?: string | null;
  regular_check_status?: boolean | number;
}

export interface Manufacturer {
  manufacturer_id: number;
  manufacturer_name_text: string;
}

/** The checks that follow a dose. */
export interface RegularChecks {
  vaccine_name_text: string;
  vaccine_category_text: string;
  vaccination_regular_checks?: {
    vaccination_regular_check_id: number;
    vaccination_regular_check_date: string;
    /** True once answered */
    vaccination_regular_check_status: boolean;
    vaccination_regular_check_text: string;
  }[];
}

export interface InterviewQuestion {
  question_id: number;
  question_text: string;
  question_number: number;
  /** In a result, as are the marks on the answers */
  additional_comment?: string | null;
  answers: {
    answer_id: number;
    answer_text: string;
    position: number;
    is_answered_flg?: boolean;
    vaccinated_medical_interview_id?: number | null;
  }[];
}

export interface InterviewResult {
  vaccinated_medical_interviews: {
    vaccination_regular_check_id: number;
    vaccination_regular_check_date: string;
    patient_name_text: string;
    vaccine_name_text: string;
    manufacturer_name_text: string | null;
    vaccination_date: string;
    symptoms?: string[];
  };
  vaccinated_medical_interviews_details?: InterviewQuestion[];
  advices?: { symptom: string; advice: string }[];
}

interface InterviewAnswers<Answer> {
  app_language_id: string;
  vaccination_regular_check_id: number;
  vaccinated_medical_interviews: Answer[];
}

/** One entry a question */
export type NewInterviewAnswers = InterviewAnswers<{
  question_id: number;
  answer_ids: { answer_id: number }[];
  additional_comment: string;
}>;

/** One entry a chosen answer, each on a stored row while there are any; the rows left over lose their answer. */
export type ChangedInterviewAnswers = InterviewAnswers<{
  vaccinated_medical_interview_id: number | null;
  answer_id: number | null;
  question_id: number;
  additional_comment: string;
}>;

type Language = { app_language_id?: string };

export const VaccineApiFactory = factory({
  getVaccines: (token: Token, params: Language & { patient_id?: Id }) =>
    get<ApiEnvelope<VaccineNotebook>>('vaccines', {
      query: truthy(params, 'app_language_id', 'patient_id'),
      headers: tokenIfSet(token),
    }),
  getManufacturers: (token: Token, language?: string) =>
    get<ApiEnvelope<Manufacturer[]>>('manufacturers', {
      query: [['app_language_id', language, 'truthy']],
      headers: tokenIfSet(token),
    }),
  getVaccinationRecords: (token: Token, params: Language & { patient_id?: Id; vaccine_id?: Id }) =>
    get('vaccination_records', {
      query: truthy(params, 'app_language_id', 'patient_id', 'vaccine_id'),
      headers: tokenIfSet(token),
    }),
  postInoculation: (token: Token, form: FormData) =>
    post<ApiEnvelope>('vaccination_records', { headers: tokenIfSet(token), body: { form }, once: 'dose' }),
  putInoculation: (token: Token, form: FormData) =>
    put<ApiEnvelope>('vaccination_records', { headers: tokenAlways(token), body: { form }, repeats: 'dose' }),
  /** With `graph_display_status` 1 the home shows the organisation's vaccination graph. */
  getVaccineInoculationRate: (token: Token, params: Language & { company_id?: Id }) =>
    get<ApiEnvelope<{ graph_display_status: number }>>('vaccination_records/get_inoculated_patient_rate', {
      query: truthy(params, 'app_language_id', 'company_id'),
      headers: tokenIfSet(token),
    }),
  getVaccinationRegularCheck: (token: Token, params: Language & { vaccination_record_id?: Id }) =>
    get<ApiEnvelope<RegularChecks>>('vaccination_regular_checks', {
      query: truthy(params, 'app_language_id', 'vaccination_record_id'),
      headers: tokenIfSet(token),
    }),
  getVaccineInterviewQuestion: (token: Token, params: Language & { vaccination_frequency?: number }) =>
    get<ApiEnvelope<InterviewQuestion[]>>('vaccinated_medical_interviews/get_interview_questions_answers', {
      query: truthy(params, 'app_language_id', 'vaccination_frequency'),
      headers: tokenIfSet(token),
    }),
  postVaccineChatbot: (token: Token, answers?: NewInterviewAnswers) =>
    post<ApiEnvelope>('vaccinated_medical_interviews', {
      headers: tokenAlways(token),
      body: { json: answers },
      once: 'check',
    }),
  putVaccineChatbot: (token: Token, answers?: ChangedInterviewAnswers) =>
    put<ApiEnvelope>('vaccinated_medical_interviews', {
      headers: tokenAlways(token),
      body: { json: answers },
      once: 'check',
    }),
  /** Here the envelope's `status` is the answer, with the codes of a vaccine's `regular_check_status`. */
  getVaccinationRegularCheckStatus: (token: Token, params: Language & { patient_id?: Id }) =>
    get<ApiEnvelope>('vaccination_records/get_regular_check_status', {
      query: truthy(params, 'app_language_id', 'patient_id'),
      headers: tokenIfSet(token),
    }),
  getVaccinationInterviewResult: (token: Token, params: Language & { vaccination_regular_check_id?: Id }) =>
    get<ApiEnvelope<InterviewResult>>('vaccinated_medical_interviews', {
      query: truthy(params, 'app_language_id', 'vaccination_regular_check_id'),
      headers: tokenIfSet(token),
    }),
  getVaccinationGraphResult: (
    token: Token,
    params: Language & { number_of_days?: number; location?: string },
  ) =>
    get<ApiEnvelope<object>>('vaccine_graph_datas', {
      query: truthy(params, 'app_language_id', 'number_of_days', 'location'),
      headers: tokenIfSet(token),
    }),
  deleteInoculationRecord: (token: Token, recordId: Id) =>
    put<ApiEnvelope>('vaccination_records/cancel', {
      query: [['vaccination_record_id', recordId]],
      headers: tokenAlways(token, { 'Content-Type': 'multipart/form-data' }),
      once: 'dose',
    }),
});

/** A free-text field that a venue asks the person booking to fill in. */
export interface VenueInputArea {
  id: number;
  title: string;
  is_publish: boolean;
  is_required: boolean;
  /** In a booking, what was entered */
  input_text?: string;
}

export interface VaccinationVenue {
  id: number;
  name: string;
  next_vaccination_interval_days: number;
  input_areas?: VenueInputArea[];
}

export interface VaccinationSlot {
  id: number;
  title: string;
  /** "YYYY-MM-DD" */
  date: string;
  slot_time: string;
  reserved_slot: number;
  max_slot_size: number;
}

export interface VaccinationReservation {
  vaccine_id: number;
  patient_id: number;
  vaccination_frequency: number;
  schedule_section_id: number;
  free_input_title: string;
  /** True, with the booking's id, when a booking is being changed. */
  isReservationUpdate?: boolean;
  vaccination_reservation_id?: number;
  input_areas: { input_setting_id: number; input_text: string }[];
}

/** The booking of one dose. */
export interface SlotShowDetails {
  name: string;
  start_time: string;
  venue_id: number;
  vaccination_reservation_id: number;
  title: string;
  free_input_title: string;
  input_areas?: VenueInputArea[];
}

export const VaccinationApiFactory = factory({
  connectWithVenueUsingVenueCode: (token: Token, venueCode: string, patientId: Id) =>
    get<ApiEnvelope<VaccinationVenue>>('covid_vaccines/connect_to_venue', {
      query: [
        ['venue_code', venueCode],
        ['patient_id', patientId],
      ],
      headers: tokenAlways(token, json),
    }),
  /** An empty date asks for the slots of any day. */
  getVaccinationSlotDetailsAPI: (token: Token, venueId: Id, date: string, page: number) =>
    get<ApiEnvelope<{ slot_detail?: VaccinationSlot[] }>>('covid_vaccines/slot_detail', {
      query: [
        ['date', date],
        ['page', page],
        ['venue_id', venueId],
      ],
      headers: tokenAlways(token, json),
    }),
  vaccinationConfirmReservationsAPI: (
    token: Token,
    body: { vaccination_reservation: VaccinationReservation },
  ) =>
    (body.vaccination_reservation.isReservationUpdate ? put : post)<ApiEnvelope>('vaccination_reservations', {
      headers: tokenAlways(token),
      body: { json: body },
      once: 'booking',
    }),
  cancelVaccinationReservationsAPI: (token: Token, reservationId: Id) =>
    put<ApiEnvelope>('covid_vaccines/slot_register_cancel', {
      query: [['vaccination_reservation_id', reservationId]],
      headers: tokenAlways(token, json),
      once: 'bookingCancellation',
    }),
  getSlotShowDetailsAPI: (token: Token, recordId: Id) =>
    get<ApiEnvelope<SlotShowDetails>>('covid_vaccines/slot_show', {
      query: [['vaccination_record_id', recordId]],
      headers: tokenAlways(token, json),
    }),
});

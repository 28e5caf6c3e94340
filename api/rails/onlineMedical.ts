import { del, get, patch, path, post, put } from '../client/call';
import { factory } from '../client/factory';
import { json, tokenAlways, tokenIfGiven, type ApiEnvelope, type Id, type Token } from './rows';

/** The online-medical API's own envelope: `status` 200 read, 204 saved, anything else a refusal. */
export type OnlineMedicalReply<Result = unknown> = { status: number; result?: Result; message?: string };

export interface AppointmentStatusEntry {
  patient_id: number;
  can_online_medical: boolean;
  appointment: { id: number; date: string } | null;
}

export interface AppointmentRecord {
  /** Also the reservation number that the user sees. */
  id: number;
  /** "YYYY-MM-DD" */
  date: string;
  start_time: string;
  end_time: string;
  meeting_url?: string;
  is_mynumber?: boolean;
  mynumber_url?: string | null;
}

export interface OnlineHospital {
  hospital_id: number;
  name: string;
  can_appoint: boolean;
  /** Places left today. */
  appointment_slot: number;
  /** When today's places can be booked. */
  deadline_start_time: string;
  deadline_end_time: string;
  /** When the hospital sees patients online today. */
  reception_start_time: string;
  reception_end_time: string;
  is_pre_interview_required: boolean;
  agree_repo_hospital_id: number;
  mynumber_url?: string;
}

export interface ScheduleSlot {
  time_id: number;
  start_time: string;
  end_time: string;
  /** Places left. */
  slot: number;
}

export type ScheduleDay = { date: string; date_id: number; schedules: ScheduleSlot[] };

export interface PreInterviewQuestion {
  id: number;
  question_text: string;
  /** "selection", "checkbox", "facescale", "numeric", "numeric_range", "date" or "timestamp" */
  option_type: string;
  is_required: boolean;
  question_number: number;
  /** The answer type "free_text" asks for a comment. */
  options: { id: number; option_text: string; additional_info?: { answer_type?: string } | null }[];
  current_answers?: {
    selected_option_id?: number | null;
    free_text?: string | null;
    numeric_value?: number | null;
    date_value?: string | null;
  }[];
}

export interface PreInterviewAnswerBody {
  pre_interview: {
    option_ids?: number[];
    option_id?: number;
    question_id: number;
    question_number: number;
    free_text?: string;
    numeric_value?: number;
    date_value?: string;
  }[];
}

export interface AppointmentBody {
  appointment: {
    time_id: number;
    date_id: number;
    agree_repo_patient_id: number;
    agree_repo_hospital_id: number;
    agree_repo_consultation_id?: number;
    pre_interview_id?: number;
    is_mynumber: boolean;
  };
}

/** What the payment service's sheet needs to save a card. */
export type CardSetupResult = { setupIntent?: string; ephemeralKey: string; customer: string };

export interface FinishedAppointment {
  date?: string;
  hospital_name?: string;
  doctor_name?: string;
  chief_complaint?: string;
  prescriptions?: {
    basic_dosage?: string;
    medicine_name?: string;
    amount?: number | string;
    medicine_unit?: string;
    usage?: string;
    supply?: string;
  }[];
  total_fee?: number | null;
}

/** Of one member */
export interface FinishedAppointments {
  patient_id: Id;
  finished_appointments?: FinishedAppointment[];
}

export const IntentionQuestionType = { CHECKBOX: 'checkbox', SELECT: 'select' } as const;

export interface IntentionQuestion {
  id: number;
  title: string;
  display_order: number;
  /** One of `IntentionQuestionType`. */
  question_type: string;
  is_comment_allowed?: boolean;
  intention_answers: {
    id: number;
    title: string;
    is_comment_allowed?: boolean;
    is_comment_required?: boolean;
  }[];
}

export interface IntentionAnswerRecord {
  intention_question_id: number;
  comment?: string | null;
  created_at: string;
  intention_answers?: { id: number; title: string; comment?: string | null }[];
}

export type IntentionHistoryItem = IntentionAnswerRecord & {
  intention_question_title: string;
  intention_question_display_order: number;
};

export interface IntentionHistoryBody {
  patient_id: number;
  question_answers: {
    intention_question_id: number;
    comment?: string | null;
    intention_answers: { intention_answer_id: number; comment?: string | null }[];
  }[];
}

const accept = { ...json, Accept: '*/*' };

/** Online care, and on the main API the wishes for one's care in old age ("intentions"). */
export const OnlineMedicalApiFactory = factory({
  getAppointmentStatus: (token: Token) =>
    get<OnlineMedicalReply<AppointmentStatusEntry[]>>('/appointments', {
      headers: tokenIfGiven(token, accept),
    }),
  getAppointmentDetailById: (token: Token, id: Id) =>
    get<OnlineMedicalReply<AppointmentRecord>>(path`/appointments/${id}`, {
      headers: tokenIfGiven(token, accept),
    }),
  deleteAppointmentById: (token: Token, id: Id) =>
    del<OnlineMedicalReply>(path`/appointments/${id}`, {
      headers: tokenIfGiven(token, accept),
      once: 'bookingCancellation',
    }),
  getOnlineHospitals: (token: Token) =>
    get<OnlineMedicalReply<OnlineHospital[]>>('/online_hospitals', { headers: tokenIfGiven(token, accept) }),
  getQuestionList: (token: Token, patientId: Id) =>
    get<OnlineMedicalReply<PreInterviewQuestion[]>>('/pre_interviews/new', {
      query: [['patient_id', patientId]],
      headers: tokenIfGiven(token, accept),
    }),
  getAnswerList: (token: Token, interviewId: Id) =>
    get<OnlineMedicalReply<{ questions_answers: PreInterviewQuestion[] }>>(
      path`/pre_interviews/${interviewId}`,
      { headers: tokenIfGiven(token, accept) },
    ),
  postUserCreditCard: (token: Token) =>
    post<OnlineMedicalReply<CardSetupResult>>('/users/credit_card', {
      headers: tokenIfGiven(token, accept),
      repeats: true,
    }),
  getUserCreditCard: (token: Token) =>
    get<OnlineMedicalReply<{ customer: string }>>('/users/credit_card', {
      headers: tokenIfGiven(token, accept),
    }),
  /** The server asks the payment service: the app holds no key that could. */
  getListCard: (token: Token, customer: string) =>
    get<{ data?: unknown[] }>('/payment_methods', {
      query: [
        ['type', 'card'],
        ['limit', 3],
        ['customer', customer],
      ],
      headers: tokenIfGiven(token, accept),
    }),
  getMedicalAppointmentsHistory: (token: Token) =>
    get<OnlineMedicalReply<FinishedAppointments[]>>('/appointments/finished', {
      headers: tokenIfGiven(token, accept),
    }),
  getPreInterview: (token: Token, patientId: Id) =>
    get<OnlineMedicalReply<{ id?: number }>>(path`/patients/${patientId}/pre_interviews`, {
      headers: tokenIfGiven(token, accept),
    }),
  postTemperature: (token: Token, patientId: Id, answers: PreInterviewAnswerBody) =>
    post<OnlineMedicalReply<{ pre_interview_id: number }>>(path`/patients/${patientId}/pre_interviews`, {
      headers: tokenAlways(token, accept),
      body: { json: answers },
      once: 'answer',
    }),
  putTemperature: (token: Token, interviewId: Id, answers: PreInterviewAnswerBody) =>
    put<OnlineMedicalReply<{ pre_interview_id: number }>>(path`/pre_interviews/${interviewId}`, {
      headers: tokenAlways(token, accept),
      body: { json: answers },
      repeats: true,
    }),
  patchRegisterMyNumber: (token: Token, id: Id) =>
    patch<OnlineMedicalReply>(path`/appointments/${id}/register_mynumber`, {
      headers: tokenAlways(token, accept),
      repeats: 'booking',
    }),
  postAppointment: (token: Token, appointment: AppointmentBody) =>
    post<OnlineMedicalReply<AppointmentRecord>>('/appointments', {
      headers: tokenAlways(token, accept),
      body: { json: appointment },
      once: 'booking',
    }),
  getOnlineScheduleTime: (token: Token, hospitalId: Id, day: string) =>
    get<OnlineMedicalReply<ScheduleDay[]>>('/schedules', {
      query: [
        ['start_date', day],
        ['end_date', day],
        ['hospital_id', hospitalId],
      ],
      headers: tokenIfGiven(token, accept),
    }),
  getIntentionQuestions: (token: Token) =>
    get<ApiEnvelope<IntentionQuestion[]>>('/intention_questions', { headers: tokenIfGiven(token, accept) }),
  getIntentionAnswersByPatient: (token: Token, patientId: Id) =>
    get<ApiEnvelope<IntentionAnswerRecord[]>>('/intention_histories/get_intention_by_patient', {
      query: [['patient_id', patientId]],
      headers: tokenIfGiven(token, accept),
    }),
  getAllHistoryIntentionAnswerByPatient: (token: Token, patientId: Id, page: number, perPage: number) =>
    get<ApiEnvelope<IntentionHistoryItem[]>>('/intention_histories', {
      query: [
        ['patient_id', patientId],
        ['page', page],
        ['per_page', perPage],
      ],
      headers: tokenIfGiven(token, accept),
    }),
  postIntentionQuestionHistory: (token: Token, history: IntentionHistoryBody) =>
    post<ApiEnvelope>('/intention_histories', {
      headers: tokenAlways(token, accept),
      body: { json: history },
      once: 'wish',
    }),
  deleteAllHistoryIntentionQuestionAnswers: (token: Token, patientId: Id) =>
    del<ApiEnvelope>('/intention_histories/destroy_all_by_patient', {
      headers: tokenAlways(token, accept),
      body: { json: { patient_id: patientId } },
      once: 'wish',
    }),
});

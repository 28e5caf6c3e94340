import { get, post, put } from '../client/call';
import { factory } from '../client/factory';
import { json, tokenAlways, tokenIfSet, type ApiEnvelope, type Id, type Token } from './rows';

/** A mental health observation that an organisation asks of a member. `rquester_name` is the server's spelling. */
export interface MentalCheckRequest {
  mental_check_request_id: number;
  mental_request_title: string;
  start_time: string;
  end_time: string;
  rquester_name?: string;
}

export interface MentalCheckQuestion {
  question_id: number;
  question_title: string;
  mental_check_answers: MentalCheckChoice[];
}

export interface MentalCheckChoice {
  answer_id: number;
  answer_title: string;
}

export interface MentalCheckAnswers {
  patient_id: number;
  mental_check_request_id: number;
  mental_check_response_details: { mental_check_question_id: number; mental_check_answer_id: number }[];
}

export interface MentalCheckHistory {
  /** Names the result */
  mental_check_request_patient_id: number;
  mental_request_title: string;
  start_time: string;
  respond_date: string;
  rquester_name?: string;
  avatar_url?: string;
  is_high_stress: boolean;
}

export interface MentalCheckResult {
  patient_id: number;
  consult_flag: boolean;
  is_counsel_done: boolean;
  details?: { category_name: string; detail: string; is_high_mental_check_stress: boolean }[];
}

export const MentalCheckApiFactory = factory({
  getMentalCheckList: (token: Token, patientId?: Id) =>
    get<ApiEnvelope<MentalCheckRequest[]>>('/mental_check_request', {
      query: [['patient_id', patientId, 'set']],
      headers: tokenIfSet(token, json),
    }),
  getMentalCheckQuestions: (token: Token, requestId?: Id, language?: string) =>
    get<ApiEnvelope<MentalCheckQuestion[]>>('/mental_check_questions', {
      query: [
        ['mental_check_request_id', requestId, 'set'],
        ['language_code', language, 'set'],
      ],
      headers: tokenIfSet(token, json),
    }),
  postMentalCheck: (token: Token, answers?: MentalCheckAnswers) =>
    post<ApiEnvelope<{ mental_check_request_patient_id: number }>>('/mental_check', {
      headers: tokenAlways(token),
      body: { json: answers },
      once: 'check',
    }),
  getMentalCheckHistories: (token: Token, patientId?: Id) =>
    get<ApiEnvelope<MentalCheckHistory[]>>('/mental_check_histories', {
      query: [['patient_id', patientId, 'set']],
      headers: tokenIfSet(token, json),
    }),
  getMentalCheckDetail: (token: Token, resultId?: Id) =>
    get<ApiEnvelope<MentalCheckResult>>('/mental_check_histories/mental_check_category_detail', {
      query: [['mental_check_request_patient_id', resultId, 'set']],
      headers: tokenIfSet(token, json),
    }),
  /** The member's wish for a counsellor. `main_status` 200 says that it was recorded. */
  sendMentalCheckConsultations: (token: Token, resultId: Id, consultFlag: number) =>
    put<{ main_status?: number } | undefined>('/mental_check_histories/send_mental_check_consultations', {
      query: [
        ['mental_check_request_patient_id', resultId],
        ['consult_flag', consultFlag],
      ],
      headers: tokenAlways(token, json),
      direct: true,
      once: 'staffRequest',
    }),
});

import { del, get, path, post, put } from '../client/call';
import { factory } from '../client/factory';
import type { ConsultationActivity, ConsultationDetail } from './consultationDetail';
import {
  tokenAlways,
  tokenIfGiven,
  tokenIfSet,
  type ApiEnvelope,
  type Id,
  type ResultsEnvelope,
  type Token,
} from './rows';

interface DoctorFeedback {
  doctor_feed_back: {
    doctor_feed_back_answers_attributes: {
      doctor_feed_back_question_id: number;
      answer_rate?: number;
      answer_text?: string;
    }[];
    doctor_id?: number;
  };
}

/** A school member's request; `type`: 0 to the chosen teachers, 1 to the school counsellor. */
type ConsultationRequest = { patient_id?: Id; teacher_ids: number[]; content: string; type: number };

const needed = (field: string, value: unknown, operation: string): [string, unknown, string] => [
  field,
  value,
  `Required parameter ${field} was null or undefined when call ${operation}`,
];

const NO_TOKEN = 'Required authorization latitude was null or undifined when calling';

export const ConsultationsApiFactory = factory({
  consultations: (token: Token, page: number, patientId?: Id) =>
    get<ResultsEnvelope<ConsultationDetail[]>>('/consultations', {
      need: [
        ['page', page, 'Required page latitude was null or undifined when calling consultations.'],
        ['authorization', token, `${NO_TOKEN} consultations.`],
      ],
      query: [
        ['page', page],
        ['patient_id', patientId, 'given'],
      ],
      headers: tokenIfSet(token),
    }),
  singleConsultation: (id: Id, token: Token) =>
    get<ApiEnvelope<ConsultationDetail>>(path`/consultations/${id}`, {
      need: [needed('id', id, 'singleConsultation')],
      headers: tokenIfSet(token),
    }),
  deleteConsultation: (id: Id, token: Token) =>
    del(path`/consultatiaons/${id}`, {
      need: [needed('id', id, 'singleConsultation')],
      headers: tokenIfSet(token),
      once: 'consultation',
    }),
  postConsultatiaon: (token: Token, patientId: Id, form: FormData) =>
    post<ApiEnvelope>(path`/patients/${patientId}/consultations`, {
      need: [needed('authorization', token, 'postConsultation')],
      headers: tokenAlways(token),
      body: { form },
      once: 'consultation',
    }),
  cancelConsultation: (token: Token, patientId: Id, id: Id) =>
    put<ApiEnvelope>(path`patients/${patientId}/consultations/${id}/cancel_consultation`, {
      need: [
        needed('authorization', token, 'cancelConsultation'),
        needed('patientID', patientId, 'cancelConsultation'),
        needed('consultationID', id, 'cancelConsultation'),
      ],
      headers: tokenIfSet(token),
      once: 'cancellation',
    }),
  postDoctorFeedbacks: (token: Token, feedback: DoctorFeedback, id: Id) =>
    post<ApiEnvelope>(path`/consultations/${id}/doctor_feed_backs`, {
      headers: tokenAlways(token),
      body: { json: feedback },
      once: 'rating',
    }),
  postShareConsultationToDayCare: (token: Token, id: Id, body?: object) =>
    post(path`/consultations/${id}/share_consultation_to_day_care`, {
      headers: tokenAlways(token),
      body: { json: body },
      once: 'consultation',
    }),
  postShareConsultation: (token: Token, id: Id, body?: object) =>
    post(path`/consultations/${id}/share_consultation`, {
      headers: tokenAlways(token),
      body: { json: body },
      once: 'consultation',
    }),
  getFeedbackTemplates: (token: Token) =>
    get<ApiEnvelope<{ id: number; title: string }[]>>('/templates', {
      need: [['authorization', token, `${NO_TOKEN} feedback suggestion.`]],
      headers: tokenIfSet(token),
    }),
  getRequestConsultationValidate: (token: Token, patientId: Id, type: number) =>
    get<ApiEnvelope>('/consultation_requests/validate_patient_request', {
      need: [['authorization', token, `${NO_TOKEN} feedback suggestion.`]],
      query: [
        ['patient_id', patientId],
        ['request_type', type],
      ],
      headers: tokenIfSet(token),
    }),
  postRequestConsultation: (token: Token, request: ConsultationRequest) =>
    post<ApiEnvelope>('/consultation_requests', {
      headers: tokenAlways(token),
      body: { json: request },
      once: 'staffRequest',
    }),
});

export const ConsultationActivityApiFactory = factory({
  postConsultationActivity: (token: Token, activity: ConsultationActivity) =>
    post<ApiEnvelope>('/consultation_activities', {
      headers: tokenAlways(token),
      body: { json: activity },
      once: 'check',
    }),
});

export const PatientResponsesApiFactory = factory({
  postPatientResponses: (token: Token, body?: object) =>
    post('/patient_responses', { headers: tokenAlways(token), body: { json: body }, once: 'consultation' }),
});

export const ConsultationChargesApiFactory = factory({
  getConsultationCharges: (token: Token) => get('/consultation_charges', { headers: tokenIfGiven(token) }),
});

export const DocotrConsultationFeedbackQuestionApiFactory = factory({
  getDoctorConsultationFeedbackQuestions: (token: Token) =>
    get('/doctor_consultation_feed_back_questions', { headers: tokenIfGiven(token) }),
});

export const PendingConsultationStatusApiFactory = factory({
  getPendingConsultationStatus: (token: Token) =>
    get('/pending_consultation_status', { headers: tokenIfGiven(token) }),
});

export const PendingConsultationsApiFactory = factory({
  getPendingConsultations: (token: Token) => get('/pending_consultations', { headers: tokenIfGiven(token) }),
});

export const SharedConsultationsApiFactory = factory({
  putSharedConsultation: (token: Token, id: Id, body?: object) =>
    put(path`/shared_consultations/${id}`, {
      headers: tokenAlways(token),
      body: { json: body },
      repeats: 'consultation',
    }),
  getSharedConsultations: (token: Token) => get('/shared_consultataons', { headers: tokenIfGiven(token) }),
  postSharedConsultations: (token: Token, body?: object) =>
    post('/shared_consultataons', {
      headers: tokenAlways(token),
      body: { json: body },
      once: 'consultation',
    }),
});

import { get, path, post } from '../client/call';
import { factory } from '../client/factory';
import { json, tokenAlways, tokenIfSet, type ApiEnvelope, type Id, type Token } from './rows';

/** A questionnaire that an organisation sent to one member. */
export interface QuestionnaireListItem {
  questionnaire_id: number;
  patient_id: number;
  questionnaire_title: string;
  patient_name: string;
  patient_profile_pic?: string;
  /** When it was answered; until then, when it arrived. */
  time: string;
  is_answered: boolean;
  is_done: boolean;
}

export interface Questionnaire {
  title: string;
  explanation: string;
  questionnaire_questions?: QuestionnaireQuestion[];
}

export interface QuestionnaireQuestion {
  id: number;
  question_content: string;
  question_summary: string;
  question_position: number;
  /** "checkbox", "radio", "text", "multiLine" or "pulldown" */
  answer_type: string;
  is_required: boolean;
  is_answer_link_question: boolean;
  questionnaire_answers?: QuestionnaireChoice[];
}

export interface QuestionnaireChoice {
  id: number;
  answer_text: string;
  is_other: boolean;
  link_questionnaire_question?: QuestionnaireQuestion | null;
}

export interface QuestionnaireAnswerDetail {
  questionnaire_question_id: number;
  questionnaire_answer_id?: (number | null)[];
  text?: string | null;
}

export interface QuestionnaireSubmission {
  patient_id: number;
  questionnaire_id: number;
  questionnaire_answers_attributes: {
    text: string;
    questionnaire_answer_id: number[];
    questionnaire_question_id: number;
  }[];
}

export const QuestionnaireApiFactory = factory({
  getQuestionnaireList: (token: Token, patientId?: Id, page?: number, perPage?: number) =>
    get<ApiEnvelope<{ questionnaires?: QuestionnaireListItem[]; total: number }>>('/questionnaires', {
      query: [
        ['patient_id', patientId, 'set'],
        ['page', page, 'set'],
        ['per_page', perPage, 'set'],
      ],
      headers: tokenIfSet(token, json),
    }),
  getQuestionnaireDetail: (token: Token, questionnaireId?: Id, patientId?: Id) =>
    get<
      ApiEnvelope<{
        questionnaire: Questionnaire;
        questionnaire_and_patient_detail?: QuestionnaireAnswerDetail[];
      }>
    >('/questionnaires/questionnaire_detail', {
      query: [
        ['questionnaire_id', questionnaireId, 'set'],
        ['patient_id', patientId, 'set'],
      ],
      headers: tokenIfSet(token, json),
    }),
  getQuestionnaireQuestion: (token: Token, questionnaireId: Id) =>
    get<ApiEnvelope<{ questionnaire: Questionnaire }>>(path`/questionnaires/${questionnaireId}`, {
      headers: tokenIfSet(token, json),
    }),
  postQuestionnaire: (token: Token, submission?: QuestionnaireSubmission) =>
    post<ApiEnvelope>('/questionnaires/submit_questionnaires', {
      headers: tokenAlways(token),
      body: { json: submission },
      once: 'check',
    }),
});

export const HealthPassportApiFactory = factory({
  getHealthPassport: (token: Token, patientId: Id | undefined, language: string) =>
    get<ApiEnvelope<{ patient_status_color: string }>>('/health_passport_informations', {
      query: [
        ['patient_id', patientId],
        ['app_language_id', language],
      ],
      headers: tokenIfSet(token),
    }),
});

import { get, path, post } from '../client/call';
import { factory } from '../client/factory';
import { json, today, tokenAlways, tokenIfSet, type Id, type Token } from './rows';

/** The health-check API's own envelope. */
type HealthCheckReply<Fields = object> = {
  /** 200 read, 201 saved; anything else is a refusal. Several calls that read have none. */
  status?: number;
  message?: string;
} & Partial<Fields>;

export interface SchoolCheckQuestion {
  id: number | string;
  question_number: number;
  question: {
    question_text: string;
    option_type: string;
    allow_comment: boolean;
    placeholder_comment: string;
    options?: { id: number | string; answer_text: string; display_order?: number }[];
  };
}

/** Asked after its parent when that is answered with the option `answer_id`. */
export interface AddingQuestion extends SchoolCheckQuestion {
  parent_question_id: number;
  answer_id: number;
}

export interface SchoolCheckSettings {
  /** Whether the temperature questions are asked from the start */
  is_temperature: boolean;
}

type Questions = HealthCheckReply<{
  questions: SchoolCheckQuestion[];
  settings: SchoolCheckSettings;
  adding_questions: AddingQuestion[];
}>;

export interface SchoolCheckAnswerItem {
  /** Despite its name, the question's id */
  question_number: number;
  value: number | number[] | string;
  comment: string | null;
}

export interface SchoolCheckAnswerBody {
  /** The member's organisation */
  agree_repo_id?: number;
  answers: SchoolCheckAnswerItem[];
}

export interface HealthCheckEntry {
  id: number;
  created_at: string;
  answers: {
    question_number: number;
    attendance_type?: string;
    is_good?: boolean;
    value?: string | number;
  }[];
}

export interface HealthCheckDetail {
  answers: {
    question_text: string;
    /** "temperature_selection" marks a value in °C */
    question_type: string;
    value?: string | number;
    comment?: string | null;
  }[];
}

/** When the members of an organisation may use its checks; hours as "HH:mm". */
export interface OperationSetting {
  company_id: number;
  can_use_health_check: boolean;
  can_use_heart_and_health: boolean;
  can_set_active_operation_hours: boolean;
  operation_start_at?: string;
  operation_finish_at?: string;
}

/** When a member last answered; absent before the first time. */
export type LastAnswer = { patient_id: number; last_answered_at?: string | null };

const language = (code?: string | null) => ({ 'Accept-Language': code });

export const SchoolHealthCheckApiFactory = factory({
  getSchoolHealthCheckQuestions: (token: Token, patientId: Id, code?: string | null) =>
    get<Questions>(path`/health_check_questions/${patientId}`, {
      headers: { ...language(code), ...tokenIfSet(token, json) },
    }),
  getSchoolHeartAndHealthQuestions: (token: Token, patientId: Id, code?: string | null) =>
    get<Questions>(path`/heart_and_health_questions/${patientId}`, {
      headers: { ...language(code), ...tokenIfSet(token, json) },
    }),
  postHealthCheck: (token: Token, record: { patient_id: Id; answers?: SchoolCheckAnswerItem[] }) =>
    post<HealthCheckReply>(path`/health_check_answers/${record.patient_id}`, {
      headers: tokenAlways(token, { ...json, Accept: 'application/json' }),
      body: record.answers && { json: record.answers },
      once: 'check',
    }),
  getHealthCheckDetail: (token: Token, patientId: Id, entryId: Id, code?: string | null) =>
    get<HealthCheckReply<{ answer: HealthCheckDetail }>>(
      path`/health_check_answers/${patientId}/${entryId}`,
      {
        headers: { ...tokenIfSet(token, json), ...language(code) },
      },
    ),
  /** Who of the account's members answered today. */
  getHealthCheckStatus: (token: Token) =>
    get<HealthCheckReply<{ last_answered_at: LastAnswer[] }>>('/health_check_answers/status', {
      query: [['date', today()]],
      headers: tokenIfSet(token, json),
    }),
  getHealthCheckRecord: (token: Token, page: number | undefined, patientId: Id, code?: string | null) =>
    get<HealthCheckReply<{ answer: HealthCheckEntry[]; next_page: number }>>(
      path`/health_check_answers/${patientId}`,
      {
        query: [['page', page, 'set']],
        headers: { ...language(code ?? 'ja'), ...tokenIfSet(token, json) },
      },
    ),
  getHealthCheckOperationSettings: (token: Token) =>
    get<HealthCheckReply<{ operation_settings: OperationSetting[] }>>(
      '/health_check_questions/operation_settings',
      { headers: tokenIfSet(token, json) },
    ),
  postHealthCheckAnswers: (
    token: Token,
    patientId: Id,
    answers?: SchoolCheckAnswerBody,
    code?: string | null,
  ) =>
    post<HealthCheckReply<{ answer: { id: number } }>>(path`/health_check_answers/${patientId}`, {
      need: [['authorization', token]],
      headers: { ...language(code ?? 'ja'), ...tokenAlways(token) },
      body: { json: answers },
      once: 'check',
    }),
});

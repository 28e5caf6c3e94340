import { get, path, post } from '../client/call';
import { factory } from '../client/factory';
import {
  json,
  tokenAlways,
  tokenIfSet,
  type ApiEnvelope,
  type Id,
  type ResultsEnvelope,
  type Token,
} from './rows';

/** One saved body-temperature check or home-care observation. */
export interface TemperatureEntry {
  id: number;
  temperature: number;
  date: string;
  patient_profile?: string;
  patient_name: string;
  school_name?: string;
  /** 1 when the school entered it */
  source_type?: number;
  patient_health_condition?: string;
}

export interface TemperatureReading {
  /** "YYYY-MM-DD" */
  created_at: string;
  /** "HH:mm" */
  temp_time: string;
  temperature: number;
}

export interface CheckQuestion {
  id: number;
  question_number: number;
  question_text: string;
  option_type: string;
  allow_comment: boolean;
  options?: { id: number; answer_text: string }[];
}

export interface CheckAnswer {
  question: string;
  /** Several answers are separated by commas. */
  answer: string;
  additional_comment?: string | null;
}

export interface CheckAnswerAttribute {
  answer_id: (number | string)[];
  question_id: number;
  question_number: number;
  additional_comment?: string;
}

export const TemperaturesApiFactory = factory({
  getTemperatures: (token: Token, page?: number, patientId?: Id, language?: string) =>
    get<ApiEnvelope<TemperatureEntry[]>>('/temperatures', {
      need: [['authorization', token]],
      query: [
        ['page', page, 'set'],
        ['patient_id', patientId, 'set'],
        ['language_code', language],
      ],
      headers: tokenAlways(token, json),
    }),
  getTemperatureDetails: (token: Token, checkId: Id, language: string) =>
    get<ApiEnvelope<{ temp_answers_attributes: CheckAnswer[] }>>(
      path`/temperatures/${checkId}/display_temp_data`,
      {
        need: [['authorization', token]],
        query: [['language_code', language]],
        headers: tokenAlways(token, json),
      },
    ),
  getTemperaturesQuestion: (token: Token, patientId: Id | undefined, language: string) =>
    get<ApiEnvelope<CheckQuestion[]>>('/temperature_questions', {
      need: [['authorization', token]],
      query: [
        ['language_code', language],
        ['patient_id', patientId],
      ],
      headers: tokenAlways(token, json),
    }),
  postTemperature: (
    token: Token,
    patientId: Id,
    answers?: { company_id?: Id; temp_answers_attributes: CheckAnswerAttribute[] },
  ) =>
    post<ApiEnvelope<{ temp_id: number }>>(path`/patients/${patientId}/submit_temperatures`, {
      need: [['authorization', token]],
      headers: tokenAlways(token),
      body: { json: answers },
      once: 'check',
    }),
  /** Days as "YYYY-MM-DD". */
  getPatientTemperatureData: (
    token: Token,
    startDate: string,
    endDate: string,
    isLatestData: boolean,
    patientId?: Id,
  ) =>
    get<ApiEnvelope<TemperatureReading[]>>('/temperatures/patient_temperature_data', {
      need: [['authorization', token]],
      query: [
        ['start_date', startDate],
        ['end_date', endDate],
        ['is_latest_data', isLatestData],
        ['patient_id', patientId],
      ],
      headers: tokenAlways(token, json),
    }),
});

/** The observation of people who recover at home. */
export const HealthConditionCheckApiFactory = factory({
  getHealthConditionCheckQuestion: (token: Token, patientId: Id | undefined, language: string) =>
    get<ApiEnvelope<CheckQuestion[]>>('/health_observation_questions', {
      need: [['authorization', token]],
      query: [
        ['language_code', language],
        ['patient_id', patientId],
      ],
      headers: tokenAlways(token, json),
    }),
  getHealthConditionCheckDetails: (token: Token, observationId: Id, language: string) =>
    get<ApiEnvelope<{ health_observation_answers_attributes: CheckAnswer[] }>>(
      path`/health_observations/${observationId}/display_health_observation_data`,
      {
        need: [['authorization', token]],
        query: [['language_code', language]],
        headers: tokenAlways(token, json),
      },
    ),
  getHealthConditionTemperatures: (token: Token, patientId?: Id, language?: string, limit?: number) =>
    get<ApiEnvelope<TemperatureEntry[]>>('/health_observation_temperatures', {
      need: [['authorization', token]],
      query: [
        ['patient_id', patientId, 'set'],
        ['limit', limit, 'set'],
        ['language_code', language, 'set'],
      ],
      headers: tokenAlways(token, json),
    }),
  postHealthConditionCheck: (
    token: Token,
    patientId: Id,
    answers?: { company_id?: Id; health_observation_answers_attributes: CheckAnswerAttribute[] },
  ) =>
    post<ApiEnvelope<{ health_observation_id: number }>>(
      path`/patients/${patientId}/submit_health_observations`,
      {
        need: [['authorization', token]],
        headers: tokenAlways(token),
        body: { json: answers },
        once: 'check',
      },
    ),
});

export interface StressCheckQuestion {
  id: number;
  title: string;
  group_id: number;
  group_position: number;
  position: number;
  group_answers: {
    id: number;
    group_question_id: number;
    title: string;
    position: number;
    point: number;
  }[];
}

export interface StressCheckGroup {
  title: string;
  group_questions?: StressCheckQuestion[];
  sub_groups?: { title: string; parent_id: number; group_questions: StressCheckQuestion[] }[];
}

export interface StressCheckSummary {
  id: number;
  version: string;
  date: string;
  /** The overall grade, "A" to "E" */
  section_type: string;
  stress_check_language: string;
  /** 1 the full check, 2 the mini check */
  stress_check_type: number;
}

export interface StressCheckReport {
  date: string;
  stress_comment: string;
  /** The server's spelling */
  commnets: {
    section_title: string;
    section_type: string;
    comment: string;
    graph_data: { data: { result_text: string; result_value: number }[] }[];
  }[];
}

export interface StressCheckRecord {
  stress_check_language: string;
  version: string;
  ans_text: string;
  stress_check_answers_attributes: {
    ans_position: number;
    ans_value: number;
    group_answer_id: number;
    group_id: number;
    ans_text: string;
    group_question_id: number;
    que_position: number;
  }[];
}

export const StressCheckApiFactory = factory({
  postStressCheck: (token: Token, patientId: Id, check?: StressCheckRecord) =>
    post<ResultsEnvelope<{ id: number; stress_check_language: string; section_type: string }>>(
      path`patients/${patientId}/stress_checks`,
      { headers: tokenAlways(token), body: { json: check }, once: 'check' },
    ),
  getStressCheck: (token: Token, checkId: Id, language: string) =>
    get<ApiEnvelope<{ stress_check_list_data?: StressCheckReport }>>(path`/stress_checks/${checkId}`, {
      query: [['language', language]],
      headers: tokenAlways(token, json),
    }),
  getStressChecks: (token: Token, patientId: Id | undefined, page: number) =>
    get<ApiEnvelope<{ data?: StressCheckSummary[] }>>('/stress_checks', {
      query: [
        ['patient_id', patientId],
        ['page', page],
      ],
      headers: tokenAlways(token, json),
    }),
  /** The server deletes on this GET. */
  deleteStressCheck: (token: Token, checkId: Id) =>
    get(path`/stress_checks/${checkId}/del_stress_check`, { headers: tokenAlways(token, json) }),
  postSavePdf: (token: Token, checkId: Id) =>
    post(path`/stress_checks/${checkId}/save_pdf`, { headers: tokenAlways(token, json), repeats: true }),
  /** Version "1" is the full check, "2" the mini check. */
  getStressChecksQuestions: (token: Token, version: string, locale: string) =>
    get<ResultsEnvelope<StressCheckGroup[]>>('/groups', {
      query: [
        ['version', version],
        ['locale', locale],
      ],
      headers: tokenAlways(token, json),
    }),
});

export const GroupApiFactory = factory({
  getGroups: (token: Token, version?: string, locale?: string) =>
    get<ResultsEnvelope<StressCheckGroup[]>>('/groups', {
      query: [
        ['version', version, 'set'],
        ['locale', locale, 'set'],
      ],
      headers: tokenIfSet(token),
    }),
});

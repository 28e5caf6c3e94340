import { get, path } from '../client/call';
import { factory } from '../client/factory';
import { tokenIfGiven, type ApiEnvelope, type Id, type Token } from './rows';

/** One entry of a condition list, as the server's disease list and disease search return it. */
export interface DiseaseItem {
  /** 1 to 5 on the master entries; a search hit has its own id; 0 on entries that the app makes itself. */
  id: number;
  name: string;
  avatar?: string;
  /** 5 puts a general entry under "その他". */
  position?: number;
  body_section_id?: number;
  body_part_id?: number;
  master_disease_id?: number;
  age_type_id?: number;
  parent_id?: number;
  /** Search hits only: the condition whose questionnaire the hit opens. */
  disease_id?: number;
  sub_diseases?: DiseaseItem[];
  diseases_type?: 'master_disease';
  /** Kind of a stress check; not the field above. */
  diseases_types?: 'mini_stress_check' | 'stress_check';
}

/** One option of a question, as the server sends it. */
export interface AnswerOption {
  id: number;
  question_id?: number;
  title: string;
  position?: number;
  sub_answers?: SubAnswer[];
  /** Kind of vital sign, 0 to 4; some conditions send it as text. */
  answer_type?: number | string;
  unit?: string;
  /** Score of a stress-check option. */
  point?: number;
}

export interface SubAnswer {
  id: number;
  title: string;
}

/** One question of a questionnaire: a condition's own, the free consultation's, or one made from a check. */
export interface DiseaseQuestion {
  id: number;
  title: string;
  disease_id?: number;
  question_type_id: number;
  question_type?: { id: number; title: string };
  position?: number;
  parent_id?: number;
  image?: string;
  is_free_question_type?: number;
  answers: AnswerOption[];
  /** The pictures of a body-marking question, each with its own options. */
  sub_question?: { image: string; title: string; answers: AnswerOption[] }[];
  /** Group heading, on the first question of a group of a check. */
  header?: string;
  que_position?: number;
  group_id?: number;
  group_position?: number;
}

export type DiseaseLists = Partial<
  Record<
    | 'master_disease_list'
    | 'general_disease_list'
    | 'disease_list'
    | 'free_question'
    | 'stress_check'
    | 'stress_check_57',
    DiseaseItem[]
  >
>;

export const DiseaseListApiFactory = factory({
  getDiseaseList: (token: Token, ageTypeId?: number, genderTypeId?: number) =>
    get<ApiEnvelope<DiseaseLists>>('/disease_list', {
      query: [
        ['age_type_id', ageTypeId],
        ['gender_type_id', genderTypeId],
      ],
      headers: tokenIfGiven(token),
    }),
});

export const DiseasesApiFactory = factory({
  getDiseaseQuestion: (token: Token, diseaseId: Id, patientId: Id | undefined, functionType: string) =>
    get<ApiEnvelope<{ questions: DiseaseQuestion[] }>>(path`/diseases/${diseaseId}/questions`, {
      query: [
        ['patient_id', patientId],
        ['function_type', functionType],
      ],
      headers: tokenIfGiven(token),
    }),
});

export const DiseaseMetricsApiFactory = factory({
  getDiseaseMetrics: (token: Token, ageTypeId: number | undefined, search: string) =>
    get<ApiEnvelope<{ disease_metrics?: DiseaseItem[] }>>('disease_metrics', {
      query: [
        ['age_type_id', ageTypeId],
        ['search_text', search],
      ],
      headers: tokenIfGiven(token),
    }),
});

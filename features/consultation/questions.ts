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

export interface AnswerChoice {
  id: number;
  title: string;
  position?: number;
  tempId?: number;
  sub_answers?: SubAnswer[];
  point?: number;
}

export interface AnswerImage {
  uri: string;
  type: 'image' | 'video';
  /** Server id of an earlier upload; a new file has none. */
  id?: number;
}

/** The answer to one question. A skipped question has no choices, no text and no images. */
export interface AnswerRecord {
  id: number;
  choices: AnswerChoice[];
  freeText: string;
  images: AnswerImage[];
}

export interface AnsweredQuestion {
  title: string;
  questionId: number;
  answer: AnswerRecord;
  que_position: number;
  group_id: number;
  group_position: number;
  questionTypeId: number;
}

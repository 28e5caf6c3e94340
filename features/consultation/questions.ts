import type { SubAnswer } from '@/api/rails/diseases';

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

/** What a question without an answer is posted with, and comes back as. */
export const NO_ANSWER = '回答なし';

/** What the server calls the kind of a question; any other kind shows its text only. */
export const QuestionTypeId = {
  photo: 1,
  media: 2,
  severalOptions: 6,
  oneOption: 7,
  severalDetails: 9,
  oneDetail: 10,
  values: 11,
  severalDetailsToo: 12,
  valuesToo: 13,
  bodyMarks: 14,
  vitalSigns: 16,
} as const;

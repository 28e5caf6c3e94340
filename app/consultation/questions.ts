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
  faceScale: 17,
  date: 23,
} as const;

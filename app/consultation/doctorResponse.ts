import type { ConsultationDetail, DoctorResponse } from '@/api/rails/consultationDetail';

type Response = Partial<DoctorResponse>;

/** The server sends an empty record for what is still to come. */
const hasFields = (record?: object | null) => !!record && Object.keys(record).length > 0;

export const isAnswered = ({ doctor_response }: ConsultationDetail) => hasFields(doctor_response);
export const hasActivity = ({ consultation_activity }: ConsultationDetail) =>
  hasFields(consultation_activity);

/** The pieces between commas and blanks of any width. */
const split = (text?: string | null) => (text ?? '').split(/[,\s]/);

/** The suspected diseases, or an empty text. */
export function makeTitleDiagnosis({ diagnoses, diagnosis, diagnosis_comment }: Response): string {
  const comment = diagnosis_comment ?? '';
  let names = diagnoses?.length ? '' : comment;
  for (const { title } of diagnoses ?? []) {
    const isComment = title === 'Comment';
    if (names) names += `、${isComment ? comment : title}`;
    else names = isComment ? split(comment).filter(Boolean).join('、') : title;
  }
  return names || diagnosis?.title || '';
}

/** A doctor who found nothing wrong suspects nothing. */
export const isSuspicion = (diagnosis: string) => diagnosis !== '' && diagnosis !== '異常なし';

function makeMedicine({ medicine, medicine_comment }: Response): string {
  const names = (medicine ?? []).map(({ name }) => name).join('、');
  const sentence = names && `私が推奨するドラッグストアで購入できるお薬は${names}です。`;
  // A comma or a blank stays between a number and a letter or number before it: "1,2錠", one or two tablets, would read as
  // twelve, "1. 5mL" as 1.5, and six tablets of vitamin B, "ビタミンB 6錠", as vitamin B6.
  return sentence + (medicine_comment ?? '').replace(/([\w.０-ｚ．][,\s]+(?=[\d０-９]))|[,\s]/g, '$1');
}

/** The recommended departments. */
export const makeDiagnosisType = ({ diagnosis_type }: Response) => split(diagnosis_type);

/** The whole of what the doctor has to say, line by line. */
export function makeComment(response: Response): string {
  const diseases = makeTitleDiagnosis(response);
  const medicine = makeMedicine(response);
  return [
    response.start_greeting,
    '\n',
    isSuspicion(diseases) ? `症状から一般的には${diseases}の疑いがあります。` : '',
    response.medical_instruction?.title,
    response.medical_instruction_comment,
    '\n',
    response.comment,
    medicine && `\n${medicine}`,
    '\n',
    response.end_greeting?.replaceAll('https://', ''),
  ]
    .map((text) => text ?? '')
    .join('');
}

import type { PatientModel } from '@/api/rails/patientModel';
import type { ConsultationPatient } from '@/app/consultation/consultationPatient';
import { FREE_CONSULTATION } from '@/app/consultation/freeQuestions';
import { NO_ANSWER } from '@/app/consultation/questions';
import { filePart, type FormPart } from '@/app/formParts';
import type { ConsultationState, AnsweredQuestion } from '@/app/stores/consultation';
import { pictureUrl } from '@/ui/pictureUrl';
import type { Order } from './ledger';

export interface ConsultationPost {
  consultation: ConsultationState;
  patient: ConsultationPatient;
  /** The account's owner stands in where the patient has no address or organisation. */
  owner?: PatientModel;
  order: Order;
  /** What the organisation pays, as the server tells it right before the post. */
  companyUser?: number;
}

/** The parts of a consultation, in the order and with the names that the server knows. */
export function consultationParts(post: ConsultationPost): FormPart[] {
  return [...chargeParts(post), ...patientParts(post), ...questionParts(post.consultation)];
}

function chargeParts({ order, companyUser }: ConsultationPost): FormPart[] {
  const { choice, isMunicipal, tier, doctor } = order;
  if (choice === 'specific') {
    const fee = doctor?.nomination_fee;
    return [
      ...(isMunicipal ? [] : [['is_basic', 'true'] satisfies FormPart]),
      ['admin_charges', 0],
      ['consultation_amount', fee],
      ['amount', fee],
      ...(isMunicipal ? [['company_point_used', companyUser] satisfies FormPart] : []),
      ['doctor_id', doctor?.id],
    ];
  }
  if (isMunicipal) {
    return [
      ['charge_type', 0],
      ['admin_charges', 0],
      ['consultation_amount', companyUser],
      ['consultation_point_id', ''],
      ['company_point_used', companyUser],
      ['amount', companyUser],
    ];
  }
  const amount: FormPart = ['amount', tier?.total_fee];
  const tierId: FormPart = ['consultation_point_id', tier?.id];
  return [
    ['is_basic', 'true'],
    ['charge_type', 1],
    ['admin_charges', 0],
    ['consultation_amount', tier?.total_fee],
    ...(choice === 'none' ? [tierId, amount] : [amount, tierId]),
  ];
}

function patientParts({ consultation, patient, owner, order }: ConsultationPost): FormPart[] {
  const { diseaseList, diseaseId, diseaseName, bodyPartId, bodySectionId, previousId } = consultation;
  const { choice, favouriteCount, doctor } = order;
  return [
    ['name', diseaseList?.findLast(({ id }) => id === diseaseId)?.name ?? diseaseName],
    ['gender', patient.genderSegmentId],
    ['receipt_email', patient.email || owner?.email],
    ['body_part_id', bodyPartId],
    ['body_section_id', bodySectionId || ''],
    ['ask_fav', choice === 'favorite' && favouriteCount !== 0 ? 1 : 0],
    ...(previousId ? [['previous_id', previousId] satisfies FormPart] : []),
    [
      'company_id',
      patient.company_type === 4
        ? patient.company_id || owner?.company_id
        : (patient.organization?.id ?? owner?.organization?.id),
    ],
    ['patient_id', patient.id],
    ['disease_id', diseaseId],
    ['free_question', ''],
    ['card_id', 'NA'],
    ['family_doctor', ''],
    ['referral_amt_used', choice === 'specific' ? doctor?.nomination_fee : 300],
  ];
}

/** The question answered last comes first; one that was never answered is not sent. */
function questionParts({ questions, diseaseId }: ConsultationState): FormPart[] {
  return questions
    .filter((question) => question !== undefined)
    .reverse()
    .flatMap((question, index) =>
      answerParts(question, diseaseId === FREE_CONSULTATION).map(([name, value]): FormPart => [
        `consultations_question_answers_attributes[${index}]${name}`,
        value,
      ]),
    );
}

/** The server's nested names follow the closing bracket without one of their own. */
function answerParts({ title, questionId, que_position, answer }: AnsweredQuestion, isFree: boolean) {
  const { choices, freeText, images } = answer;
  const comment = isFree ? '' : freeText;
  const titles = choices.map((choice) => choice.title).join(',');
  const isSkipped = !choices.length && !freeText;
  const parts: FormPart[] = [
    ['[question_text]', title],
    ['[question_id]', questionId],
    ['[position]', que_position],
    ['[comment]', comment],
    ['[free_text]', comment],
  ];
  choices.forEach((choice, j) => {
    const option = `consultation_answers_attributes[${j}]`;
    parts.push([`${option}[answer_id]`, choice.id], [`${option}[answer_text]`, isFree ? choice.title : '']);
    choice.sub_answers?.forEach((sub, k) => {
      const detail = `${option}consultation_sub_answers_attributes[${k}]`;
      parts.push([`${detail}[sub_answer_id]`, sub.id], [`${detail}[answer_text]`, sub.title]);
    });
  });
  parts.push(['[answer_text]', isSkipped ? NO_ANSWER : isFree ? freeText : titles]);
  images.forEach((image, k) => {
    if (!image.uri) return;
    const field =
      image.type === 'image'
        ? `answer_images_attributes[${k}][a_image]`
        : `answer_videos_attributes[${k}][a_video]`;
    // Videos go out as images too: the server tells them apart by the name of their part.
    parts.push([field, filePart(pictureUrl(image.uri) ?? image.uri)]);
  });
  return parts;
}

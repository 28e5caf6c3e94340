import { Hono } from 'hono';
import type { ConsultationActivity } from '@/api/rails/consultationDetail';
import { findCoupon } from './coupons';
import { findCondition } from './diseases';
import { findDoctor, forAccount } from './doctors';
import type { Env } from './env';
import { bodyOf, formOf, ok, plain, refuse, reply, unlessEmpty } from './envelope';
import { inJapan } from './japanTime';
import { nest, type Nested } from './nestedForm';
import { keepPicture } from './pictures';
import { balanceOf, movePoints } from './points';
import type { Account, Patient } from './seeds/accounts';
import { answerOf, feedbackTemplates, seedConsultations, type Consultation } from './seeds/consultations';
import { couponStores } from './seeds/coupons';
import { priceTiers } from './seeds/doctors';
import { patientOf, signedIn, unknownPatient } from './session';
import { nextId, remember, type State } from './state';

/** Newest first. */
export const consultationsIn = remember(seedConsultations);

const pageSize = 10;
const favouriteSurcharge = 200;

export const consultations = new Hono<Env>()
  .get('/consultations', signedIn, (c) => {
    const patientId = Number(c.req.query('patient_id'));
    const page = Number(c.req.query('page')) || 1;
    const own = consultationsIn(c.var.state).filter(
      ({ accountId, patient_id }) =>
        accountId === c.var.account.id && (!patientId || patient_id === patientId),
    );
    return reply(c, {
      status: 1,
      message: '',
      results: unlessEmpty(own.slice((page - 1) * pageSize, page * pageSize).map((one) => shown(c.var, one))),
      next_page: own.length > page * pageSize ? page + 1 : 0,
    });
  })
  .get('/consultations/:id', signedIn, (c) => {
    const found = consultationOf(c.var, c.req.param('id'));
    if (!found) return refuse(c, unknownConsultation);
    if (isAnswered(found)) found.doctor_response!.is_read = true;
    return ok(c, shown(c.var, found));
  })
  .post('/patients/:id/consultations', signedIn, async (c) => {
    const { account, state } = c.var;
    const patient = patientOf(c);
    if (!patient) return refuse(c, unknownPatient);
    const field = await formOf(c);
    const condition = findCondition(Number(field('disease_id')));
    if (!condition) return refuse(c, '相談内容を選択してください。');
    const charge = chargeOf(field, patient);
    if (charge === undefined) return refuse(c, '相談料が正しくありません。画面を開き直してください。');
    if (charge > balanceOf(account)) return refuse(c, 'ポイントが不足しています。');
    const answers = answersOf(await c.req.formData(), state);
    if (!answers.length) return refuse(c, '問診の回答がありません。');

    if (charge) movePoints(account, -charge, field('doctor_id') ? '指名相談料' : '相談料');
    consultationsIn(state).unshift({
      id: nextId(state),
      accountId: account.id,
      charge,
      patient_id: patient.id,
      patient: {
        id: patient.id,
        first_name: patient.first_name,
        last_name: patient.last_name,
        profile_pic: patient.profile_pic,
      },
      disease: { id: condition.id, name: field('name') || condition.name, avatar: condition.avatar },
      created_at: inJapan(new Date()).dateTime,
      body_part_id: Number(field('body_part_id')) || null,
      body_section_id: Number(field('body_section_id')) || null,
      is_cancel: false,
      doctor_response: {},
      consultation_activity: {},
      consultations_question_answers: answers,
    });
    return ok(c, {}, { message: '相談が送信されました' });
  })
  .put('/patients/:id/consultations/:consultation/cancel_consultation', signedIn, (c) => {
    const found = consultationOf(c.var, c.req.param('consultation'));
    if (!found || found.patient_id !== patientOf(c)?.id) return refuse(c, unknownConsultation);
    if (isAnswered(found)) return refuse(c, '医師がすでに回答しているため、キャンセルできません。');
    if (found.is_cancel) return refuse(c, 'この相談はすでにキャンセルされています。');
    found.is_cancel = true;
    if (found.charge) movePoints(c.var.account, found.charge, '相談のキャンセル');
    return ok(c, {}, { message: '相談をキャンセルしました。' });
  })
  .post('/consultation_activities', signedIn, async (c) => {
    const activity = await bodyOf<ConsultationActivity>(c);
    const found = consultationOf(c.var, activity.consultation_id);
    if (!found || !isAnswered(found)) return refuse(c, unknownConsultation);
    found.consultation_activity = activity;
    found.doctor_response!.activity_present = false;
    return plain(c);
  })
  .get('/templates', signedIn, (c) => ok(c, feedbackTemplates))
  .post('/consultations/:id/doctor_feed_backs', signedIn, (c) =>
    consultationOf(c.var, c.req.param('id')) ? ok(c) : refuse(c, unknownConsultation),
  );

const unknownConsultation = '相談が見つかりません。';

interface Asking {
  state: State;
  account: Account;
}

const consultationOf = ({ state, account }: Asking, wanted?: string | number) =>
  consultationsIn(state).find(({ id, accountId }) => id === Number(wanted) && accountId === account.id);

export const isAnswered = ({ doctor_response }: Consultation) => !!doctor_response?.doctor_id;

/** A consultation as it is sent: the coupon and the doctor as they are now. */
function shown({ state, account }: Asking, { accountId, charge, couponId, ...sent }: Consultation) {
  const coupon = findCoupon(state, couponId);
  const { doctor_response: response } = sent;
  const doctor = findDoctor(String(response?.doctor_id));
  const now = doctor && forAccount(doctor, account);
  return {
    ...sent,
    doctor_response: now
      ? { ...response, doctor: response?.is_deleted_doctor ? null : now, is_fav: now.is_fav }
      : {},
    ...(coupon && { coupon, drug_store_coupons: couponStores }),
  };
}

/** A doctor answers what was asked last, whoever did. */
export function answerNewest(state: State) {
  const waiting = consultationsIn(state).find((one) => !one.is_cancel && !isAnswered(one));
  if (waiting) waiting.doctor_response = answerOf(waiting.id, 51, 'かぜ症候群');
}

/** The points that a consultation costs; nothing when the app asks for another price than the server's. */
function chargeOf(field: (name: string) => string, patient: Patient): number | undefined {
  const amount = field('amount');
  if (field('doctor_id')) {
    const fee = findDoctor(field('doctor_id'))?.nomination_fee;
    return fee && fee === amount ? Number(fee) : undefined;
  }
  if (field('charge_type') === '0') {
    return patient.super_city_consultation_available || patient.company_type === 4 ? 0 : undefined;
  }
  const tier = priceTiers.find(({ id }) => id === Number(field('consultation_point_id')));
  if (!tier || String(tier.total_fee) !== amount) return undefined;
  return tier.total_fee + (field('ask_fav') === '1' ? favouriteSurcharge : 0);
}

/** The answers in the order in which they were asked: the app sends the last one first. */
function answersOf(form: FormData, state: State) {
  const list = (value: Nested | undefined) =>
    Object.values(typeof value === 'object' ? value : {}) as Record<string, Nested>[];
  const text = (value?: Nested) => (typeof value === 'string' ? value : '');
  const upload = (value?: Nested) => (value instanceof File ? keepPicture(state, value) : '');
  return list(nest(form).consultations_question_answers_attributes)
    .map((question) => ({
      id: nextId(state),
      question_id: Number(question.question_id),
      question_text: text(question.question_text),
      answer_text: text(question.answer_text),
      comment: text(question.comment),
      answer_images: list(question.answer_images_attributes).map(({ a_image }) => ({
        id: nextId(state),
        a_image: upload(a_image),
      })),
      answer_videos: list(question.answer_videos_attributes).map(({ a_video }) => ({
        id: nextId(state),
        a_video: upload(a_video),
      })),
      consultation_answers: list(question.consultation_answers_attributes).map((option) => ({
        answer_id: Number(option.answer_id),
        answer_text: text(option.answer_text),
        consultation_sub_answers: list(option.consultation_sub_answers_attributes).map((sub) => ({
          sub_answer_id: Number(sub.sub_answer_id),
          answer_text: text(sub.answer_text),
          sub_answer: { id: Number(sub.sub_answer_id), title: text(sub.answer_text) },
        })),
      })),
    }))
    .reverse();
}

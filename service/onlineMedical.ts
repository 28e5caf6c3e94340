import { Hono } from 'hono';
import type { IntentionHistoryBody } from '@/api/rails/onlineMedical';
import type { Env } from './env';
import { bodyOf, ok, plain, refuse } from './envelope';
import { intentionQuestions, seedIntentions } from './seeds/intentions';
import { patientOf, signedIn, unknownPatient } from './session';
import { remember } from './state';

/** Newest first; every save joins the history. */
const intentionsIn = remember(seedIntentions);

const questionWith = (id: number) => intentionQuestions.find((question) => question.id === id);

/** The wishes for one's care in old age, which the main server keeps. */
export const intentions = new Hono<Env>()
  .get('/intention_questions', signedIn, (c) => plain(c, intentionQuestions))
  .get('/intention_histories/get_intention_by_patient', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    const own = intentionsIn(c.var.state).filter(({ patientId }) => patientId === patient.id);
    const latest = intentionQuestions.flatMap(
      ({ id }) => own.find(({ intention_question_id }) => intention_question_id === id) ?? [],
    );
    return ok(
      c,
      latest.map(({ patientId, ...shown }) => shown),
    );
  })
  .get('/intention_histories', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    const page = Number(c.req.query('page')) || 1;
    const size = Number(c.req.query('per_page')) || 10;
    const own = intentionsIn(c.var.state).filter(({ patientId }) => patientId === patient.id);
    return plain(
      c,
      own.slice((page - 1) * size, page * size).map(({ patientId, ...shown }) => {
        const question = questionWith(shown.intention_question_id);
        return {
          ...shown,
          intention_question_title: question?.title,
          intention_question_display_order: question?.display_order,
        };
      }),
    );
  })
  .post('/intention_histories', signedIn, async (c) => {
    const { patient_id, question_answers = [] } = await bodyOf<IntentionHistoryBody>(c);
    const patient = patientOf(c, String(patient_id));
    if (!patient) return refuse(c, unknownPatient);
    if (!question_answers.length) return refuse(c, '回答を選択してください。');
    const created_at = new Date().toISOString();
    intentionsIn(c.var.state).unshift(
      ...question_answers.map(({ intention_question_id, comment, intention_answers = [] }) => ({
        patientId: patient.id,
        intention_question_id,
        comment,
        created_at,
        intention_answers: intention_answers.map(({ intention_answer_id: id, comment: note }) => {
          const option = questionWith(intention_question_id)?.intention_answers.find((one) => one.id === id);
          return { id, title: option?.title ?? '', comment: note };
        }),
      })),
    );
    return ok(c, {}, { message: '保存しました。' });
  })
  .delete('/intention_histories/destroy_all_by_patient', signedIn, async (c) => {
    const { patient_id } = await bodyOf<{ patient_id: number }>(c);
    const patient = patientOf(c, String(patient_id));
    if (!patient) return refuse(c, unknownPatient);
    const all = intentionsIn(c.var.state);
    const others = all.filter(({ patientId }) => patientId !== patient.id);
    all.splice(0, all.length, ...others);
    return ok(c, {}, { message: '削除しました。' });
  });

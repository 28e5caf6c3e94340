import { Hono, type Context } from 'hono';
import type { MentalCheckAnswers } from '@/api/rails/mentalCheck';
import type { Env } from './env';
import { bodyOf, ok, plain, refuse } from './envelope';
import { inJapan } from './japanTime';
import {
  mentalCategories,
  mentalQuestions,
  seedAnsweredMentalChecks,
  seedMentalChecks,
  type SentMentalCheck,
} from './seeds/mentalCheck';
import { patientOf, signedIn, unknownPatient, type SignedIn } from './session';
import { nextId, remember } from './state';

interface AnsweredMentalCheck extends SentMentalCheck {
  /** Names the result */
  id: number;
  at: Date;
  answers: MentalAnswer[];
  wantsCounsellor?: boolean;
}

type MentalAnswer = MentalCheckAnswers['mental_check_response_details'][number];

const requestsIn = remember(seedMentalChecks);
/** Newest first */
const answeredMentalChecksIn = remember((): AnsweredMentalCheck[] => seedAnsweredMentalChecks());

export const mentalCheck = new Hono<Env>()
  .get('/mental_check_request', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    const requests = requestsIn(c.var.state).filter(({ patientId }) => patientId === patient.id);
    return plain(
      c,
      requests.map(({ patientId, ...request }) => request),
    );
  })
  .get('/mental_check_questions', signedIn, (c) => {
    const requestId = Number(c.req.query('mental_check_request_id'));
    const request = requestsIn(c.var.state).find(
      ({ mental_check_request_id: id, patientId }) => id === requestId && patientOf(c, String(patientId)),
    );
    if (!request) return refuse(c, unanswerable);
    const language = c.req.query('language_code') === 'ja' ? 'ja' : 'en';
    return plain(
      c,
      mentalQuestions.map(({ id, text, options }) => ({
        question_id: id,
        question_title: text[language],
        mental_check_answers: options.map((option) => ({
          answer_id: option.id,
          answer_title: option.text[language],
        })),
      })),
    );
  })
  .post('/mental_check', signedIn, async (c) => {
    const { state } = c.var;
    const form = await bodyOf<MentalCheckAnswers>(c);
    const patient = patientOf(c, String(form.patient_id));
    const requests = requestsIn(state);
    const place = requests.findIndex(
      (request) =>
        request.mental_check_request_id === form.mental_check_request_id && request.patientId === patient?.id,
    );
    const answers = form.mental_check_response_details ?? [];
    if (place < 0 || answers.length !== mentalQuestions.length) return refuse(c, unanswerable);
    const request = requests.splice(place, 1)[0]!;
    const id = nextId(state);
    answeredMentalChecksIn(state).unshift({ ...request, id, at: new Date(), answers });
    return ok(c, { mental_check_request_patient_id: id });
  })
  .get('/mental_check_histories', signedIn, (c) => {
    const wanted = Number(c.req.query('patient_id'));
    const results = answeredMentalChecksIn(c.var.state).filter(
      ({ patientId }) => patientOf(c, String(patientId)) && (!wanted || patientId === wanted),
    );
    return plain(
      c,
      results.map(({ id, at, answers, start_time, mental_request_title, rquester_name }) => ({
        mental_check_request_patient_id: id,
        mental_request_title,
        rquester_name,
        start_time: inJapan(new Date(start_time)).date,
        respond_date: inJapan(at).date,
        avatar_url: '',
        is_high_stress: answers.some(isWorrying),
      })),
    );
  })
  .get('/mental_check_histories/mental_check_category_detail', signedIn, (c) => {
    const result = resultOf(c);
    if (!result) return refuse(c, '結果が見つかりません。');
    return plain(c, {
      patient_id: result.patientId,
      consult_flag: result.answers.some(isWorrying),
      is_counsel_done: result.wantsCounsellor === true,
      details: result.answers.map((answer) => {
        const category = mentalCategories[answer.mental_check_question_id]!;
        const is_high_mental_check_stress = isWorrying(answer);
        return {
          category_name: category.name,
          detail: is_high_mental_check_stress ? category.worrying : category.good,
          is_high_mental_check_stress,
        };
      }),
    });
  })
  .put('/mental_check_histories/send_mental_check_consultations', signedIn, (c) => {
    const result = resultOf(c);
    if (!result) return c.json({ main_status: 404 });
    result.wantsCounsellor = c.req.query('consult_flag') === '1';
    return c.json({ main_status: 200 });
  });

/** The answered check that a request names, if it is one of the account's. */
function resultOf(c: Context<SignedIn>) {
  const id = Number(c.req.query('mental_check_request_patient_id'));
  return answeredMentalChecksIn(c.var.state).find(
    (result) => result.id === id && patientOf(c, String(result.patientId)),
  );
}

/** The first answer to each question is the one that worries. */
const isWorrying = ({ mental_check_question_id: question, mental_check_answer_id: answer }: MentalAnswer) =>
  mentalQuestions.find(({ id }) => id === question)?.options[0]?.id === answer;

const unanswerable = 'このこころの健康観察には回答できません。';

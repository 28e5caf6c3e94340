import { Hono } from 'hono';
import type { MentalCheckAnswers } from '@/api/rails/mentalCheck';
import type { Env } from './env';
import { bodyOf, ok, refuse } from './envelope';
import { mentalQuestions, seedMentalChecks, type SentMentalCheck } from './seeds/mentalCheck';
import { patientOf, signedIn, unknownPatient } from './session';
import { nextId, remember } from './state';

export interface AnsweredMentalCheck extends SentMentalCheck {
  /** Names the result */
  id: number;
  at: Date;
  answers: MentalCheckAnswers['mental_check_response_details'];
}

const requestsIn = remember(seedMentalChecks);
/** Newest first */
export const answeredMentalChecksIn = remember((): AnsweredMentalCheck[] => []);

export const mentalCheck = new Hono<Env>()
  .get('/mental_check_request', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    const requests = requestsIn(c.var.state).filter(({ patientId }) => patientId === patient.id);
    return ok(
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
    return ok(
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
    const [request] = requests.splice(place, 1);
    const id = nextId(state);
    answeredMentalChecksIn(state).unshift({ ...request, id, at: new Date(), answers });
    return ok(c, { mental_check_request_patient_id: id });
  });

const unanswerable = 'このこころの健康観察には回答できません。';

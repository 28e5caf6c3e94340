import { Hono, type Context } from 'hono';
import type {
  AddingQuestion,
  SchoolCheckAnswerBody,
  SchoolCheckQuestion,
} from '@/api/rails/schoolHealthCheck';
import type { Env } from './env';
import { bodyOf } from './envelope';
import { inJapan } from './japanTime';
import { companies, companyWith } from './seeds/companies';
import { familyQuestion, heartAndHealthCheck, schoolCheck } from './seeds/schoolCheck';
import { patientOf, signedIn, unknownPatient, type SignedIn } from './session';
import { nextId, remember } from './state';

interface SchoolContact extends SchoolCheckAnswerBody {
  id: number;
  patientId: number;
  at: Date;
}

/** Newest first */
const contactsIn = remember((): SchoolContact[] => []);

/** The member whose organisation has the check. */
function pupilOf(c: Context<SignedIn>) {
  const patient = patientOf(c);
  return patient && companyWith(patient.company_id)?.checks && patient;
}

const ask = (
  c: Context<SignedIn>,
  questions: SchoolCheckQuestion[],
  adding_questions: AddingQuestion[] = [],
) =>
  pupilOf(c)
    ? c.json({
        status: 200,
        questions,
        settings: { is_temperature: false },
        adding_questions,
      })
    : c.json({ status: 404, message: unknownPatient });

/** The health-check server's side of the school checks. Its envelope says 200 where the main one says 1. */
export const schoolHealthCheck = new Hono<Env>()
  .get('/health_check_answers/status', signedIn, (c) => {
    const today = inJapan(new Date()).date;
    const isToday = ({ at }: SchoolContact) => inJapan(at).date === today;
    const contacts = contactsIn(c.var.state).filter(isToday);
    const last_answered_at = c.var.account.patients.flatMap(({ id }) => {
      const last = contacts.find(({ patientId }) => patientId === id);
      return last ? [{ patient_id: id, last_answered_at: last.at.toISOString() }] : [];
    });
    return c.json({ status: 200, last_answered_at });
  })
  .get('/health_check_questions/operation_settings', signedIn, (c) => {
    const ids = new Set(c.var.account.patients.map(({ company_id }) => company_id));
    const operation_settings = companies
      .filter(({ id, checks }) => checks && ids.has(id))
      .map(({ id, checks }) => ({ company_id: id, ...checks }));
    return c.json({ status: 200, operation_settings });
  })
  .get('/health_check_questions/:id', signedIn, (c) => ask(c, schoolCheck, [familyQuestion]))
  .get('/heart_and_health_questions/:id', signedIn, (c) => ask(c, heartAndHealthCheck))
  .post('/health_check_answers/:id', signedIn, async (c) => {
    const pupil = pupilOf(c);
    const { answers = [], agree_repo_id } = await bodyOf<SchoolCheckAnswerBody>(c);
    if (!pupil || !answers.length) return c.json({ status: 400, message: '回答を保存できませんでした。' });
    const id = nextId(c.var.state);
    contactsIn(c.var.state).unshift({ id, patientId: pupil.id, at: new Date(), agree_repo_id, answers });
    return c.json({ status: 201, answer: { id } });
  });

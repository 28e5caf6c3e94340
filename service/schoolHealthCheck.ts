import { Hono, type Context } from 'hono';
import type {
  AddingQuestion,
  SchoolCheckAnswerBody,
  SchoolCheckAnswerItem,
  SchoolCheckQuestion,
} from '@/api/rails/schoolHealthCheck';
import type { Env } from './env';
import { bodyOf, unlessEmpty } from './envelope';
import { companies, companyWith } from './seeds/companies';
import { familyQuestion, heartAndHealthCheck, schoolCheck, seedContacts } from './seeds/schoolCheck';
import { patientOf, signedIn, unknownPatient, type SignedIn } from './session';
import { nextId, remember } from './state';

interface SchoolContact extends SchoolCheckAnswerBody {
  id: number;
  patientId: number;
  at: Date;
}

/** Newest first */
const contactsIn = remember((): SchoolContact[] => seedContacts());

const PAGE_SIZE = 10;
const questions = [...schoolCheck, familyQuestion, ...heartAndHealthCheck];

/** An answer in words; the temperature and its hour go by the ids of their wheels. */
function asLine({ question_number, value, comment }: SchoolCheckAnswerItem) {
  const question = questions.find(({ id }) => id === question_number)?.question;
  const textOf = (id: number | string) =>
    question?.options?.find((option) => option.id === id)?.answer_text ?? String(id);
  const inWords =
    question_number === 1
      ? ((Number(value) + 339) / 10).toFixed(1)
      : question_number === 2
        ? `${String(Number(value) - 112).padStart(2, '0')}:00`
        : [value].flat().map(textOf).join(', ');
  return {
    question_number,
    question_text: question?.question_text ?? '',
    question_type: question_number === 1 ? 'temperature_selection' : question?.option_type,
    value: inWords,
    comment,
    ...(question_number === 3 && { is_good: value === 136 }),
    ...(question_number === 5 && { attendance_type: value === 156 ? 'attend' : 'absent' }),
  };
}

const asAnswer = ({ id, at, answers = [] }: SchoolContact) => ({
  id,
  created_at: at.toISOString(),
  answers: answers.map(asLine),
});

/** The member whose organisation has the check. */
function pupilOf(c: Context<SignedIn>) {
  const patient = patientOf(c);
  return patient && companyWith(patient.company_id)?.checks && patient;
}

const ask = (c: Context<SignedIn>, questions: SchoolCheckQuestion[], adding_questions?: AddingQuestion[]) =>
  pupilOf(c)
    ? c.json({
        questions,
        settings: { is_temperature: false },
        adding_questions,
      })
    : c.json({ status: 404, message: unknownPatient });

/**
 * The health-check server's side of the school checks. Its envelope says 200 where the main one says 1, or has no status
 * where none is promised.
 */
export const schoolHealthCheck = new Hono<Env>()
  .get('/health_check_answers/status', signedIn, (c) => {
    const contacts = contactsIn(c.var.state);
    const last_answered_at = c.var.account.patients.map(({ id }) => ({
      patient_id: id,
      last_answered_at: contacts.find(({ patientId }) => patientId === id)?.at.toISOString(),
    }));
    return c.json({ last_answered_at });
  })
  .get('/health_check_questions/operation_settings', signedIn, (c) => {
    const ids = new Set(c.var.account.patients.map(({ company_id }) => company_id));
    const operation_settings = companies
      .filter(({ id, checks }) => checks && ids.has(id))
      .map(({ id, checks }) => ({ company_id: id, ...checks }));
    return c.json({ operation_settings: unlessEmpty(operation_settings) });
  })
  .get('/health_check_questions/:id', signedIn, (c) => ask(c, schoolCheck, [familyQuestion]))
  .get('/heart_and_health_questions/:id', signedIn, (c) => ask(c, heartAndHealthCheck))
  .get('/health_check_answers/:id', signedIn, (c) => {
    const patient = patientOf(c);
    if (!patient) return c.json({ status: 404, message: unknownPatient });
    const page = Number(c.req.query('page')) || 1;
    const all = contactsIn(c.var.state).filter(({ patientId }) => patientId === patient.id);
    return c.json({
      status: 200,
      answer: all.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE).map(asAnswer),
      next_page: page * PAGE_SIZE < all.length ? page + 1 : 0,
    });
  })
  .get('/health_check_answers/:id/:contact', signedIn, (c) => {
    const patient = patientOf(c);
    const contact = contactsIn(c.var.state).find(
      ({ id, patientId }) => id === Number(c.req.param('contact')) && patientId === patient?.id,
    );
    return contact
      ? c.json({ answer: asAnswer(contact) })
      : c.json({ status: 404, message: '記録が見つかりません。' });
  })
  .post('/health_check_answers/:id', signedIn, async (c) => {
    const pupil = pupilOf(c);
    const { answers = [], agree_repo_id } = await bodyOf<SchoolCheckAnswerBody>(c);
    if (!pupil || !answers.length) return c.json({ status: 400, message: '回答を保存できませんでした。' });
    const id = nextId(c.var.state);
    contactsIn(c.var.state).unshift({ id, patientId: pupil.id, at: new Date(), agree_repo_id, answers });
    return c.json({ status: 201, answer: { id } });
  });

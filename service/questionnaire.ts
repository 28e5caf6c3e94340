import { Hono, type Context } from 'hono';
import type { QuestionnaireListItem, QuestionnaireSubmission } from '@/api/rails/questionnaire';
import { hasFever } from './dailyChecks';
import type { Env } from './env';
import { bodyOf, ok, plain, refuse, unlessEmpty } from './envelope';
import { seedQuestionnaires, type SentQuestionnaire } from './seeds/questionnaires';
import { patientOf, signedIn, unknownPatient, type SignedIn } from './session';
import { remember } from './state';

const questionnairesIn = remember(seedQuestionnaires);

/** Those that were sent to the account's members. */
const sentTo = (c: Context<SignedIn>) =>
  questionnairesIn(c.var.state).filter(({ patientId }) => patientOf(c, String(patientId)));

const unknown = 'アンケートが見つかりません。';

/** Questionnaires and the health passport. */
export const questionnaire = new Hono<Env>()
  .get('/questionnaires', signedIn, (c) => {
    const { patient_id, page = '1', per_page = '10' } = c.req.query();
    const all = sentTo(c).filter(({ patientId }) => !patient_id || patientId === Number(patient_id));
    const end = Number(page) * Number(per_page);
    return plain(c, {
      questionnaires: unlessEmpty(all.slice(end - Number(per_page), end).map((one) => listItem(c, one))),
      total: all.length,
    });
  })
  .get('/questionnaires/questionnaire_detail', signedIn, (c) => {
    const { questionnaire_id, patient_id } = c.req.query();
    const sent = sentTo(c).find(
      ({ id, patientId }) => id === Number(questionnaire_id) && patientId === Number(patient_id),
    );
    return sent?.answers
      ? plain(c, { questionnaire: sent.questionnaire, questionnaire_and_patient_detail: sent.answers })
      : refuse(c, unknown);
  })
  .get('/questionnaires/:id', signedIn, (c) => {
    const sent = sentTo(c).find(({ id }) => id === Number(c.req.param('id')));
    return sent ? plain(c, { questionnaire: sent.questionnaire }) : refuse(c, unknown);
  })
  .post('/questionnaires/submit_questionnaires', signedIn, async (c) => {
    const form = await bodyOf<QuestionnaireSubmission>(c);
    const sent = sentTo(c).find(
      ({ id, patientId }) => id === form.questionnaire_id && patientId === form.patient_id,
    );
    if (!sent) return refuse(c, unknown);
    if (sent.isClosed || sent.answers) return refuse(c, 'このアンケートの受付は終了しました。');
    const answers = form.questionnaire_answers_attributes ?? [];
    const isMissing = sent.questionnaire.questionnaire_questions?.some(({ id, is_required }) => {
      const answer = answers.find(({ questionnaire_question_id }) => questionnaire_question_id === id);
      return !answer || (is_required && answer.text === '未回答');
    });
    if (isMissing) return refuse(c, '必須の質問に回答してください。');
    sent.answers = answers;
    sent.time = new Date().toISOString();
    return ok(c);
  })
  .get('/health_passport_informations', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    return ok(c, { patient_status_color: hasFever(c.var.state, patient.id) ? '#FF4242' : '#6FCF97' });
  });

function listItem(c: Context<SignedIn>, sent: SentQuestionnaire): QuestionnaireListItem {
  const { last_name, first_name, profile_pic } = patientOf(c, String(sent.patientId))!;
  return {
    questionnaire_id: sent.id,
    patient_id: sent.patientId,
    questionnaire_title: sent.questionnaire.title,
    patient_name: `${last_name} ${first_name}`,
    patient_profile_pic: profile_pic,
    time: sent.time,
    is_answered: Boolean(sent.answers),
    is_done: sent.isClosed,
  };
}

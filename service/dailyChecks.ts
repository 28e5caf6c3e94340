import { Hono, type Context } from 'hono';
import type { Env } from './env';
import { bodyOf, ok, refuse, reply } from './envelope';
import { inJapan } from './japanTime';
import { observationQuestions } from './seeds/homeCare';
import { stressGroups, type StressGroup } from './seeds/stressCheck';
import { temperatureQuestions, type CheckSeed } from './seeds/temperature';
import { patientOf, signedIn, unknownPatient } from './session';
import { nextId, remember, type State } from './state';

interface StressAnswers {
  stress_check_language: string;
  version: string;
  stress_check_answers_attributes: { ans_value: number }[];
}

interface CheckAnswer {
  question_id: number;
  answer_id: number[];
  additional_comment: string;
}

interface TemperatureAnswers {
  temp_answers_attributes: CheckAnswer[];
}

interface ObservationAnswers {
  health_observation_answers_attributes: CheckAnswer[];
}

export interface StressCheck {
  id: number;
  patientId: number;
  version: string;
  date: string;
  stress_check_language: string;
  /** The overall grade, A to E. */
  section_type: string;
}

export interface TemperatureCheck extends TemperatureAnswers {
  id: number;
  patientId: number;
  at: Date;
}

export interface HealthObservation extends ObservationAnswers {
  id: number;
  patientId: number;
  at: Date;
}

const stressChecksIn = remember((): StressCheck[] => []);
const temperaturesIn = remember((): TemperatureCheck[] => []);
const observationsIn = remember((): HealthObservation[] => []);

const TEMPERATURE_QUESTION = 1;
/** The id of 37.5°C on the wheel */
const FEVER = 36;

/** Whether the newest temperature that is known of a member is one. */
export function hasFever(state: State, patientId: number) {
  const measured = [
    ...temperaturesIn(state).map((check) => ({ ...check, answers: check.temp_answers_attributes })),
    ...observationsIn(state).map((check) => ({
      ...check,
      answers: check.health_observation_answers_attributes,
    })),
  ]
    .filter((check) => check.patientId === patientId)
    .sort((one, other) => other.at.getTime() - one.at.getTime());
  const answer = measured[0]?.answers.find(({ question_id }) => question_id === TEMPERATURE_QUESTION);
  return (answer?.answer_id[0] ?? 0) >= FEVER;
}

export const dailyChecks = new Hono<Env>()
  .get('/groups', signedIn, (c) => {
    const { version, locale } = c.req.query();
    const groups = stressGroups[version];
    if (!groups) return refuse(c, '質問が見つかりません。');
    const language = locale === 'jp' ? 0 : 1;
    return reply(c, {
      status: 1,
      message: '',
      results: groups.map((group, place) => asGroup(group, Number(version), place + 1, language)),
    });
  })
  .post('/patients/:id/stress_checks', signedIn, async (c) => {
    const patient = patientOf(c);
    const { version = '', stress_check_language = 'jp', ...form } = await bodyOf<StressAnswers>(c);
    const answers = form.stress_check_answers_attributes ?? [];
    if (!patient || !stressGroups[version] || !answers.length) {
      return refuse(c, '回答を保存できませんでした。');
    }
    const average = answers.reduce((sum, { ans_value }) => sum + Number(ans_value), 0) / answers.length;
    const check: StressCheck = {
      id: nextId(c.var.state),
      patientId: patient.id,
      version,
      date: inJapan(new Date()).date,
      stress_check_language,
      section_type: 'ABCDE'[Math.min(4, Math.max(0, Math.floor((average - 1) * 2)))],
    };
    stressChecksIn(c.var.state).unshift(check);
    return reply(c, { status: 1, message: '', results: check });
  })
  .get('/stress_checks', signedIn, (c) => {
    const patientId = Number(c.req.query('patient_id')) || c.var.account.patients[0].id;
    const data = stressChecksIn(c.var.state).filter((check) => check.patientId === patientId);
    return ok(c, { data: data.map((check) => ({ ...check, stress_check_type: Number(check.version) })) });
  })

  .get('/temperature_questions', signedIn, (c) => ok(c, inLanguage(c, temperatureQuestions)))
  .post('/patients/:id/submit_temperatures', signedIn, async (c) => {
    const patient = patientOf(c);
    const { temp_answers_attributes = [] } = await bodyOf<TemperatureAnswers>(c);
    if (
      !patient ||
      !temp_answers_attributes.some(({ question_id }) => question_id === TEMPERATURE_QUESTION)
    ) {
      return refuse(c, '体温を入力してください。');
    }
    const id = nextId(c.var.state);
    const check = { id, patientId: patient.id, at: new Date(), temp_answers_attributes };
    temperaturesIn(c.var.state).unshift(check);
    return ok(c, { temp_id: id });
  })
  .get('/temperatures/patient_temperature_data', signedIn, (c) => {
    const { patient_id, start_date, end_date } = c.req.query();
    const patient = patientOf(c, patient_id);
    if (!patient) return refuse(c, unknownPatient);
    return ok(
      c,
      temperaturesIn(c.var.state)
        .filter(({ patientId }) => patientId === patient.id)
        .map(asReading)
        .filter(({ created_at }) => start_date <= created_at && created_at <= end_date),
    );
  })

  .get('/health_observation_questions', signedIn, (c) => ok(c, inLanguage(c, observationQuestions)))
  .post('/patients/:id/submit_health_observations', signedIn, async (c) => {
    const patient = patientOf(c);
    const { health_observation_answers_attributes = [] } = await bodyOf<ObservationAnswers>(c);
    if (!patient || !health_observation_answers_attributes.length) {
      return refuse(c, '回答を保存できませんでした。');
    }
    const id = nextId(c.var.state);
    observationsIn(c.var.state).unshift({
      id,
      patientId: patient.id,
      at: new Date(),
      health_observation_answers_attributes,
    });
    return ok(c, { health_observation_id: id });
  });

/** The first question asks for the temperature, the second for its time. */
function asReading({ at, temp_answers_attributes }: TemperatureCheck) {
  const answerTo = (id: number) =>
    temp_answers_attributes.find(({ question_id }) => question_id === id)?.additional_comment;
  const { dateTime, date } = inJapan(at);
  return {
    created_at: date.replaceAll('/', '-'),
    temp_time: answerTo(2) || dateTime.split(' ')[1],
    temperature: Number(answerTo(1)),
  };
}

function inLanguage(c: Context, questions: readonly CheckSeed[]) {
  const language = ['ja', 'jp'].includes(c.req.query('language_code') ?? 'ja') ? 'ja' : 'en';
  return questions.map(({ id, text, options, ...question }) => ({
    id,
    question_number: id,
    question_text: text[language],
    ...question,
    options: options.map((option) => ({ id: option.id, answer_text: option.text[language] })),
  }));
}

function asGroup(group: StressGroup, version: number, group_position: number, language: 0 | 1) {
  const group_id = version * 100 + group_position;
  const asQuestions = (partPlace: number) =>
    group.questions.map((text, place) => {
      const position = partPlace * group.questions.length + place + 1;
      const id = group_id * 100 + position;
      const options = (position === 1 && group.firstOptions) || group.options;
      return {
        id,
        title: text[language],
        group_id,
        group_position,
        position,
        group_answers: options.map((option, index) => ({
          id: id * 10 + index + 1,
          group_question_id: id,
          title: option[language],
          position: index + 1,
          point: index + 1,
        })),
      };
    });
  const title = group.title[language];
  return group.parts
    ? {
        title,
        group_questions: [],
        sub_groups: group.parts.map((part, place) => ({
          title: part[language],
          parent_id: group_id,
          group_questions: asQuestions(place),
        })),
      }
    : { title, group_questions: asQuestions(0), sub_groups: [] };
}

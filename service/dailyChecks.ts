import { Hono, type Context } from 'hono';
import type { Env } from './env';
import { bodyOf, ok, plain, refuse, reply, unlessEmpty } from './envelope';
import { inJapan } from './japanTime';
import type { Patient } from './seeds/accounts';
import { observationQuestions } from './seeds/homeCare';
import { stressGroups, type StressGroup } from './seeds/stressCheck';
import { seedStressChecks, stressReport } from './seeds/stressReport';
import { seedTemperatures, temperatureQuestions, type CheckSeed, type SentAnswer } from './seeds/temperature';
import { patientOf, signedIn, unknownPatient } from './session';
import { nextId, remember, type State } from './state';

interface StressAnswers {
  stress_check_language: string;
  version: string;
  stress_check_answers_attributes: { ans_value: number }[];
}

interface TemperatureAnswers {
  temp_answers_attributes: SentAnswer[];
}

interface ObservationAnswers {
  health_observation_answers_attributes: SentAnswer[];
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

const stressChecksIn = remember((): StressCheck[] => seedStressChecks());
const temperaturesIn = remember((): TemperatureCheck[] => seedTemperatures());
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
    const { version = '', locale } = c.req.query();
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
      section_type: 'ABCDE'.charAt(Math.min(4, Math.max(0, Math.floor((average - 1) * 2)))),
    };
    stressChecksIn(c.var.state).unshift(check);
    return reply(c, { status: 1, message: '', results: check });
  })
  .get('/stress_checks', signedIn, (c) => {
    const patientId = Number(c.req.query('patient_id')) || c.var.account.patients[0].id;
    const data = stressChecksIn(c.var.state).filter((check) => check.patientId === patientId);
    return plain(c, {
      data: data.map((check) => ({
        ...check,
        version: check.version === '2' ? 'ミニストレスチェック(25項目)' : 'ストレスチェック(59項目)',
        stress_check_type: Number(check.version),
      })),
    });
  })
  .get('/stress_checks/:id', signedIn, (c) => {
    const check = stressChecksIn(c.var.state).find(({ id }) => id === Number(c.req.param('id')));
    if (!check?.section_type || !patientOf(c, String(check.patientId))) return refuse(c, unknownRecord);
    const stress_check_list_data = stressReport(check, c.req.query('language') === 'jp' ? 0 : 1);
    return plain(c, { stress_check_list_data });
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
  .get('/temperatures', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    const page = Number(c.req.query('page')) || 1;
    const all = temperaturesIn(c.var.state).filter(({ patientId }) => patientId === patient.id);
    const entries = all.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE).map((check) => {
      const answers = check.temp_answers_attributes;
      const condition = asLines(answers, temperatureQuestions, inTemperatureCheck, languageOf(c))[2];
      return { ...asEntry(check, answers, patient), patient_health_condition: condition?.answer };
    });
    return ok(c, entries, { next_page: page * PAGE_SIZE < all.length ? page + 1 : 0 });
  })
  .get('/temperatures/:id/display_temp_data', signedIn, (c) => {
    const check = temperaturesIn(c.var.state).find(({ id }) => id === Number(c.req.param('id')));
    if (!check || !patientOf(c, String(check.patientId))) return refuse(c, unknownRecord);
    return plain(c, {
      temp_answers_attributes: asLines(
        check.temp_answers_attributes,
        temperatureQuestions,
        inTemperatureCheck,
        languageOf(c),
      ),
    });
  })
  .get('/temperatures/patient_temperature_data', signedIn, (c) => {
    const { patient_id, start_date = '', end_date = '' } = c.req.query();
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

  .get('/health_observation_temperatures', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    const entries = observationsIn(c.var.state)
      .filter(({ patientId }) => patientId === patient.id)
      .slice(0, Number(c.req.query('limit')) || undefined)
      .map((check) => asEntry(check, check.health_observation_answers_attributes, patient));
    return ok(c, entries);
  })
  .get('/health_observations/:id/display_health_observation_data', signedIn, (c) => {
    const check = observationsIn(c.var.state).find(({ id }) => id === Number(c.req.param('id')));
    if (!check || !patientOf(c, String(check.patientId))) return refuse(c, unknownRecord);
    return plain(c, {
      health_observation_answers_attributes: asLines(
        check.health_observation_answers_attributes,
        observationQuestions,
        inObservation,
        languageOf(c),
      ),
    });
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

const PAGE_SIZE = 10;
const unknownRecord = '記録が見つかりません。';

const languageOf = (c: Context) =>
  ['ja', 'jp'].includes(c.req.query('language_code') ?? 'ja') ? 'ja' : 'en';

const answerTo = (question: number, answers: SentAnswer[]) =>
  answers.find(({ question_id }) => question_id === question)?.answer_id[0];

/** The ids of the temperatures and of the hours count up on their wheels. */
const temperatureOf = (answers: SentAnswer[]) => ((answerTo(TEMPERATURE_QUESTION, answers) ?? 0) + 339) / 10;
const hourText = (id: number, midnight: number) => `${String(id - midnight).padStart(2, '0')}:00`;

function asReading({ at, temp_answers_attributes: answers }: TemperatureCheck) {
  const hour = answerTo(2, answers);
  return {
    created_at: inJapan(at).date.replaceAll('/', '-'),
    temp_time: hour ? hourText(hour, 112) : inJapan(at).time,
    temperature: temperatureOf(answers),
  };
}

/** Writes out the answers that the wheels number, by their questions. */
type Measured = Record<number, (id: number) => string>;

const celsius = (id: number) => `${((id + 339) / 10).toFixed(1)}°C`;
const inTemperatureCheck: Measured = { 1: celsius, 2: (id) => hourText(id, 112) };
const inObservation: Measured = {
  1: celsius,
  3: (id) => hourText(id, 84),
  5: (id) => `${id - 51}%`,
  6: (id) => `${id - 127}bpm`,
};

function asLines(
  answers: SentAnswer[],
  questions: readonly CheckSeed[],
  measured: Measured,
  language: 'ja' | 'en',
) {
  return answers.map(({ question_id, answer_id, additional_comment }) => {
    const question = questions.find(({ id }) => id === question_id);
    const texts = answer_id.map(
      (id) =>
        measured[question_id]?.(id) ?? question?.options.find((option) => option.id === id)?.text[language],
    );
    return {
      question: question?.text[language] ?? '',
      answer: texts.join(', '),
      additional_comment: additional_comment || null,
    };
  });
}

/** What a list of temperatures tells of one check. */
function asEntry({ id, at }: { id: number; at: Date }, answers: SentAnswer[], patient: Patient) {
  return {
    id,
    temperature: temperatureOf(answers),
    date: inJapan(at).dateTime,
    patient_name: `${patient.last_name} ${patient.first_name}`,
    patient_profile: patient.profile_pic ?? '',
  };
}

function inLanguage(c: Context, questions: readonly CheckSeed[]) {
  const language = languageOf(c);
  return questions.map(({ id, text, options, ...question }) => ({
    id,
    question_number: id,
    question_text: text[language],
    ...question,
    options: unlessEmpty(options.map((option) => ({ id: option.id, answer_text: option.text[language] }))),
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

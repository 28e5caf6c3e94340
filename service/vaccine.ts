import { Hono, type Context } from 'hono';
import type {
  ChangedInterviewAnswers,
  NewInterviewAnswers,
  VaccinationRecord,
  VaccinationReservation,
  VaccinationSlot,
} from '@/api/rails/vaccine';
import type { Env } from './env';
import { bodyOf, ok, plain, refuse, reply, unlessEmpty } from './envelope';
import { begunSlot, hasBegun } from './japanTime';
import { keepPicture } from './pictures';
import {
  doseStatus,
  interview,
  manufacturers,
  seedDoses,
  seedSlots,
  vaccines,
  venues,
  type Check,
  type Dose,
  type Vaccine,
  type Wording,
} from './seeds/vaccines';
import { patientOf, signedIn, unknownPatient, type SignedIn } from './session';
import { nextId, remember, type State } from './state';

const dosesIn = remember(seedDoses);
const slotsIn = remember(seedSlots);

const pageSize = 10;
const noDose = '接種記録が見つかりません。';
const noSlot = 'この日程は満員です。別の日程をお選びください。';

/** Words a text in the language that the request asks for. */
const wordingOf = (c: Context) => {
  const language = c.req.query('app_language_id') ?? 'ja';
  return (text: Wording) => text[language] ?? text.en;
};

const isGiven = ({ status }: Dose) => status === doseStatus.given || status === doseStatus.last;

/** A dose of the account's members. */
const ownDose = (c: Context<SignedIn>, isWanted: (dose: Dose) => boolean) =>
  dosesIn(c.var.state).find((dose) => isWanted(dose) && patientOf(c, String(dose.patientId)));

const doseWithCheck = (c: Context<SignedIn>, id: unknown) =>
  ownDose(c, ({ check }) => check !== undefined && check.id === Number(id));

const slotWith = (state: State, id: unknown) => slotsIn(state).find((slot) => slot.id === Number(id));

function freePlace(state: State, dose: Dose) {
  const slot = slotWith(state, dose.reservation?.slotId);
  if (slot) slot.reserved_slot -= 1;
  delete dose.reservation;
}

/** 1 when questions wait for an answer, 2 when none do. */
const regularStatus = (doses: readonly Dose[]) =>
  doses.some(({ check }) => check && !check.isAnswered) ? 1 : 2;

export const vaccine = new Hono<Env>()
  .get('/vaccines', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    const say = wordingOf(c);
    const own = dosesIn(c.var.state).filter(({ patientId }) => patientId === patient.id);
    const recordsOf = (vaccine: Vaccine, wanted: (dose: Dose) => boolean = () => true) =>
      own
        .filter((dose) => dose.vaccineId === vaccine.id && wanted(dose))
        .map((dose) => asRecord(c.var.state, dose, say));
    const shared = (vaccine: Vaccine) => ({
      vaccine_id: vaccine.id,
      vaccine_name_text: say(vaccine.name),
      vaccination_interval_days: vaccine.intervalDays,
    });
    return ok(c, {
      vaccines: vaccines.map((vaccine) => ({
        ...shared(vaccine),
        vaccine_category_text: say(vaccine.category),
        vaccine_description: say(vaccine.description),
        number_of_vaccination: vaccine.doses,
        regular_check_status: regularStatus(own.filter(({ vaccineId }) => vaccineId === vaccine.id)),
        vaccination_records: unlessEmpty(recordsOf(vaccine)),
      })),
      next_vaccination: unlessEmpty(
        vaccines
          .map((vaccine) => ({
            ...shared(vaccine),
            next_vaccination_records: recordsOf(vaccine, ({ status }) => status === doseStatus.reserved),
          }))
          .filter(({ next_vaccination_records }) => next_vaccination_records.length > 0),
      ),
    });
  })
  .get('/manufacturers', signedIn, (c) =>
    ok(
      c,
      manufacturers.map((maker) => asMaker(maker, wordingOf(c))),
    ),
  )
  .get('/vaccination_records/get_regular_check_status', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    const own = dosesIn(c.var.state).filter(({ patientId }) => patientId === patient.id);
    return reply(c, { status: regularStatus(own), message: '' });
  })
  .post('/vaccination_records', signedIn, saveDose)
  .put('/vaccination_records', signedIn, saveDose)
  .put('/vaccination_records/cancel', signedIn, (c) => {
    const dose = ownDose(c, ({ id }) => id === Number(c.req.query('vaccination_record_id')));
    if (!dose) return refuse(c, noDose);
    freePlace(c.var.state, dose);
    const all = dosesIn(c.var.state);
    all.splice(all.indexOf(dose), 1);
    return ok(c, {}, { message: '削除しました。' });
  })

  .get('/vaccination_regular_checks', signedIn, (c) => {
    const dose = ownDose(c, ({ id }) => id === Number(c.req.query('vaccination_record_id')));
    const vaccine = vaccines.find(({ id }) => id === dose?.vaccineId);
    if (!dose || !vaccine) return refuse(c, noDose);
    const say = wordingOf(c);
    return ok(c, {
      vaccine_name_text: say(vaccine.name),
      vaccine_category_text: say(vaccine.category),
      vaccination_regular_checks: dose.check && [
        {
          vaccination_regular_check_id: dose.check.id,
          vaccination_regular_check_date: dose.check.date,
          vaccination_regular_check_status: dose.check.isAnswered,
          vaccination_regular_check_text: say({
            ja: '接種後の体調チェック',
            en: 'How are you after the vaccination?',
          }),
        },
      ],
    });
  })
  .get('/vaccinated_medical_interviews/get_interview_questions_answers', signedIn, (c) =>
    ok(c, asQuestions(wordingOf(c))),
  )
  .get('/vaccinated_medical_interviews', signedIn, (c) => {
    const dose = doseWithCheck(c, c.req.query('vaccination_regular_check_id'));
    const patient = patientOf(c, String(dose?.patientId));
    if (!dose?.check || !patient) return refuse(c, '問診が見つかりません。');
    const say = wordingOf(c);
    const { check } = dose;
    const chosen = interview[2]!.answers.filter(({ id }) =>
      check.rows.some(({ answerId }) => answerId === id),
    );
    const maker = manufacturers.find(({ id }) => id === dose.manufacturerId);
    return plain(c, {
      vaccinated_medical_interviews: {
        vaccination_regular_check_id: check.id,
        vaccination_regular_check_date: check.date,
        patient_name_text: `${patient.last_name} ${patient.first_name}`,
        vaccine_name_text: say(vaccines.find(({ id }) => id === dose.vaccineId)!.name),
        manufacturer_name_text: maker ? say(maker.name) : null,
        vaccination_date: dose.date,
        symptoms: unlessEmpty(chosen.map(({ text }) => say(text))),
      },
      vaccinated_medical_interviews_details: asQuestions(say, check),
      advices: unlessEmpty(
        chosen.map(({ text, advice }) => ({ symptom: say(text), advice: advice ? say(advice) : '' })),
      ),
    });
  })
  .post('/vaccinated_medical_interviews', signedIn, async (c) => {
    const { vaccination_regular_check_id, vaccinated_medical_interviews = [] } =
      await bodyOf<NewInterviewAnswers>(c);
    const check = doseWithCheck(c, vaccination_regular_check_id)?.check;
    if (!check || !vaccinated_medical_interviews.length) return refuse(c, '回答を保存できませんでした。');
    check.isAnswered = true;
    check.rows = vaccinated_medical_interviews.flatMap(({ question_id, answer_ids, additional_comment }) =>
      answer_ids.map(({ answer_id }) => ({
        id: nextId(c.var.state),
        questionId: question_id,
        answerId: answer_id,
        comment: additional_comment,
      })),
    );
    return ok(c);
  })
  .put('/vaccinated_medical_interviews', signedIn, async (c) => {
    const { vaccination_regular_check_id, vaccinated_medical_interviews = [] } =
      await bodyOf<ChangedInterviewAnswers>(c);
    const check = doseWithCheck(c, vaccination_regular_check_id)?.check;
    if (!check || !vaccinated_medical_interviews.length) return refuse(c, '回答を保存できませんでした。');
    for (const sent of vaccinated_medical_interviews) {
      const id = sent.vaccinated_medical_interview_id ?? nextId(c.var.state);
      check.rows = check.rows.filter((row) => row.id !== id);
      if (sent.answer_id === null) continue;
      check.rows.push({
        id,
        questionId: sent.question_id,
        answerId: sent.answer_id,
        comment: sent.additional_comment,
      });
    }
    return ok(c);
  })

  .get('/covid_vaccines/connect_to_venue', signedIn, (c) => {
    if (!patientOf(c, c.req.query('patient_id'))) return refuse(c, unknownPatient);
    const venue = venues.find(({ code }) => code === c.req.query('venue_code'));
    return venue ? ok(c, venue) : refuse(c, '会場が見つかりません。');
  })
  .get('/covid_vaccines/slot_detail', signedIn, (c) => {
    const { date = '', page = '1', venue_id } = c.req.query();
    const from = date && date.replace(/-(\d)(?!\d)/g, '-0$1');
    const slots = slotsIn(c.var.state).filter(
      ({ venueId, date }) => venueId === Number(venue_id) && date >= from,
    );
    const end = Number(page) * pageSize;
    return ok(
      c,
      { slot_detail: unlessEmpty(slots.slice(end - pageSize, end)) },
      slots.length > end ? { next_page: Number(page) + 1 } : {},
    );
  })
  .post('/vaccination_reservations', signedIn, book)
  .put('/vaccination_reservations', signedIn, book)
  .get('/covid_vaccines/slot_show', signedIn, (c) => {
    const dose = ownDose(c, ({ id }) => id === Number(c.req.query('vaccination_record_id')));
    const slot = slotWith(c.var.state, dose?.reservation?.slotId);
    const venue = venues.find(({ id }) => id === slot?.venueId);
    if (!dose?.reservation || !slot || !venue) return refuse(c, '予約が見つかりません。');
    const { id, inputs } = dose.reservation;
    return ok(c, {
      name: venue.name,
      start_time: `${slot.date.replaceAll('-', '/')} ${slot.slot_time}`,
      venue_id: venue.id,
      vaccination_reservation_id: id,
      title: slot.title,
      free_input_title: '',
      input_areas: venue.input_areas?.map((area) => ({ ...area, input_text: inputs[area.id] ?? '' })),
    });
  })
  .put('/covid_vaccines/slot_register_cancel', signedIn, (c) => {
    const id = Number(c.req.query('vaccination_reservation_id'));
    const dose = ownDose(c, ({ reservation }) => reservation?.id === id);
    if (!dose) return refuse(c, '予約が見つかりません。');
    freePlace(c.var.state, dose);
    if (!isGiven(dose)) dose.status = doseStatus.cancelled;
    return ok(c, {}, { message: '予約を取り消しました。' });
  });

const momentOf = ({ date, slot_time }: VaccinationSlot) => `${date}T${slot_time}:00+09:00`;

function newDose(state: State, patientId: number, vaccineId: number, frequency: number): Dose {
  const dose: Dose = {
    id: nextId(state),
    patientId,
    vaccineId,
    frequency,
    status: doseStatus.none,
    date: null,
    evidence: '',
  };
  dosesIn(state).push(dose);
  return dose;
}

const asMaker = ({ id, name }: (typeof manufacturers)[number], say: (text: Wording) => string) => ({
  manufacturer_id: id,
  manufacturer_name_text: say(name),
});

function asRecord(state: State, dose: Dose, say: (text: Wording) => string): VaccinationRecord {
  const slot = slotWith(state, dose.reservation?.slotId);
  const maker = manufacturers.find(({ id }) => id === dose.manufacturerId);
  return {
    vaccination_record_id: dose.id,
    vaccine_id: dose.vaccineId,
    vaccination_frequency: dose.frequency,
    vaccination_date: dose.date,
    reservation_date: slot ? momentOf(slot) : null,
    vaccination_record_status: dose.status,
    manufacturer: maker ? asMaker(maker, say) : null,
    vaccination_evidence: dose.evidence,
    regular_check_status: dose.check?.isAnswered ?? false,
  };
}

/** The questions; those of a check come with what was answered. */
const asQuestions = (say: (text: Wording) => string, check?: Check) =>
  interview.map(({ id, text, answers }, index) => {
    const rows = check?.rows.filter(({ questionId }) => questionId === id);
    return {
      question_id: id,
      question_text: say(text),
      question_number: index + 1,
      ...(rows && { additional_comment: rows[0]?.comment || null }),
      answers: answers.map((answer, place) => {
        const row = rows?.find(({ answerId }) => answerId === answer.id);
        return {
          answer_id: answer.id,
          answer_text: say(answer.text),
          position: place + 1,
          ...(rows && {
            is_answered_flg: row !== undefined,
            vaccinated_medical_interview_id: row?.id ?? null,
          }),
        };
      }),
    };
  });

/** A new record is posted, a dose that has one is put. */
async function saveDose(c: Context<SignedIn>) {
  const { state } = c.var;
  const form = await c.req.formData().catch(() => new FormData());
  const text = (name: string) => String(form.get(name) ?? '');
  const patient = patientOf(c, text('patient_id'));
  const vaccine = vaccines.find(({ id }) => id === Number(text('vaccine_id')));
  const date = new Date(text('vaccination_date'));
  const makerId = text('manufacturer_id');
  if (!patient || !vaccine) return refuse(c, noDose);
  if (!(date.getTime() <= Date.now())) return refuse(c, '接種日時が正しくありません。');
  if (makerId && !manufacturers.some(({ id }) => String(id) === makerId)) {
    return refuse(c, 'メーカーが見つかりません。');
  }
  const frequency = Number(text('vaccination_frequency'));
  const held = ownDose(c, (dose) =>
    c.req.method === 'PUT'
      ? dose.id === Number(text('vaccination_record_id'))
      : dose.patientId === patient.id && dose.vaccineId === vaccine.id && dose.frequency === frequency,
  );
  if (c.req.method === 'PUT' ? !held : held) {
    return refuse(c, held ? 'この回の接種はすでに記録されています。' : noDose);
  }
  const dose = held ?? newDose(state, patient.id, vaccine.id, frequency);
  const photo = form.get('vaccination_evidence');
  if (photo !== null) dose.evidence = photo instanceof File ? keepPicture(state, photo) : '';
  dose.status = Number(text('vaccination_record_status'));
  dose.date = date.toISOString();
  dose.manufacturerId = Number(makerId) || undefined;
  dose.check ??= { id: nextId(state), date: new Date().toISOString(), isAnswered: false, rows: [] };
  if (text('cancel_vaccination_reservation') === 'true') freePlace(state, dose);
  return ok(c, {}, { message: '保存しました。' });
}

/** A new booking is posted, the change of one is put. */
async function book(c: Context<SignedIn>) {
  const { state } = c.var;
  const { vaccination_reservation: sent } = await bodyOf<{
    vaccination_reservation: VaccinationReservation;
  }>(c);
  const patient = patientOf(c, String(sent?.patient_id));
  const slot = slotWith(state, sent?.schedule_section_id);
  if (!sent || !patient || !slot) return refuse(c, '予約できませんでした。');
  const held = ownDose(
    c,
    (dose) =>
      dose.patientId === patient.id &&
      dose.vaccineId === sent.vaccine_id &&
      dose.frequency === sent.vaccination_frequency,
  );
  if (c.req.method === 'PUT' && held?.reservation?.id !== sent.vaccination_reservation_id) {
    return refuse(c, '予約が見つかりません。');
  }
  if (c.req.method === 'POST' && (held?.reservation || (held && isGiven(held)))) {
    return refuse(c, 'この回の接種はすでに予約されています。');
  }
  if (hasBegun(state, momentOf(slot))) return refuse(c, begunSlot);
  const isSame = held?.reservation?.slotId === slot.id;
  if (!isSame && slot.reserved_slot >= slot.max_slot_size) return refuse(c, noSlot);
  const dose = held ?? newDose(state, patient.id, sent.vaccine_id, sent.vaccination_frequency);
  const id = dose.reservation?.id ?? nextId(state);
  freePlace(state, dose);
  slot.reserved_slot += 1;
  dose.status = doseStatus.reserved;
  const inputs = sent.input_areas.map(({ input_setting_id, input_text }) => [input_setting_id, input_text]);
  dose.reservation = { id, slotId: slot.id, inputs: Object.fromEntries(inputs) };
  return ok(c);
}

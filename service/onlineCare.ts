import { Hono, type Context } from 'hono';
import type { AppointmentBody, AppointmentRecord, PreInterviewAnswerBody } from '@/api/rails/onlineMedical';
import type { Env } from './env';
import { bodyOf, plain, reply, unlessEmpty } from './envelope';
import { begunSlot, hasBegun } from './japanTime';
import { clinics, finishedAppointments, preInterviewQuestions, times, type Clinic } from './seeds/onlineCare';
import { patientOf, signedIn, unknownPatient, type SignedIn } from './session';
import { nextId, remember, type State } from './state';

type Booking = AppointmentRecord & {
  patientId: number;
  hospital_id: number;
  date_id: number;
  time_id: number;
};
type Answers = PreInterviewAnswerBody['pre_interview'];

const bookingsIn = remember((): Booking[] => []);
const interviewsIn = remember((): { id: number; patientId: number; answers: Answers }[] => []);
/** What the payment service knows: the account of each set-up, and how many cards each account has saved. */
const cardsIn = remember(() => ({ setUps: new Map<string, number>(), saved: new Map<number, number>() }));

/** The user has filled in the payment service's form. */
export function saveCard(state: State, setupIntent = '') {
  const { setUps, saved } = cardsIn(state);
  const accountId = setUps.get(setupIntent);
  if (accountId === undefined) return false;
  saved.set(accountId, (saved.get(accountId) ?? 0) + 1);
  return true;
}

const read = (c: Context, result?: object) =>
  reply(c, { status: 200, result: result && unlessEmpty(result) });
const saved = (c: Context, result?: object) => reply(c, { status: 204, result });
const refuse = (c: Context, message: string) => reply(c, { status: 422, message });

const customerOf = (accountId: number) => `cus_${accountId}`;
const dateIdOf = (date: string) => Number(date.replaceAll('-', ''));

/** The day's times of a clinic, with the places that are left. */
function schedulesOf(state: State, { hospital_id, places }: Clinic, dateId: number) {
  const booked = bookingsIn(state).filter((one) => one.hospital_id === hospital_id && one.date_id === dateId);
  return times.map((time, place) => ({
    ...time,
    slot: places[place]! - booked.filter(({ time_id }) => time_id === time.time_id).length,
  }));
}

const japaneseDay = new Intl.DateTimeFormat('sv-SE', { timeZone: 'Asia/Tokyo' });

const appointmentOf = (c: Context<SignedIn>) =>
  bookingsIn(c.var.state).find(
    ({ id, patientId }) => id === Number(c.req.param('id')) && patientOf(c, String(patientId)),
  );
const unknownAppointment = '予約が見つかりません。';

const shown = ({ patientId, hospital_id, date_id, time_id, ...appointment }: Booking) => appointment;

/** One row a chosen option, as the real server keeps them. */
const rowsOf = (answer?: Answers[number]) =>
  answer
    ? (answer.option_ids ?? [answer.option_id ?? null]).map((selected_option_id) => ({
        selected_option_id,
        free_text: answer.free_text || null,
        numeric_value: answer.numeric_value ?? null,
        date_value: answer.date_value ?? null,
      }))
    : undefined;

/** The server of online care. Its envelope says 200 for what was read and 204 for what was saved. */
export const onlineCare = new Hono<Env>()
  .get('/appointments', signedIn, (c) =>
    read(
      c,
      c.var.account.patients.flatMap(({ id, hicr_pic, super_city_id }) => {
        if (!super_city_id) return [];
        const booking = bookingsIn(c.var.state).find(({ patientId }) => patientId === id);
        return {
          patient_id: id,
          can_online_medical: Boolean(hicr_pic),
          appointment: booking ? { id: booking.id, date: `${booking.date} ${booking.start_time}` } : null,
        };
      }),
    ),
  )
  .get('/appointments/finished', signedIn, (c) =>
    plain(
      c,
      finishedAppointments.filter(({ patient_id }) => patientOf(c, String(patient_id))),
    ),
  )
  .get('/appointments/:id', signedIn, (c) => {
    const booking = appointmentOf(c);
    return booking ? plain(c, shown(booking)) : refuse(c, unknownAppointment);
  })
  .delete('/appointments/:id', signedIn, (c) => {
    const booking = appointmentOf(c);
    if (!booking) return refuse(c, unknownAppointment);
    const all = bookingsIn(c.var.state);
    all.splice(all.indexOf(booking), 1);
    return saved(c);
  })
  .patch('/appointments/:id/register_mynumber', signedIn, (c) => {
    const booking = appointmentOf(c);
    if (!booking) return refuse(c, unknownAppointment);
    booking.is_mynumber = true;
    return read(c);
  })
  .post('/appointments', signedIn, async (c) => {
    const { state } = c.var;
    const { appointment } = await bodyOf<AppointmentBody>(c);
    const patient = patientOf(c, String(appointment?.agree_repo_patient_id));
    if (!appointment || !patient) return refuse(c, unknownPatient);
    const { date_id, time_id } = appointment;
    const clinic = clinics.find(
      ({ agree_repo_hospital_id }) => agree_repo_hospital_id === appointment.agree_repo_hospital_id,
    );
    const time = clinic && schedulesOf(state, clinic, date_id).find((one) => one.time_id === time_id);
    if (!clinic?.can_appoint || !time) return refuse(c, 'この時間は予約できません。');
    const date = String(date_id).replace(/(....)(..)(..)/, '$1-$2-$3');
    if (hasBegun(state, `${date}T${time.start_time}:00+09:00`)) return refuse(c, begunSlot);
    if (time.slot < 1) return refuse(c, '満員です。');
    const bookings = bookingsIn(state);
    if (bookings.some(({ patientId }) => patientId === patient.id))
      return refuse(c, 'すでに予約があります。');
    const booking: Booking = {
      id: nextId(state),
      patientId: patient.id,
      hospital_id: clinic.hospital_id,
      date_id,
      time_id,
      date,
      start_time: time.start_time,
      end_time: time.end_time,
      meeting_url: 'https://meet.example/wox-pelm-brq',
      is_mynumber: appointment.is_mynumber,
      mynumber_url: clinic.mynumber_url ?? null,
    };
    bookings.push(booking);
    return saved(c, shown(booking));
  })

  .get('/online_hospitals', signedIn, (c) => {
    const today = dateIdOf(japaneseDay.format(new Date()));
    return read(
      c,
      clinics.map((clinic) => {
        const { places, ...known } = clinic;
        const left = schedulesOf(c.var.state, clinic, today).map(({ slot }) => slot);
        return { ...known, appointment_slot: left.reduce((sum, slot) => sum + slot, 0) };
      }),
    );
  })
  .get('/schedules', signedIn, (c) => {
    const { hospital_id, start_date = '' } = c.req.query();
    const clinic = clinics.find((one) => one.hospital_id === Number(hospital_id));
    if (!clinic) return refuse(c, '医療機関が見つかりません。');
    const date_id = dateIdOf(start_date);
    return read(c, [{ date: start_date, date_id, schedules: schedulesOf(c.var.state, clinic, date_id) }]);
  })

  .get('/patients/:id/pre_interviews', signedIn, (c) => {
    const patient = patientOf(c);
    if (!patient) return refuse(c, unknownPatient);
    const latest = interviewsIn(c.var.state).findLast(({ patientId }) => patientId === patient.id);
    return read(c, { id: latest?.id });
  })
  .post('/patients/:id/pre_interviews', signedIn, async (c) => {
    const { state } = c.var;
    const patient = patientOf(c);
    if (!patient) return refuse(c, unknownPatient);
    const { pre_interview: answers = [] } = await bodyOf<PreInterviewAnswerBody>(c);
    const id = nextId(state);
    interviewsIn(state).push({ id, patientId: patient.id, answers });
    return saved(c, { pre_interview_id: id });
  })
  .get('/pre_interviews/new', signedIn, (c) => read(c, preInterviewQuestions))
  .get('/pre_interviews/:id', signedIn, (c) => {
    const interview = interviewOf(c);
    if (!interview) return refuse(c, unknownInterview);
    return read(c, {
      questions_answers: preInterviewQuestions.map((question) => ({
        ...question,
        current_answers: rowsOf(interview.answers.find(({ question_id }) => question_id === question.id)),
      })),
    });
  })
  .put('/pre_interviews/:id', signedIn, async (c) => {
    const interview = interviewOf(c);
    if (!interview) return refuse(c, unknownInterview);
    interview.answers = (await bodyOf<PreInterviewAnswerBody>(c)).pre_interview ?? [];
    return saved(c, { pre_interview_id: interview.id });
  })

  .get('/users/credit_card', signedIn, (c) => {
    const { account, state } = c.var;
    const isKnown = [...cardsIn(state).setUps.values()].includes(account.id);
    return plain(c, isKnown ? { customer: customerOf(account.id) } : null);
  })
  .post('/users/credit_card', signedIn, (c) => {
    const { account, state } = c.var;
    const setupIntent = `seti_${nextId(state)}`;
    cardsIn(state).setUps.set(setupIntent, account.id);
    return plain(c, { setupIntent, ephemeralKey: `ek_${account.id}`, customer: customerOf(account.id) });
  })
  .get('/payment_methods', signedIn, (c) => {
    const { account, state } = c.var;
    const isOwn = c.req.query('customer') === customerOf(account.id);
    const count = isOwn ? (cardsIn(state).saved.get(account.id) ?? 0) : 0;
    return c.json({ data: Array.from({ length: count }, (_, place) => ({ id: `pm_${place + 1}` })) });
  });

const interviewOf = (c: Context<SignedIn>) =>
  interviewsIn(c.var.state).find(
    ({ id, patientId }) => id === Number(c.req.param('id')) && patientOf(c, String(patientId)),
  );
const unknownInterview = '事前問診が見つかりません。';

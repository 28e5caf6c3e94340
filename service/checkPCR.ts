import { Hono } from 'hono';
import type { PCRPatientInfo, TestCertification, TestRecord, TestReservation } from '@/api/rails/checkPCR';
import type { Env } from './env';
import { bodyOf, ok, plain, refuse, unlessEmpty } from './envelope';
import { begunSlot, hasBegun, nowIn } from './japanTime';
import { nest } from './nestedForm';
import { keepPicture } from './pictures';
import type { Patient } from './seeds/accounts';
import {
  seedPCRDetails,
  seedPCRTests,
  statusNames,
  testConsents,
  testType,
  venues,
  type PCRTest,
} from './seeds/pcrTests';
import { testQuestions } from './seeds/testQuestions';
import { patientOf, signedIn, unknownPatient, type SignedIn } from './session';
import { nextId, remember, type State } from './state';

const detailsIn = remember(seedPCRDetails);
/** The newest first. */
const testsIn = remember(seedPCRTests);

const unknownTest = '検査が見つかりません。';
const nextStep: Record<number, number> = { 4: 6, 6: 5, 5: 3 };
const isOpen = ({ test_result_type_id }: PCRTest) => test_result_type_id in nextStep;

/** What the laboratory does. */
export function enterTestResults(state: State, result: number) {
  for (const test of testsIn(state)) {
    if (test.test_result_type_id !== 3) continue;
    test.test_result_type_id = result;
    test.resultAt = nowIn(state).toISOString();
  }
}

export const checkPCR = new Hono<Env>()
  .get('/patients/get_patient_information', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('id'));
    return patient ? ok(c, providerRecord(c.var.state, patient)) : refuse(c, unknownPatient);
  })
  .post('/patients/update_patient_information', signedIn, async (c) => {
    const form = nest(await c.req.formData().catch(() => new FormData()));
    const patient = patientOf(c, String(form.id));
    if (!patient) return refuse(c, unknownPatient);
    const { first_name, last_name, gender, date_of_birth, postal_code } = form;
    if (![first_name, last_name, gender, date_of_birth, postal_code].every(Boolean)) {
      return refuse(c, '入力内容をご確認ください。');
    }
    for (const name of ['first_name', 'furi_first_name', 'last_name', 'furi_last_name'] as const) {
      patient[name] = String(form[name]);
    }
    patient.gender = Number(gender);
    patient.date_of_birth = String(date_of_birth);

    const details = { ...detailsIn(c.var.state).get(patient.id) };
    for (const name of detailNames) {
      const sent = form[name];
      if (sent instanceof File) details[name] = keepPicture(c.var.state, sent);
      else if (typeof sent === 'string') details[name] = sent;
    }
    detailsIn(c.var.state).set(patient.id, details);
    return ok(c, {}, { message: '保存しました。' });
  })
  .get('/test_records', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    const own = testsIn(c.var.state).filter(({ patientId }) => patientId === patient.id);
    return ok(c, { test_records: unlessEmpty(own.map(asRecord)) });
  })
  .get('/test_records/:test', signedIn, (c) => {
    const test = ownTest(c.var, c.req.param('test'));
    return test ? ok(c, asRecord(test)) : refuse(c, unknownTest);
  })
  .post('/test_records/:test/update_test_result_type', signedIn, async (c) => {
    const test = ownTest(c.var, c.req.param('test'));
    const { test_result_type_id: wanted } = await bodyOf<{ test_result_type_id: number }>(c);
    if (!test || !wanted || nextStep[test.test_result_type_id] !== wanted) {
      return refuse(c, 'ステータスを変更できませんでした。');
    }
    test.test_result_type_id = wanted;
    return ok(c);
  })
  .get('/test_pcrs/connect_to_venue', signedIn, (c) => {
    const venue = venues.find(({ code }) => code === c.req.query('venue_code'));
    return venue ? plain(c, venue) : refuse(c, '検査会場が見つかりません。会場コードをご確認ください。');
  })
  .get('/test_pcrs/slot_detail', signedIn, (c) => {
    const { test_venue_id, date = '' } = c.req.query();
    const venue = venueWith(test_venue_id);
    if (!venue) return refuse(c, '検査会場が見つかりません。');
    const slots = daysOfMonth(date).flatMap((day) => slotsOf(c.var.state, venue.id, day));
    // The day stands in `date`, and a time column has one of its own.
    const slot_detail = slots.map((slot) => ({
      ...slot,
      start_time: slot.start_time.replace(slot.date, '2000-01-01'),
    }));
    return ok(c, { slot_detail });
  })
  .get('/test_consents', signedIn, (c) => ok(c, testConsents))
  .post('/test_reservations', signedIn, async (c) => {
    const { test_reservation: sent } = await bodyOf<TestReservation>(c);
    const patient = patientOf(c, String(sent?.patient_id));
    if (!sent || !patient) return refuse(c, unknownPatient);
    const tests = testsIn(c.var.state);
    if (tests.some((test) => test.patientId === patient.id && isOpen(test))) {
      return refuse(c, 'すでに予約されています。');
    }
    const slot = freeSlot(c.var.state, sent.test_schedule_section_id);
    if (!slot) return refuse(c, fullSlot);
    if (hasBegun(c.var.state, slot.start_time)) return refuse(c, begunSlot);
    const id = nextId(c.var.state);
    tests.unshift({
      test_record_id: id,
      patientId: patient.id,
      venueId: slot.venueId,
      slotId: slot.id,
      test_result_type_id: 4,
      test_type: testType,
      reservation_date: slot.start_time,
      reservation_code: `EK${id}`,
      is_physical_condition_checked: false,
      free_input_text: sent.free_input_text,
      patient_name: sent.patient_name,
      parent_name: sent.parent_name,
    });
    return ok(c, {}, { message: '検査当日は、予約コードの画面をご提示ください。' });
  })
  .put('/test_reservations', signedIn, async (c) => {
    const { test_reservation: sent } = await bodyOf<TestReservation>(c);
    const test = ownTest(c.var, sent?.test_reservation_id);
    if (!sent || !test || !isOpen(test)) return refuse(c, unknownTest);
    const slot = freeSlot(c.var.state, sent.test_schedule_section_id);
    if (!slot) return refuse(c, fullSlot);
    if (hasBegun(c.var.state, slot.start_time)) return refuse(c, begunSlot);
    test.venueId = slot.venueId;
    test.slotId = slot.id;
    test.reservation_date = slot.start_time;
    test.free_input_text = sent.free_input_text;
    return ok(c, {}, { message: '予約の日時を変更しました。' });
  })
  .get('/test_pcrs/slot_show', signedIn, (c) => {
    const test = ownTest(c.var, c.req.query('test_record_id'));
    if (!test || !isOpen(test)) return refuse(c, unknownTest);
    const { name, free_input_area, free_input_area_title } = venueWith(test.venueId)!;
    return ok(c, {
      name,
      free_input_area,
      free_input_area_title,
      test_venue_id: test.venueId,
      start_time: test.reservation_date,
      free_input_text: test.free_input_text,
      test_reservation_id: test.test_record_id,
    });
  })
  .put('/test_pcrs/slot_register_cancel', signedIn, (c) => {
    const tests = testsIn(c.var.state);
    const test = ownTest(c.var, c.req.query('test_reservation_id'));
    if (test?.test_result_type_id !== 4) return refuse(c, '受付後の予約は取り消せません。');
    tests.splice(tests.indexOf(test), 1);
    return ok(c, {}, { message: '予約を取り消しました。' });
  })
  .get('/test_health_check_questions', signedIn, (c) => ok(c, testQuestions))
  .post('/patients/:id/submit_test_health_checks', signedIn, async (c) => {
    const sent = await bodyOf<{ test_record_id: number; test_health_check_answers_attributes: object[] }>(c);
    const test = ownTest(c.var, sent.test_record_id);
    if (!test || test.patientId !== patientOf(c)?.id) return refuse(c, unknownTest);
    if (!sent.test_health_check_answers_attributes?.length) return refuse(c, '回答を保存できませんでした。');
    test.is_physical_condition_checked = true;
    return ok(c, {}, { message: '回答を記録しました。' });
  })
  .get('/test_certifications', signedIn, (c) => {
    const test = ownTest(c.var, c.req.query('test_record_id'));
    const patient = patientOf(c, String(test?.patientId));
    if (test?.test_result_type_id !== 2 || !patient) return refuse(c, '証明書が見つかりません。');
    const { last_name, first_name, date_of_birth, passport_number } = providerRecord(c.var.state, patient);
    const test_certification: TestCertification = {
      cerf_pdf: '/pictures/negative-certificate.pdf',
      last_name,
      first_name,
      date_of_birth,
      passport_number: passport_number ?? '',
      created_at: test.resultAt ?? test.reservation_date,
      test_type_name: 'PCR検査',
      test_hospital_name: 'さくら総合クリニック',
      test_doctor_name: '中村 恵子',
      test_hospital_code: '1310999',
      test_hospital_address: '東京都世田谷区太子堂1丁目2番3号',
      test_hospital_phone_number: '03-0000-1234',
    };
    return ok(c, { test_certification });
  });

const detailNames = [
  'postal_code',
  'address_1',
  'address_2',
  'parent_name',
  'contact_no',
  'country_code',
  'passport_number',
  'hicr_pic',
  'renewal_certificate_pic',
] as const;

const fullSlot = 'この時間帯は満員です。別の時間帯をお選びください。';

const providerRecord = (state: State, patient: Patient): PCRPatientInfo => ({
  id: patient.id,
  first_name: patient.first_name,
  last_name: patient.last_name,
  gender: patient.gender,
  date_of_birth: patient.date_of_birth,
  ...detailsIn(state).get(patient.id),
});

const venueWith = (id: unknown) => venues.find((venue) => venue.id === Number(id));

const asRecord = ({
  patientId,
  venueId,
  slotId,
  free_input_text,
  resultAt,
  ...test
}: PCRTest): TestRecord => ({
  ...test,
  test_result_type: statusNames[test.test_result_type_id]!,
  test_venue_name: venueWith(venueId)!.name,
});

function ownTest({ account, state }: SignedIn['Variables'], id: unknown) {
  return testsIn(state).find(
    (test) => test.test_record_id === Number(id) && account.patients.some((one) => one.id === test.patientId),
  );
}

/** From a day to the end of its month */
function daysOfMonth(date: string): string[] {
  const first = new Date(`${date}T00:00:00Z`);
  if (Number.isNaN(first.getTime())) return [];
  const last = new Date(Date.UTC(first.getUTCFullYear(), first.getUTCMonth() + 1, 0)).getUTCDate();
  return Array.from(
    { length: last - first.getUTCDate() + 1 },
    (_, place) => date.slice(0, 8) + String(first.getUTCDate() + place).padStart(2, '0'),
  );
}

const sections = [
  { time: '09:30', title: '午前の部（唾液によるPCR検査。検査の30分前から飲食をお控えください）' },
  { time: '11:00', title: '午前の部' },
  { time: '14:00', title: '午後の部' },
  { time: '16:30', title: '午後の部' },
];

/** The id tells venue, day and place. */
function slotsOf(state: State, venueId: number, date: string) {
  const isQuiet = Number(date.slice(-2)) % 3 === 0;
  return sections.map(({ time, title }, place) => {
    const id = Number(`${venueId}${date.replace(/-/g, '').slice(2)}${place}`);
    const booked = testsIn(state).filter(({ slotId }) => slotId === id).length;
    return {
      id,
      venueId,
      title,
      date,
      start_time: `${date}T${time}:00+09:00`,
      reserved_slot: (isQuiet ? [3, 3, 6, 10] : [3, 6, 8, 10])[place]! + booked,
      max_slot_size: 10,
    };
  });
}

function freeSlot(state: State, id: number) {
  const [, venueId, year, month, day] = /^(\d+)(\d\d)(\d\d)(\d\d)\d$/.exec(String(id)) ?? [];
  const slot =
    venueWith(venueId) &&
    slotsOf(state, Number(venueId), `20${year}-${month}-${day}`).find((one) => one.id === id);
  return slot && slot.reserved_slot < slot.max_slot_size ? slot : undefined;
}

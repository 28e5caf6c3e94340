/** @jest-environment node */
import { get } from 'node:http';
import { startService, type RunningService } from './startService';

/**
 * Unset until `beforeAll` has run, so its url may be read inside tests and hooks but not while the
 * file loads.
 */
let service: RunningService;

beforeAll(async () => {
  service = await startService();
});
afterAll(() => service.stop());
// Tests count on what they find at the start, such as 500 points or two patients, and many of them
// change it. The reset keeps them independent of their order.
beforeEach(() => call('POST', '/dev/reset'));

async function call(method: string, path: string, body?: object, headers: Record<string, string> = {}) {
  // A form goes out without a Content-Type set here, because fetch has to add one that contains
  // the multipart boundary. Any other body is sent as JSON.
  const form = body instanceof FormData ? body : undefined;
  const reply = await fetch(service.url + path, {
    method,
    headers: form || !body ? headers : { 'Content-Type': 'application/json', ...headers },
    body: form ?? (body && JSON.stringify(body)),
  });
  // `http` is the status of the transport, while `status` comes from the body; a refused sign-in
  // has http 200 and status 0. A reply that is not a JSON object does not fit here, so pictures
  // and the list of recorded requests are read with fetch directly.
  return { http: reply.status, ...(await reply.json()) };
}

const taro = { login: '+819012345678', password: 'Tavro12345' };

/**
 * Returns the headers that make later calls run as this account. It reads the token without
 * looking at `status`, so the sign-in has to succeed.
 */
async function tokenOf(credentials: { login: string; password: string }) {
  const { result } = await call('POST', '/v9//users/sign_in', credentials);
  return { 'X-USER-TOKEN': result.user.authentication_token as string };
}

test('only a real session is let in, and it ends when the service says so', async () => {
  const wrong = await call('POST', '/v9//users/sign_in', { ...taro, password: 'Tavro54321' });
  expect(wrong).toMatchObject({ http: 200, status: 0 });
  // Accounts of identity providers have neither a number nor a password.
  expect(await call('POST', '/v9//users/password', { mobile_number: '' })).toMatchObject({ status: 0 });

  const session = await tokenOf(taro);
  expect(await call('GET', '/v9//patients', undefined, session)).toMatchObject({
    result: [{ first_name: '太郎' }, { first_name: '花子' }],
  });
  // The token stays the same and worked a moment ago, so the refusal below can only come from the
  // changed state.
  await call('POST', '/dev/state', { expired: true });
  expect(await call('GET', '/v9//patients', undefined, session)).toMatchObject({ http: 200, status: 0 });
});

test('no other site of the web may call it, under whatever name', async () => {
  const { port } = new URL(service.url);
  // `get` of node:http sends Origin and Host as given, and without a host option it connects to
  // localhost. Each request thus reaches this service, whatever name its headers claim.
  const status = (headers: Record<string, string>) =>
    new Promise((answer) =>
      get({ port, path: '/v9/specialities', headers }, ({ statusCode }) => answer(statusCode)),
    );
  expect(await status({ Origin: 'http://localhost:8081' })).toBe(200);
  expect(await status({ Origin: 'https://evil.example' })).toBe(403);
  // No Origin is sent here: a foreign name in Host is enough to be turned away, even with the
  // right port.
  expect(await status({ Host: `evil.example:${port}` })).toBe(403);
});

test('a new number signs up with its code and logs in afterwards', async () => {
  const mobile_number = '+818011112222';
  const form = new FormData();
  Object.entries({
    first_name: '美咲',
    last_name: '中村',
    gender: '1',
    date_of_birth: '1992-11-03',
    email: 'misaki@example.com',
    mobile_number,
    password: 'Misaki12345',
    password_confirmation: 'Misaki12345',
  }).forEach(([name, value]) => form.append(name, value));

  await call('POST', '/v9//temp_user_registrations', { mobile_number, login_user_type: 'new' });
  // The same form is sent twice. It is refused while the number is unverified and accepted once
  // the code has been confirmed, so the order of these calls is the point of the test.
  expect(await call('POST', '/v9//users', form)).toMatchObject({ status: 0 });
  const otp = '/v9//temp_user_registrations/verify_otp';
  // A wrong code must not spoil the request, as the right one is still accepted right after it.
  expect(await call('PUT', otp, { mobile_number, otp: '9999' })).toMatchObject({ status: 0 });
  expect(await call('PUT', otp, { mobile_number, otp: '1234' })).toMatchObject({ status: 1 });
  expect(await call('POST', '/v9//users', form)).toMatchObject({ status: 1 });

  expect(await tokenOf({ login: mobile_number, password: 'Misaki12345' })).toBeTruthy();
});

test('requests are recorded as sent, multipart parts in order', async () => {
  const form = new FormData();
  form.append('b', '2');
  form.append('a', new Blob(['abc'], { type: 'image/png' }), '写真.png');
  form.append('b', '1');
  // The double slash and the odd query have to show up unchanged in the record.
  await call('POST', '/v9//users?conten', form);
  const [recorded] = await (await fetch(`${service.url}/dev/requests`)).json();
  // Arrays have to match in length and order, so both parts named b must come back in their
  // places; a record keyed by name would lose one. The size 3 is the three bytes of "abc".
  expect(recorded).toMatchObject({
    method: 'POST',
    path: '/v9//users?conten',
    body: [
      { name: 'b', value: '2' },
      { name: 'a', filename: '写真.png', type: 'image/png', size: 3 },
      { name: 'b', value: '1' },
    ],
  });
});

test('a failure that was asked for ends after its times', async () => {
  // The path is given without its prefix, yet it has to match the request to `/v9//specialities`.
  await call('POST', '/dev/fail', { path: '/specialities', times: 1, status: 503, body: { message: 'x' } });
  // `toEqual` compares the whole reply, so nothing may be added to the body that was asked for.
  expect(await call('GET', '/v9//specialities')).toEqual({ http: 503, message: 'x' });
  expect(await call('GET', '/v9//specialities')).toMatchObject({ http: 200, status: 1 });
});

test('a consultation costs its price, keeps its answers in order and joins the list', async () => {
  const session = await tokenOf(taro);
  // Sends two kinds of answer: question 0 has a chosen option nested below it, question 1 has free
  // text and a picture. The indices in the field names tie the parts of a question together.
  const post = async (amount: string, ask_fav = '0') => {
    const form = new FormData();
    const answer = 'consultations_question_answers_attributes';
    Object.entries({
      charge_type: '1',
      consultation_point_id: '4',
      amount,
      ask_fav,
      disease_id: '224',
      [`${answer}[0][question_text]`]: '医師に何を相談したいですか？',
      [`${answer}[0]consultation_answers_attributes[0][answer_id]`]: '1',
      [`${answer}[0]consultation_answers_attributes[0][answer_text]`]: 'おすすめの市販薬',
      [`${answer}[1][question_text]`]: '今お困りの症状を記入してください。',
      [`${answer}[1][answer_text]`]: '夜になると熱が上がります。',
    }).forEach(([name, value]) => form.append(name, value));
    form.append(`${answer}[1]answer_images_attributes[0][a_image]`, new Blob(['abc']), 'a.png');
    return call('POST', '/v9//patients/101/consultations', form, session);
  };
  const balance = async () =>
    (await call('GET', '/v9//check_user_status', undefined, session)).result.available_referral_points_new;

  // A wrong amount is refused and costs nothing: the balance stays at 500. The right one takes 300
  // and leaves 200, which is too little for the third attempt.
  expect(await post('0')).toMatchObject({ http: 200, status: 0 });
  expect(await balance()).toBe(500);
  expect(await post('300')).toMatchObject({ status: 1 });
  expect(await balance()).toBe(200);
  expect(await post('300', '1')).toMatchObject({ status: 0, message: 'ポイントが不足しています。' });

  const { results } = await call('GET', '/v9//consultations?page=1&patient_id=101', undefined, session);
  // Of three attempts only the accepted one may appear in the list.
  expect(results).toHaveLength(1);
  // The question sent with index 1 is expected first and the one with index 0 second.
  const [first, second] = results[0].consultations_question_answers;
  expect(first).toMatchObject({ answer_text: '夜になると熱が上がります。' });
  // The id was sent as the text "1" and has to come back as a number.
  expect(second.consultation_answers).toMatchObject([{ answer_id: 1, answer_text: 'おすすめの市販薬' }]);
  // The reply holds an address for the picture, and fetching it must return the uploaded bytes.
  expect(await (await fetch(first.answer_images[0].a_image)).text()).toBe('abc');

  await call('POST', '/dev/state', { answer: true });
  const { result } = await call('GET', `/v9//consultations/${results[0].id}`, undefined, session);
  expect(result.doctor_response).toMatchObject({ doctor_id: 51, is_read: true });
});

/**
 * Puts `patient` before each name, so `[first_name]` is sent as `patient[first_name]`.
 */
const formOf = (fields: Record<string, string | Blob>) => {
  const form = new FormData();
  Object.entries(fields).forEach(([name, value]) => form.append(`patient${name}`, value));
  return form;
};

test('a member keeps what a form leaves out, and a list takes the place of the former one', async () => {
  const session = await tokenOf(taro);
  const person = { '[first_name]': '一郎', '[last_name]': '山田', '[date_of_birth]': '1955-02-03' };
  const added = await call('POST', '/v9//patients', formOf(person), session);
  expect(added).toMatchObject({ status: 1, result: { first_name: '一郎', super_city: null } });
  // `super_city` is null in the reply, but a relationship that was never given must not appear as
  // null: undefined is expected.
  expect(added.result.relation_ship_id).toBeUndefined();

  const path = `/v9//patients/${added.result.id}`;
  const illness = '[p_illnesses_attributes][0]';
  await call(
    'PUT',
    path,
    formOf({
      '[insurance_number]': '0123',
      '[hicr_pic]': new File(['abc'], 'a.png'),
      '[alergy_ids][0]': '3',
      [`${illness}[dis_name]`]: '気管支喘息',
      [`${illness}[year]`]: '2020',
      [`${illness}[month]`]: '0',
    }),
    session,
  );
  // This form leaves out the insurance number, the picture and the illness, which all have to
  // survive. `alergy_ids` is sent, so it replaces the former list, which ends up empty.
  const { result } = await call(
    'PUT',
    path,
    formOf({ '[alergy_ids]': '', '[is_intention]': 'true' }),
    session,
  );
  expect(result).toMatchObject({
    insurance_number: '0123',
    alergy: [],
    is_intention: true,
    p_illnesses: [{ dis_name: '気管支喘息', month: 0 }],
  });
  expect(await (await fetch(result.hicr_pic)).text()).toBe('abc');

  await call('DELETE', path, undefined, session);
  // Only the added member is gone; the two from the start remain.
  expect((await call('GET', '/v9//patients', undefined, session)).result).toHaveLength(2);
});

test('a new number signs in with the code that was sent for it, and a withdrawal ends it', async () => {
  const session = await tokenOf(taro);
  const change = { current_password: taro.password, new_mobile_number: '+819055556666' };
  const verification = { mobile_number: change.new_mobile_number, otp: '1234' };
  const verify = () => call('PUT', '/v9//verify_otp_change_mobile', verification, session);
  // The code is right, but no change has been requested yet, so it must not count.
  expect(await verify()).toMatchObject({ status: 0 });
  await call('POST', '/v9//change_mobile_requests', change, session);
  // The code of a change opens no sign-up.
  expect(await call('PUT', '/v9//temp_user_registrations/verify_otp', verification)).toMatchObject({
    status: 0,
  });
  // Still accepted after the failed attempt at the sign-up address, which must not use up the
  // code.
  expect(await verify()).toMatchObject({ status: 1 });

  // Only the number changes; the password stays valid for the new login.
  const moved = { ...taro, login: change.new_mobile_number };
  const again = await tokenOf(moved);
  const leave = (current_password: string) =>
    call('DELETE', '/v9//users/101', { current_password, reason_commnet: null }, again);
  // The wrong password has to leave the account in place, or the next call could not succeed.
  expect(await leave('Tavro54321')).toMatchObject({ status: 0 });
  expect(await leave(taro.password)).toMatchObject({ status: 1 });
  expect(await call('POST', '/v9//users/sign_in', moved)).toMatchObject({ status: 0 });
});

test('the nearest clinics come first, and only those that are open then', async () => {
  const home = '/v9//hospital_list?latitude=35.6437&longitude=139.6699';
  // Returns the ids of the clinics in the order of the reply, despite its name.
  const names = async (more = '') =>
    (await call('GET', home + more)).result.map(({ id }: { id: number }) => id);
  expect((await names()).slice(0, 2)).toEqual([701, 703]);
  expect(await names('&time=23:00')).toEqual([707]);
  // The specialities travel as one value with a comma and a space in it, combined with the type
  // and the time.
  expect(await names('&hospital_speciality=5, 2&hospital_type=2&time=10:00')).toEqual([701, 703]);
});

test('online care: places fall with each booking, nobody books twice, and each account sees its own', async () => {
  const care = '/v1/tavro_patient';
  const shoichi = await tokenOf({ login: '+819077778888', password: 'Asahi12345' });
  // Hides the `get` imported from node:http within this test. The session defaults to Shoichi's,
  // so another account has to be passed explicitly.
  const get = async (path: string, session = shoichi) => call('GET', care + path, undefined, session);
  const slots = async () => (await get('/schedules?start_date=2030-01-07&hospital_id=71')).result[0];

  const { date_id, schedules } = await slots();
  // Free places per time: the first is full and the second has one left. Booking time 1 therefore
  // fails, and booking time 2 brings its count from 1 to 0.
  expect(schedules.map(({ slot }: { slot: number }) => slot)).toEqual([0, 1, 3, 3]);
  const book = (agree_repo_patient_id: number, time_id: number) =>
    call(
      'POST',
      `${care}/appointments`,
      { appointment: { date_id, time_id, agree_repo_patient_id, agree_repo_hospital_id: 9071 } },
      shoichi,
    );
  // In these calls the body says 422 for a refusal and 204 for a success, while the transport
  // still answers 200.
  expect(await book(701, 1)).toMatchObject({ http: 200, status: 422, message: '満員です。' });
  const { status, result } = await book(701, 2);
  expect({ status, ...result }).toMatchObject({ status: 204, date: '2030-01-07', start_time: '10:30' });
  expect((await slots()).schedules[1].slot).toBe(0);
  // Time 3 has three free places, so this refusal is due to the booking the patient already has.
  expect(await book(701, 3)).toMatchObject({ status: 422 });

  // The appointment exists but belongs to another account, so Taro is refused.
  expect(await get(`/appointments/${result.id}`, await tokenOf(taro))).toMatchObject({ status: 422 });
  expect((await get('/appointments')).result[0].appointment.id).toBe(result.id);
});

test.each([
  [
    '/v1/tavro_patient/appointments',
    {
      appointment: {
        date_id: 20300107,
        time_id: 2,
        agree_repo_patient_id: 701,
        agree_repo_hospital_id: 9071,
      },
    },
  ],
  ['/v9/test_reservations', { test_reservation: { patient_id: 701, test_schedule_section_id: 73001070 } }],
  [
    '/v9/vaccination_reservations',
    {
      vaccination_reservation: {
        patient_id: 701,
        vaccine_id: 1,
        vaccination_frequency: 1,
        schedule_section_id: 601,
        input_areas: [],
      },
    },
  ],
])('%s takes no time that is over', async (path, body) => {
  // Signs in before the clock is moved, so the session starts at the service's ordinary time.
  const shoichi = await tokenOf({ login: '+819077778888', password: 'Asahi12345' });
  // Time 2 of that day starts at 10:30, as the booking test shows, six hours before this moment.
  await call('POST', '/dev/state', { now: '2030-01-07T16:30:00+09:00' });
  // Only the beginning of the message is compared, so the three kinds of booking may end it
  // differently.
  expect(await call('POST', path, body, shoichi)).toMatchObject({
    message: expect.stringMatching(/^この時間はすでに/),
  });
});

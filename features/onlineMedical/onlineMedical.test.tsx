import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { changed } from '@/api/client/changes';
import { goBack, openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
// The app loads them when they are first opened, which here may take longer than a test waits.
import '@/features/members';
import '@/features/onlineMedical';
import { localService } from '@/service/localService';

const service = localService();
const next = /^次\s+へ$/;

/** Opens what the first member's state leads to, after what is posted to the server of online care. */
async function openMember(path?: string, body?: object) {
  const auth = await service.signIn({ login: '+819077778888', password: 'Asahi12345' });
  if (path) {
    await fetch(`${process.env.EXPO_PUBLIC_SERVICE_URL}/v1/tavro_patient${path}`, {
      method: 'POST',
      headers: { 'X-USER-TOKEN': auth.token, 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
  }
  await openApp({ auth, defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('OnlineMedical/OnlineMedicalPatientList');
  await press(/^小林 正一/);
}
const saves = async () => (await service.requests()).filter(({ method }) => method === 'PUT');

test('clinics that did not load are asked for again, not told to be none', async () => {
  await service.fail({ path: '/online_hospitals', times: 3 });
  await openMember();
  await press('Reload');
  await screen.findByText('みどりクリニック');
  expect(screen.queryByText(/クリニックがありません/)).toBeNull();
});

test.each([
  ['fails', {}],
  ['is refused', { status: 200, body: { status: 0, message: '混雑中' } }],
])('visits of earlier stay in sight where pulling them anew %s', async (_, answer) => {
  await openApp({
    auth: await service.signIn({ login: '+819077778888', password: 'Asahi12345' }),
    defaultLanguage: 'ja',
  });
  await shows('HomeTab');
  openRoute('MedicalRecord/OnlineMedicalConsultationHistory');
  const visit = await screen.findByText(/大野 恵子/);
  await service.fail({ path: '/appointments/finished', ...answer });
  fireEvent.touchStart(visit, { changedTouches: [{ identifier: 0, pageY: 200 }] });
  fireEvent.touchEnd(visit, { changedTouches: [{ identifier: 0, pageY: 400 }] });
  await screen.findByRole('progressbar');
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  screen.getByText(/大野 恵子/);
});

test('nobody goes on to a chosen clinic that is full by now', async () => {
  await openMember();
  const clinic = await screen.findByRole('radio', { name: /みどりクリニック/ });
  fireEvent.click(clinic);
  await screen.findByRole('button', { name: next });
  const result = [{ hospital_id: 71, name: 'みどりクリニック', can_appoint: true, appointment_slot: 0 }];
  await service.fail({ path: '/online_hospitals', status: 200, body: { status: 200, result } });
  await act(async () => changed('booking'));
  await waitFor(() => expect(screen.queryByRole('button', { name: next })).toBeNull());
  expect(clinic.getAttribute('aria-checked')).toBe('true');
});

test('an earlier interview is saved again only when an answer has changed', async () => {
  const answer = { question_id: 503, question_number: 503, option_id: 185, free_text: '' };
  await openMember('/patients/701/pre_interviews', { pre_interview: [answer] });
  fireEvent.click(await screen.findByRole('radio', { name: /みどりクリニック/ }));
  await press(next);
  const edit = await screen.findByRole('button', { name: '既存の事前問診を編集する' });
  await waitFor(() => expect(edit.hasAttribute('disabled')).toBe(false));
  fireEvent.click(edit);
  await press(next);
  await shows('OnlineMedicalConsultationHistory');
  expect(await saves()).toHaveLength(0);

  goBack();
  await press('編集');
  fireEvent.click(await screen.findByRole('radio', { name: '悪い' }));
  const face = screen.getByRole('radio', { name: '悪い' });
  fireEvent.click(
    screen.getAllByRole('button', { name: 'OK' }).find((ok) => face.compareDocumentPosition(ok) & 4)!,
  );
  await press(next);
  await shows('OnlineMedicalConsultationHistory');
  expect((await saves()).map(({ body }) => body)).toEqual([
    { pre_interview: [{ ...answer, option_id: 186 }] },
  ]);
});

test('from an appointment the guide leads back, and no insurance is saved without its card', async () => {
  await openMember('/appointments', {
    appointment: {
      date_id: 20300107,
      time_id: 3,
      agree_repo_patient_id: 701,
      agree_repo_hospital_id: 9072,
      is_mynumber: false,
    },
  });
  await screen.findByText('10:50には、入室してください。');
  // The wishes for old age, which the first opening asks for: one that is taken back is none.
  const wish = await screen.findByRole('checkbox', { name: '人工呼吸器の使用' });
  for (const isChecked of [true, false]) {
    fireEvent.click(wish);
    await waitFor(() => expect(wish.getAttribute('aria-checked')).toBe(String(isChecked)));
  }
  await press('Close');
  await waitFor(() => expect(wish.isConnected).toBe(false));
  await press('オンライン診療についての説明を見る');
  await shows('OnlineMedicalConsultationGuideline');
  await press('back');
  await shows('OnlineMedicalAppointmentsDetail');

  await press('保険証の更新・削除');
  await press('Insurance card registration Delete');
  await press('登録');
  await screen.findByText('・Please register the image of your insurance card.');
  expect(await saves()).toHaveLength(0);

  // Only what differs from the member's record is asked about.
  await press('Close');
  const leave = () => {
    fireEvent.keyUp(document, { key: 'Escape' });
    goBack();
  };
  leave();
  await press('入力を続ける');
  await press('保険証の更新・削除');
  await press('キャンセル');
  await press('保険証の更新・削除');
  const number = await screen.findByDisplayValue('01234567');
  fireEvent.change(number, { target: { value: '０１２' } });
  // What an input method still composes would be doubled if it were rewritten.
  expect(number).toHaveProperty('value', '０１２');
  fireEvent.change(number, { target: { value: '01234567' } });
  leave();
  await shows('OnlineMedicalPatientList');
});

/** Opens online care on a tablet that a company shares, where one of the colleagues may use it already. */
async function openSharedTablet(patientId?: number) {
  const auth = await service.signIn({ login: '+819033334444', password: 'Hikari12345' });
  await service.joinCity(auth.token);
  if (patientId) await service.joinCity(auth.token, patientId);
  await openApp({ auth, defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('OnlineMedical/OnlineMedicalPatientList');
}

const agree = async () => {
  for (const box of await screen.findAllByRole('checkbox')) fireEvent.click(box);
  await press('同意して進む');
};

test.each([
  ['is opened', 502],
  ['joins', undefined],
])('on a tablet that a company shares a colleague %s by the password alone', async (_, joined) => {
  await openSharedTablet(joined);
  await press(/^渡辺 誠/);
  const password = await screen.findByPlaceholderText('パスワードを入力してください。');
  expect(screen.queryByRole('checkbox')).toBeNull();
  fireEvent.change(password, { target: { value: 'Makoto12345' } });
  await press('次へ');
  if (!joined) await agree();
  await shows('OnlineMedicalAddUser');
});

test('who is added to a shared tablet in online care chooses the password that opens them there', async () => {
  await openSharedTablet();
  // Without the state of his care, which is nobody else's business
  await screen.findByRole('button', { name: '渡辺 誠' });
  await press('Add user');
  await agree();
  await screen.findByLabelText('password*');
});

import { fireEvent, screen, waitFor } from '@testing-library/react';
import { tavroRailsApi } from '@/api/rails';
import { toFormData } from '@/app/formParts';
import { openApp, press, shows } from '@/app/shell/testApp';
import { localService } from '@/service/localService';
import './ConsultationRequests';

const service = localService();

/** 花子, or who else is named, goes to a school that takes requests. */
async function openHome(member = 102, credentials?: Parameters<typeof service.signIn>[0]) {
  const auth = await service.signIn(credentials);
  await tavroRailsApi.patient.putPatient(auth.token, member, await toFormData([['patient[company_id]', 21]]));
  await openApp({ auth, defaultLanguage: 'ja' });
  await shows('HomeTab');
}
const choose = async (role: string, name: string) => {
  const row = await screen.findByRole(role, { name });
  fireEvent.click(row);
  // The server is asked first whether the member may ask.
  await waitFor(() => expect(row.getAttribute('aria-checked')).toBe('true'));
  await press('選択する');
};

test('what was written to the teachers is dropped only by who says so; the next request begins empty', async () => {
  await service.fail({
    path: '/consultation_requests',
    status: 200,
    times: 1,
    body: { status: 0, message: 'Time is not valid' },
  });
  await openHome();
  await press('学校の先生に相談したい');
  await choose('radio', '山田 花子');
  await choose('checkbox', '青木 直樹');
  const text = await screen.findByRole('textbox');
  fireEvent.change(text, { target: { value: '席について' } });
  await press('キャンセル');
  await press('やめる');
  expect(text).toHaveProperty('value', '席について');
  for (const name of ['OK', '次へ', 'はい']) await press(name);
  await screen.findByText('入力時間外です');
  await press('OK');
  await screen.findByText('席について');
  await press('キャンセル');
  await press('はい');

  await press('学校の先生に相談したい');
  expect((await screen.findByRole('radio')).getAttribute('aria-checked')).toBe('false');
});

test('the counsellor learns who wants to talk, unless the hours are over', async () => {
  const refusal = { status: 0, message: 'ログインの有効期限が切れました。' };
  await openHome();
  await press('スクールカウンセラーに相談したい');
  for (const [body, told] of [
    [refusal, refusal.message],
    // Says nothing of an earlier request.
    ['busy', /difficult to connect/],
  ] as const) {
    await service.fail({ path: '/validate_patient_request', status: 200, times: 1, body });
    fireEvent.click(await screen.findByRole('radio', { name: '山田 花子' }));
    await screen.findByText(told);
    await press('OK');
  }
  await press('キャンセル');

  const request = async () => {
    await press('スクールカウンセラーに相談したい');
    await choose('radio', '山田 花子');
    await press('はい');
  };
  await service.fail({
    path: '/consultation_requests',
    status: 200,
    times: 1,
    body: { status: 0, message: 'Time is not valid' },
  });
  await request();
  await screen.findByText('入力時間外です');
  await press('OK');
  await request();
  await screen.findByText('送信しました');
  const [, second] = await service.requests('/consultation_requests');
  expect(second?.body).toEqual({ patient_id: 102, teacher_ids: [], content: '', type: 1 });
});

test('on a shared tablet nobody asks in the name of another one, whose password they lack', async () => {
  await openHome(502, { login: '+819033334444', password: 'Hikari12345' });
  await press('スクールカウンセラーに相談したい');
  await choose('radio', '渡辺 誠');
  const password = await screen.findByPlaceholderText('パスワードを入力してください。');
  expect(screen.queryByText('はい')).toBeNull();
  // Its answer tells who has asked before.
  expect(await service.requests('/validate_patient_request')).toEqual([]);
  fireEvent.change(password, { target: { value: 'Makoto12345' } });
  // Whoever gets no answer tries again, with the same password.
  await service.fail({ path: '/validate_patient_request', status: 500, times: 3 });
  await press('次へ');
  await press('OK');
  await press('次へ');
  await press('はい');
  await screen.findByText('送信しました');
});

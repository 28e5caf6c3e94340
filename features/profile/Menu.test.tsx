import { fireEvent, screen } from '@testing-library/react';
import { tavroRailsApi } from '@/api/rails';
import { goBack, openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
// The app loads it when it is first opened, which here may take longer than a test waits.
import '@/features/profile';
import { localService } from '@/service/localService';

const service = localService();
const tablet = { login: '+819033334444', password: 'Hikari12345' };

async function openMenu(credentials?: typeof tablet) {
  await openApp({ auth: await service.signIn(credentials), defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Profile');
}

test('a shared tablet asks for the password, for what was tapped last', async () => {
  await openMenu(tablet);
  await press('ログアウト');
  await press('キャンセル');
  await press('設定');
  fireEvent.change(await screen.findByPlaceholderText('パスワードを入力してください。'), {
    target: { value: tablet.password },
  });
  await press('次へ');
  await shows('Setting');
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('the points and the membership open inside the account, and lead back to the menu', async () => {
  await openMenu();
  await press(/^保有ポイント/);
  await shows('PointPurchase');
  await screen.findByText('ポイントは、スマートフォンのアプリでご購入いただけます。');
  openRoute('Profile/PointHistory');
  await shows('PointHistory');
  goBack();
  goBack();
  await shows('Menu');
  await press('会員ステータス');
  await shows('Status');
  goBack();
  await shows('Menu');
});

test('a membership that the company has ended is not shown any more', async () => {
  const auth = await service.signIn();
  const { cancelConnection, companiesUsers } = tavroRailsApi;
  await companiesUsers.postConnectByCode(auth.token, {
    designation: '',
    c_department_id: 0,
    company_code: 'HIKARI01',
    uniq_code: '',
  });
  await openApp({ auth, defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Profile');
  await press('会員ステータス');
  await screen.findByText('株式会社ひかり製作所');
  goBack();
  await cancelConnection.postCancelConnection(auth.token, { company_id: 11 });
  await press('会員ステータス');
  await press('会社プランでのご利用');
  await shows('CompanyConnectScreen');
});

test('common questions are answered, and lead to the contact form', async () => {
  await openMenu();
  openRoute('Profile/FAQScreen');
  await press('解決しない場合は、お問い合わせください。');
  await shows('Contact');
});

test("the owner's details lead to their editor", async () => {
  await openMenu();
  openRoute('Profile/Profile');
  for (const shown of ['male', '1986/07/22', '本人']) await screen.findByText(shown);
  await press('編集/削除する');
  await shows('PatientAddModal');
});

test.each([
  ['goes on at once', { status: 1, result: { pending: false } }, undefined, 'UnsubscribeAccountScreen'],
  ['asks again when a consultation may wait', { status: 1, result: {} }, 'はい', 'UnsubscribeAccountScreen'],
  ['stops when the server refuses', { status: 0, message: '退会できません。' }, 'OK', 'Menu'],
])('a withdrawal %s', async (_, body, answer, screenName) => {
  await openMenu();
  await service.fail({ path: '/check_pending_consultation', status: 200, body });
  await press('退会する');
  await press('OK');
  await press('退会');
  if (answer) await press(answer);
  await shows(screenName);
});

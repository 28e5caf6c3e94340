import { cleanup, fireEvent, screen, within } from '@testing-library/react';
import { tavroRailsApi } from '@/api/rails';
import { goBack, openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
// The app loads them when they are first opened, which here may take longer than a test waits.
import '@/features/profile';
import '.';
import { localService } from '@/service/localService';

const service = localService();
const password = 'Hikari12345';

const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } });
const givePassword = async () => {
  fireEvent.change(await screen.findByPlaceholderText('パスワードを入力してください。'), {
    target: { value: password },
  });
  await press('次へ');
};

test("a shared tablet still asks for passwords after its owner's record was saved", async () => {
  const auth = await service.signIn({ login: '+819033334444', password });
  await openApp({ auth });
  await shows('HomeTab');
  openRoute('Profile/Family');
  await press('第一製造課 タブレット');
  await givePassword();
  await shows('PatientAddModal');
  await type('surname (kana)', 'だいいち');
  await type('Name (Kana)', 'たぶれっと');
  await type('password*', password);
  await type('New password (confirmation)*', password);
  await press('Change with this content');
  await press('OK');
  await shows('Family');
  await press('渡辺 誠');
  await screen.findByPlaceholderText('パスワードを入力してください。');
});

test('a shared tablet still asks for passwords once its department was changed, though nothing loads after that', async () => {
  await openApp({ auth: await service.signIn({ login: '+819033334444', password }) });
  await shows('HomeTab');
  const designation = { status: 1, c_departments: [{ id: 113, name: '総務部' }] };
  openRoute('DesignationSelectScreen', { data: { designation, code: 'HIKARI01' } });
  fireEvent.click(await screen.findByRole('radio', { name: '総務部' }));
  await service.fail({ path: '/check_user_status' });
  await press('Change to this affiliation');
  await press('OK');
  await shows('Status');
  openRoute('Profile/Family');
  await press('渡辺 誠');
  await screen.findByPlaceholderText('パスワードを入力してください。');
});

test('a shared tablet leaves company, city and department by its own password alone, and still asks for those of its members', async () => {
  const auth = await service.signIn({ login: '+819033334444', password });
  await service.joinCity(auth.token);
  await openApp({ auth });
  await shows('HomeTab');
  openRoute('Status');
  for (const change of ['自治体用プラン登録解除', /第一製造課$/]) {
    await press(change);
    await screen.findByPlaceholderText('パスワードを入力してください。');
    await press('キャンセル');
  }
  await press('Unregister');
  await givePassword();
  const question = within(await screen.findByRole('alertdialog'));
  fireEvent.click(question.getByRole('button', { name: 'Unregister' }));
  await screen.findByRole('button', { name: 'Use with company plans' });

  cleanup();
  await openApp({ auth });
  await shows('HomeTab');
  openRoute('Profile/Family');
  await press('渡辺 誠');
  await screen.findByPlaceholderText('パスワードを入力してください。');
});

test.each(['山田 太郎', '山田 花子'])('an editor keeps its member under that of %s', async (other) => {
  await openApp({ auth: await service.signIn() });
  await shows('HomeTab');
  const edit = async (name: string) => {
    openRoute('Profile/Family');
    await shows('Family');
    await press(name);
    await shows('PatientAddModal');
  };
  await edit('山田 花子');
  await type('Surname', '佐藤');
  openRoute('Message/Inbox');
  await shows('Inbox');
  await edit(other);
  for (const screen of ['Family', 'Inbox', 'PatientAddModal']) {
    goBack();
    await shows(screen);
  }
  await press('Change with this content');
  await press('OK');
  const [saved] = (await service.requests('/patients/102')).filter(({ method }) => method === 'PUT');
  expect(saved?.body).toContainEqual({ name: 'patient[last_name]', value: '佐藤' });
});

test('a member who lives apart after all keeps their address, though a save got lost that said otherwise', async () => {
  const { patient } = tavroRailsApi;
  const { putPatient } = patient;
  const auth = await service.signIn();
  const moved = new FormData();
  moved.set('patient[address_2]', '9番9号');
  await putPatient(auth.token, 101, moved);
  await openApp({ auth });
  await shows('HomeTab');
  openRoute('Profile/Family');
  await press('山田 花子');
  await shows('PatientAddModal');
  jest.spyOn(patient, 'putPatient').mockImplementationOnce(async (...call) => {
    await putPatient(...call);
    throw new Error('No answer');
  });
  for (const isApart of [false, true]) {
    fireEvent.click(screen.getByRole('checkbox', { checked: !isApart }));
    // The second time the form is as it began, but the server may hold another one.
    goBack();
    await press('Stay');
    await press('Change with this content');
    await press('OK');
  }
  const saved = (await service.requests('/patients/102')).map(({ body }) => body);
  expect(saved).toEqual([
    expect.arrayContaining([{ name: 'patient[address_2]', value: '9番9号' }]),
    expect.arrayContaining([{ name: 'patient[address_2]', value: '2丁目11番8号' }]),
  ]);
});

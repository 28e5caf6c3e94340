import { fireEvent, screen, waitFor } from '@testing-library/react';
import { tavroRailsApi } from '@/api/rails';
import { goBack, openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
// The app loads them when they are first opened, which here may take longer than a test waits.
import '@/features/members';
import '@/features/profile';
import { localService } from '@/service/localService';
import { smokingOf, withRecord } from './records';
import './screens';

const service = localService();

test('a saved record takes the place of its former self at the head, a member who smokes "null" does not smoke', () => {
  const [first, second, third] = [{ id: 1 }, { id: 2 }, { id: 3 }];
  expect(withRecord([first, second, third], { id: 2 })).toEqual([{ id: 2 }, third, first]);
  const smoking = { smoking_frequency: '毎日', smoking_history: '', number_to_smoke_in_day: 'null' };
  expect(smokingOf(smoking)).toEqual({ smoking_frequency: '毎日' });
  expect(smokingOf({ ...smoking, smoking_frequency: 'null' })).toBeUndefined();
});

test('an illness of an unknown year is not saved before the year is given, and one that stays as it was is no change', async () => {
  const auth = await service.signIn();
  const illness = new FormData();
  illness.set('patient[p_illnesses_attributes][0][dis_name]', '喘息');
  illness.set('patient[p_illnesses_attributes][0][current_situation]', '治った');
  const gout = { dis_name: '痛風', year: '2021', month: '3', current_situation: '治った' };
  Object.entries(gout).forEach(([name, value]) =>
    illness.set(`patient[p_illnesses_attributes][1][${name}]`, value),
  );
  await tavroRailsApi.patient.putPatient(auth.token, 102, illness);
  await openApp({ auth });
  await shows('HomeTab');
  openRoute('Profile/Family');
  await press('山田 花子');
  await press('Enter detailed profile');
  await press(/喘息$/);
  await shows('AddDiseaseSelectScreen');
  const save = async () =>
    fireEvent.click((await screen.findAllByRole('button', { name: '保存する' })).at(-1)!);
  await save();
  await screen.findByText('Please select the required information');
  await press('OK');

  goBack();
  await press(/痛風$/);
  await shows('AddDiseaseSelectScreen');
  await save();
  await shows('ProfileMedicalHistory');
  goBack();
  await shows('PatientAddModal');
  goBack();
  await shows('Family');
});

test('the switch of the wishes ends where it was tapped last, and goes back when that is refused', async () => {
  const auth = await service.signIn();
  await openApp({ auth });
  await shows('HomeTab');
  openRoute('Profile/Family');
  await press('山田 花子');
  await press('Enter detailed profile');
  const wishes = await screen.findByRole('switch');
  const isOn = (state: string) => waitFor(() => expect(wishes.getAttribute('aria-checked')).toBe(state));
  const sent = async () =>
    (await service.requests('/patients/102')).map(({ body }) => (body as { value: string }[])[0]?.value);

  fireEvent.click(wishes);
  fireEvent.click(wishes);
  fireEvent.click(wishes);
  await waitFor(async () => expect((await sent()).at(-1)).toBe('true'));
  await isOn('true');

  await service.fail({
    path: '/patients/102',
    status: 200,
    body: { status: 0, message: '保存できません。' },
  });
  fireEvent.click(wishes);
  await isOn('false');
  await press('OK');
  await isOn('true');
});

test('the wishes stand there still after their editor could not load them', async () => {
  await openApp({ auth: await service.signIn() });
  await shows('HomeTab');
  openRoute('Profile/Family');
  await press('山田 太郎');
  await press('Enter detailed profile');
  fireEvent.click(await screen.findByRole('switch'));
  const editor = '心づもりを追加・更新する';
  await screen.findByRole('button', { name: editor });
  await service.fail({ path: '/get_intention_by_patient', status: 200, body: { status: 0, message: '' } });
  await press(editor);
  await screen.findByRole('button', { name: 'Reload' });
  goBack();
  await shows('ProfileMedicalHistory');
  await screen.findByRole('button', { name: editor });
});

test('the wishes are left without a question once each answer is saved or, refused, taken back, though no look at them succeeds', async () => {
  await openApp({ auth: await service.signIn() });
  await shows('HomeTab');
  openRoute('Profile/Family');
  await press('山田 太郎');
  await press('Enter detailed profile');
  fireEvent.click(await screen.findByRole('switch'));
  await press('心づもりを追加・更新する');
  const save = async (place: number) => {
    fireEvent.click((await screen.findAllByRole('button', { name: '保存する' }))[place]!);
    await press('OK');
  };
  const comments = await screen.findAllByRole('textbox');
  comments.slice(0, 2).forEach((comment) => fireEvent.change(comment, { target: { value: '妻に任せる' } }));
  const refused = { status: 200, body: { status: 0, message: '' } };
  await service.fail({ path: '/intention_histories', method: 'POST', times: 1, ...refused });
  fireEvent.change(comments[2]!, { target: { value: '長男に任せる' } });
  await save(3);
  fireEvent.change(comments[2]!, { target: { value: '' } });

  await service.fail({ path: '/get_intention_by_patient', ...refused });
  await save(0);
  goBack();
  await press('Stay');
  await save(1);
  goBack();
  await shows('ProfileMedicalHistory');
});

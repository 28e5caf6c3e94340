import { fireEvent, screen, waitFor } from '@testing-library/react';
import { goBack, openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
// The app loads them when they are first opened, which here may take longer than a test waits.
import '@/features/facilities';
import '@/features/familyDoctor';
import '@/features/members';
import '@/features/municipality/SuperCityApproveModal';
import '@/features/municipality/SuperCityQrModal';
import { device } from '@/platform/device';
import { position } from '@/platform/position';
import { localService } from '@/service/localService';

// A map needs a layout.
jest.mock('@/platform/MapView', () => ({ MapView: () => null, Marker: () => null }));

const service = localService();
const miho = { login: '+819055557777', password: 'Miho12345' };

beforeEach(async () => {
  device.localeTag = 'ja-JP';
  jest.spyOn(position, 'current').mockResolvedValue({ latitude: 35.6437, longitude: 139.6699 });
  await openApp({ auth: await service.signIn(miho), defaultLanguage: 'ja' });
  await shows('HomeTab');
});

async function joinCity() {
  openRoute('SuperCityQrModal');
  fireEvent.change(await screen.findByRole('textbox', { name: 'ID' }), { target: { value: 'MIDORI-CITY' } });
  await press('登録する');
  await press('閉じる');
  await shows('SuperCityApproveModal');
}

test('the account joins a city, then the members of the right age', async () => {
  openRoute('SuperCityApproveModal');
  await waitFor(() => expect(screen.getAllByText('対象外')).toHaveLength(3));
  goBack();
  openRoute('SuperCityQrModal');
  await press('登録する');
  await screen.findByText('IDを入力してください');
  await press('OK');
  expect(await service.requests('/super_cities')).toEqual([]);

  jest.spyOn(console, 'warn').mockImplementation();
  // Joined it is, though the members can't be loaded then.
  await service.fail({ path: '/patients', method: 'GET', status: 500 });
  await joinCity();
  expect(await screen.findAllByText('参加可能')).toHaveLength(2);
  expect(screen.getByRole<HTMLButtonElement>('button', { name: /田中 和子/ }).disabled).toBe(true);
  await press(/田中 蓮/);
  await shows('PatientAddModal');
  const [enrolment] = await service.requests('/subscribe_for_patient');
  expect(enrolment?.path).toContain('patient_id=602');
  openRoute('FamilyDoctor/FamilyDoctorManagement');
  await screen.findByRole('button', { name: '田中 蓮' });
  expect(screen.queryByRole('button', { name: '田中 美穂' })).toBeNull();
});

test("a hospital becomes a member's family doctor and ceases to be it; a failure changes nothing", async () => {
  await joinCity();
  openRoute('FamilyDoctor/FamilyDoctorOnlineApprove');
  await screen.findByText('対象外');
  fireEvent.click((await screen.findAllByRole('button', { name: /^かかりつけ医選択/ }))[1]!);
  await press('三軒茶屋ひなた内科');
  await service.fail({ path: '/private_doctors', method: 'POST', status: 500, times: 1 });
  await press('かかりつけ医登録');
  await press('登録');
  await press('OK');
  await press('かかりつけ医登録');
  await press('登録');
  await shows('FamilyDoctorOnlineApprove');
  const registrations = (await service.requests('/private_doctors')).filter(
    ({ method }) => method === 'POST',
  );
  expect(registrations.at(-1)?.path).toContain('/patients/602/private_doctors?hospital_id=701');

  await press('田中 蓮');
  await press('三軒茶屋ひなた内科');
  await press('かかりつけ医登録を解除');
  await press('登録を解除');
  await screen.findByRole('button', { name: 'かかりつけ医登録' });
  goBack();
  await waitFor(() => expect(screen.queryByRole('button', { name: '三軒茶屋ひなた内科' })).toBeNull());

  // The ordinary search knows nothing of the member who was chosen last.
  openRoute('Location/SearchResult');
  await press('三軒茶屋ひなた内科');
  await shows('HospitalDetail');
});

test.each([500, 200])(
  'an answer without a list, with %i, makes nobody seem without a doctor',
  async (status) => {
    jest.spyOn(console, 'warn').mockImplementation();
    await joinCity();
    await service.fail({ path: '/patients/602/private_doctors', method: 'GET', status, body: {} });
    openRoute('FamilyDoctor/FamilyDoctorOnlineApprove');
    await press('田中 蓮');
    await screen.findByRole('progressbar');
  },
);

test('whoever returns to a search from the list still chooses for the same member', async () => {
  await joinCity();
  openRoute('FamilyDoctor/FamilyDoctorOnlineApprove');
  await screen.findByText('対象外');
  fireEvent.click((await screen.findAllByRole('button', { name: /^かかりつけ医選択/ }))[1]!);
  await press('キーワード検索');
  await press('検索する');
  await press('三軒茶屋ひなた内科');
  await press('かかりつけ医登録');
  await press('登録');
  await shows('FamilyDoctorManagement');
  goBack();
  await shows('FamilyDoctorDetail');
  goBack();
  await press('世田谷中央病院');
  await press('かかりつけ医登録');
  await press('登録');
  await waitFor(async () => {
    const paths = (await service.requests('/private_doctors'))
      .filter(({ method }) => method === 'POST')
      .map(({ path }) => path);
    expect(paths).toHaveLength(2);
    expect(paths[1]).toContain('/patients/602/');
  });
});

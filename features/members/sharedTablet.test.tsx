import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openRoute } from '@/app/navigation';
import type { PlainRoute } from '@/app/routes';
import { openApp, press, shows } from '@/app/shell/testApp';
// The app loads them when they are first opened, which here may take longer than a test waits.
import '@/features/familyDoctor';
import '@/features/inbox';
import '@/features/members';
import '@/features/municipality/SuperCityApproveModal';
import '@/features/records';
import { localService } from '@/service/localService';

const service = localService();

test.each<[PlainRoute, row: RegExp, opened: () => Promise<unknown>, refused: number]>([
  ['SuperCityApproveModal', /^渡辺 誠/, () => shows('PatientAddModal'), 0],
  ['Message/Inbox', /^医師から回答が届きました/, () => shows('ConsultationRecord'), 0],
  // Before the account tells that this is such a tablet
  ['Message/Inbox', /^医師から回答が届きました/, () => shows('ConsultationRecord'), 1],
  [
    'FamilyDoctor/FamilyDoctorOnlineApprove',
    /^渡辺 誠/,
    () => screen.findByRole('button', { name: '渡辺 誠', expanded: true }),
    0,
  ],
])(
  'on a tablet that a company shares %s opens a colleague by the password alone',
  async (route, row, opened, times) => {
    const auth = await service.signIn({ login: '+819033334444', password: 'Hikari12345' });
    await service.joinCity(auth.token);
    await service.fail({ path: '/check_user_status', status: 200, body: { status: 0 }, times });
    await openApp({ auth, defaultLanguage: 'ja' });
    await shows('HomeTab');
    openRoute(route);
    const colleague = await screen.findByRole<HTMLButtonElement>('button', { name: row });
    await waitFor(() => expect(colleague.disabled).toBe(false));
    fireEvent.click(colleague);
    const password = await screen.findByPlaceholderText(/パスワードを入力してください。$/);
    expect(await service.requests('/subscribe_for_patient')).toEqual([]);
    const read = () => service.requests('/user_notifications_multiple_read');
    expect(await read()).toEqual([]);
    fireEvent.change(password, { target: { value: 'Makoto12345' } });
    await press('次へ');
    await waitFor(opened);
    await waitFor(async () => expect(await read()).toHaveLength(route === 'Message/Inbox' ? 1 : 0));
  },
);

test('the records of a shared tablet ask for nothing member by member: it may have hundreds', async () => {
  const auth = await service.signIn({ login: '+819033334444', password: 'Hikari12345' });
  await openApp({ auth, defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Tab/MedicalRecordTab');
  await waitFor(async () => {
    const asked = await service.requests('/get_regular_check_status');
    expect(asked.map(({ path }) => new URLSearchParams(path.split('?')[1]).get('patient_id'))).toEqual([
      '501',
    ]);
  });
});

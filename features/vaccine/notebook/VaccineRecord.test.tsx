import { screen } from '@testing-library/react';
import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
// The app loads it when it is first opened, which here may take longer than a test waits.
import '@/features/vaccine';
import { localService } from '@/service/localService';

const service = localService();

test('a cancelled booking is gone, though the notebook can be read again only later', async () => {
  await openApp({ auth: await service.signIn(), defaultLanguage: 'ja' });
  await shows('HomeTab');
  const patient = toConsultationPatient({ id: 101 });
  openRoute('Consultation', { patient, screen: 'Vaccine' });
  await press(/^予約取消・変更/);

  // What the server refuses to cancel may be gone, and is looked at again.
  const refusal = { times: 1, status: 200, body: { status: 0, message: '予約が見つかりません。' } };
  await press('予約の取り消し');
  await service.fail({ path: '/slot_register_cancel', ...refusal });
  await service.fail({ path: '/slot_show', ...refusal });
  await press('予約を取り消し');
  await press('OK');
  await press('Reload');

  await press('予約の取り消し');
  await service.fail({ path: '/vaccines', times: 1, status: 200, body: { status: 0, message: '' } });
  await press('予約を取り消し');
  await press('OK');
  await shows('VaccineRecord');
  await screen.findByRole('button', { name: 'Reload' });
  expect(screen.queryByText(/新型コロナワクチン/)).toBeNull();
  await press('Reload');
  await screen.findByText('予定されているワクチン接種はありません。');
});

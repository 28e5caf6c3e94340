import { fireEvent, screen } from '@testing-library/react';
import { tavroRailsApi } from '@/api/rails';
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

test('who records a dose as given is asked about a booking that another phone has made meanwhile', async () => {
  const auth = await service.signIn();
  const { cancelVaccinationReservationsAPI, vaccinationConfirmReservationsAPI } =
    tavroRailsApi.vaccinationData;
  await cancelVaccinationReservationsAPI(auth.token, 971);
  await openApp({ auth, defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Consultation', { patient: toConsultationPatient({ id: 101 }), screen: 'Vaccine' });
  await press(/^新型コロナワクチン/);
  await press('接種情報を入力 2回目');
  await press(/^メーカー/);
  fireEvent.click(await screen.findByRole('radio', { name: 'みどり製薬' }));
  await press('選択');

  const slot = { schedule_section_id: 510, free_input_title: '', input_areas: [] };
  const dose = { patient_id: 101, vaccine_id: 1, vaccination_frequency: 2 };
  await vaccinationConfirmReservationsAPI(auth.token, { vaccination_reservation: { ...dose, ...slot } });
  await press('この内容で保存する');
  await screen.findByRole('button', { name: '予約削除し、接種記録する' });
});

test('who moves a booking sends what another phone has told the venue meanwhile', async () => {
  const auth = await service.signIn();
  await openApp({ auth, defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Consultation', { patient: toConsultationPatient({ id: 101 }), screen: 'Vaccine' });
  await press(/^予約取消・変更/);
  fireEvent.change(await screen.findByRole('textbox', { name: '連絡事項' }), {
    target: { value: '内線 12' },
  });

  const { vaccinationConfirmReservationsAPI } = tavroRailsApi.vaccinationData;
  await vaccinationConfirmReservationsAPI(auth.token, {
    vaccination_reservation: {
      isReservationUpdate: true,
      vaccination_reservation_id: 971,
      vaccine_id: 1,
      patient_id: 101,
      vaccination_frequency: 2,
      schedule_section_id: 505,
      free_input_title: '',
      input_areas: [{ input_setting_id: 51, input_text: '大阪工場' }],
    },
  });
  await screen.findByDisplayValue('大阪工場');
  await screen.findByDisplayValue('内線 12');
});

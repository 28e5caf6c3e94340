import { screen, waitFor } from '@testing-library/react';
import { todayInJapan } from '@/app/helpers/dates';
import { openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
// The app loads it when it is first opened, which here may take longer than a test waits.
import '@/features/records';
import { IMLocalized } from '@/i18n/IMLocalized';
import { localService } from '@/service/localService';

const service = localService();
const taro = { login: '+819012345678', password: 'Tavro12345' };
const tablet = { login: '+819033334444', password: 'Hikari12345' };

test.each([
  ['BodyTemperatureRecord', '/temperatures', '体温チェックの記録がありません'],
  ['HealthConditionRecord', '/health_observation_temperatures', 'データはありません。'],
  ['HealthCheckRecord', '/health_check_answers/101', '登録データがありません。'],
  ['StressCheckRecordList', '/stress_checks', 'ストレスチェックの記録がありません。'],
  ['MentalCheckRecord', '/mental_check_histories', '結果はありません'],
] as const)('%s tells of a refusal, not of an empty list, and asks again', async (name, path, empty) => {
  await service.fail({ path, times: 1, status: 200, body: { status: 0, message: '混雑中' } });
  await openApp({ auth: await service.signIn(taro), defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute(`MedicalRecord/${name}`);
  const failure = await screen.findByText('混雑中');
  expect(screen.queryByText(empty)).toBeNull();
  await press(IMLocalized('txt_refersh_button'));
  await screen.findByText(
    name === 'BodyTemperatureRecord' ? /37\.8/ : name === 'StressCheckRecordList' ? '結果待ち' : empty,
  );
  expect(failure.isConnected).toBe(false);
});

test("a member's latest reports come first again after a look at another member's", async () => {
  const path = '/health_observation_temperatures';
  const result = [{ id: 1, temperature: 36.5, date: todayInJapan(), patient_name: '' }];
  await service.fail({ path, status: 200, body: { status: 1, result } });
  await openApp({ auth: await service.signIn(taro), defaultLanguage: 'ja' });
  await shows('HomeTab');
  const asked = async () =>
    (await service.requests(path)).map(({ path }) => /patient_id=(\d+)(?:&limit=(\d))?/.exec(path)?.slice(1));
  openRoute('MedicalRecord/HealthConditionRecord');
  await press('全てのデータをみる');
  await waitFor(async () => expect(await asked()).toHaveLength(2));
  for (const [before, patientId] of [102, 101].entries()) {
    openRoute('MedicalRecord/HealthConditionRecord', { patientId });
    await waitFor(async () => expect(await asked()).toHaveLength(before + 3));
  }
  expect(await asked()).toEqual([
    ['101', '5'],
    ['101', undefined],
    ['102', '5'],
    ['101', '5'],
  ]);
});

test("a shared tablet shows nobody's stress and mental checks until a member is chosen", async () => {
  const taken = { id: 1, stress_check_type: 1, date: todayInJapan() };
  await service.fail({ path: '/stress_checks', status: 200, body: { result: { data: [taken] } } });
  await openApp({ auth: await service.signIn(tablet), defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('MedicalRecord/StressCheckRecordList');
  await screen.findByText('ストレスチェックの記録がありません。');
  // Whether one is due is told all the same.
  await waitFor(async () => expect(await service.requests('/stress_checks')).not.toHaveLength(0));
  expect(screen.queryByText('ストレスチェック実施')).toBeNull();
  openRoute('MedicalRecord/MentalCheckRecord');
  await screen.findByText('結果はありません');
  expect(await service.requests('/mental_check_histories')).toHaveLength(0);
});

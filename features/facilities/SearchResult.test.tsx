import { fireEvent, screen } from '@testing-library/react';
import { goBack, openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
// The app loads it when it is first opened, which here may take longer than a test waits.
import '@/features/facilities';
import { device } from '@/platform/device';
import { position } from '@/platform/position';
import { localService } from '@/service/localService';

// A map needs a layout.
jest.mock('@/platform/MapView', () => ({ MapView: () => null, Marker: () => null }));

const service = localService();

const searches = async () => {
  const paths = (await service.requests()).map(({ path }) => path);
  // The home asks for the hospitals nearby, without any condition.
  return paths.filter((path) => /hospital_type|drug_stores/.test(path));
};

const tab = async (name: string) => fireEvent.click(await screen.findByRole('tab', { name }));

test('each search is asked once, with its conditions, and a failed one can be repeated', async () => {
  device.localeTag = 'ja-JP';
  jest.spyOn(position, 'current').mockResolvedValue({ latitude: 35.6437, longitude: 139.6699 });
  await openApp({ auth: await service.signIn(), defaultLanguage: 'ja' });
  await shows('HomeTab');
  const monday = [{ label: '月曜日', value: '2' }];
  const surgery = [{ label: '整形外科', value: '6' }];
  openRoute('Location/SearchResult', { specialties: surgery, weekdays: monday, hospital_type: '2' });

  await press('世田谷中央病院');
  await screen.findByText('09:00:00 ~18:00:00');
  goBack();
  expect(screen.queryByText(/東京駅/)).toBeNull();
  await press('条件で探す');
  fireEvent.click(await screen.findByRole('switch', { name: 'クリニック' }));
  await press('検索する');
  await screen.findByText(/検索タイプ：病院/);
  await tab('医療機関');
  await press('世田谷中央病院');
  goBack();

  await service.fail({ path: '/drug_stores', status: 500, times: 3 });
  await tab('ドラッグストア');
  await press('再読み込み');
  await screen.findByRole('button', { name: 'すみれ薬局' });
  await press('キーワード検索');
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: 'みどり\n' } });
  await press('検索する');
  await press('みどり薬局 三軒茶屋店');
  await shows('DrugstoreDetail');
  goBack();
  expect(screen.queryByRole('button', { name: 'すみれ薬局' })).toBeNull();

  const here = 'latitude=35.6437&longitude=139.6699';
  const drugstores = Array(4).fill(`/v9//drug_stores?${here}`);
  expect(await searches()).toEqual([
    `/v9//hospital_list?${here}&hospital_speciality=6&hospital_type=`,
    `/v9//hospital_list?${here}&hospital_speciality=6&hospital_type=1`,
    ...drugstores,
  ]);
});

test('whoever does not tell where they are reads what place is shown, and no distance from there', async () => {
  jest.spyOn(position, 'current').mockRejectedValue(new Error('Denied'));
  await openApp({ auth: await service.signIn(), defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Location/SearchResult');
  await screen.findByText('八重洲整形外科');
  await screen.findByText(/東京駅周辺/);
  expect(screen.queryByText(/ km$/)).toBeNull();
});

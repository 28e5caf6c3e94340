import { resetStores } from '@/app/stores/createStore';
import { kv } from '@/platform/kv';
import { localService } from '@/service/localService';
import { JapaneseConvert } from './JapaneseConvert';

localService();

test('texts of an account that has left do not return to the device, not even with a late reply', async () => {
  const readings = JapaneseConvert.getInstance();
  const read = (text: string) => new Promise((resolve) => readings.convertToFurigara(text, resolve));
  await read('頭痛');
  void read('発熱');
  // The request is on its way by then.
  await Promise.resolve();
  await kv.clear();
  resetStores();
  await read('腹痛');
  const stored = String(await kv.get('JapaneseKanjiStorage'));
  expect(stored).toContain('腹痛');
  expect(stored).not.toMatch(/頭痛|発熱/);
});

import { setLookup } from '@/i18n/IMLocalized';
import { device } from '@/platform/device';
import { elapsedTime } from './elapsedTime';

const DAY = 86_400_000;

test.each([
  [45 * DAY + 3_723_000, '発行から 45日1時間2分3秒 経過'],
  [DAY, '発行から 1日0時間0分0秒 経過'],
  [DAY - 1000, '発行から 23時間59分59秒 経過'],
  [-5000, '発行から 0時間0分0秒 経過'],
])('after %i ms the certificate says %s', (passed, text) => {
  device.localeTag = 'ja-JP';
  setLookup(false);
  const issued = '2024-03-05T15:30:00+09:00';
  expect(elapsedTime(issued, Date.parse(issued) + passed)).toBe(text);
});

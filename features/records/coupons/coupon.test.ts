import dayjs from 'dayjs';
import { classOf } from './coupon';

const now = dayjs('2026-04-01T12:00:00.000');

test.each([
  [1, '2026-03-01T00:00:00', 'used'],
  [undefined, '2026-04-01T11:59:59.999', 'expired'],
  [0, '2026-04-01T12:00:00.001', 'usable'],
  [false, '', 'usable'],
  [false, 'soon', 'usable'],
])('a coupon with status %s until "%s" is %s', (status, end_time, expected) => {
  expect(classOf({ id: 1, coupon_code: 'A', discount_amount: 500, status, end_time }, now)).toBe(expected);
});

import dayjs from 'dayjs';
import type { DrugstoreCoupon } from '@/api/rails/coupons';
import { localeDateTime2 } from '@/app/helpers/localeDates';
import { openRoute } from '@/app/navigation';
import { showAlert } from '@/platform/alert';

export type CouponClass = 'usable' | 'used' | 'expired';

/** A coupon without a readable end never expires. */
export function classOf({ status, end_time }: DrugstoreCoupon, now = dayjs()): CouponClass {
  if (status) return 'used';
  return end_time && dayjs(end_time).isBefore(now) ? 'expired' : 'usable';
}

/** Opens the coupon to be shown at the till, or what tells that it was used; an expired one says so. */
export function openCoupon(coupon: DrugstoreCoupon) {
  const couponClass = classOf(coupon);
  if (couponClass === 'usable') openRoute('Consultation/CouponDetail', { coupon });
  if (couponClass === 'used') openRoute('Consultation/CouponUsedDetail', { coupon });
  if (couponClass === 'expired') showAlert('このクーポンは有効期限が切れています。', endOf(coupon));
}

/** The last moment at which the store takes it */
export const endOf = ({ end_time }: DrugstoreCoupon) => `有効期限: ${localeDateTime2(end_time, 'ja')}`;

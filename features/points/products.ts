import type { PointPackage } from '@/api/rails/points';
import { device } from '@/platform/device';

const isIos = device.os === 'ios';

/** The point packages as the app's store knows them. */
export const productIds = [100, 210, 300, 500, 1000, 2000, 3000, 4000, 5000, 12000].map(
  (points) => `com.tavro.${isIos ? 'Patient' : 'patient'}.${points}pt`,
);

export const productOf = (pack: PointPackage) => (isIos ? pack.uniq : pack.product_id_android);
export const priceOf = (pack: PointPackage) => (isIos ? pack.price_ios : pack.price);

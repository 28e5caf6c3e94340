import { PointPurchase } from '@/features/points/PointPurchase';
import { createStack } from '@/ui/createStack';
import { PointCashier } from './PointCashier';

/** The last step of a request to a doctor, and the points that it costs. */
export default createStack<'Purchase'>({
  PointCashier: { component: PointCashier, initialParams: { consultationPriceId: 4 } },
  PointPurchase,
});

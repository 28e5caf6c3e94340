import { createStore } from './createStore';

export interface CouponState {
  /** The coupon that a store has just taken */
  scannedId?: number;
}

export type CouponAction = { type: 'SCANNED'; id?: number };

export const {
  Provider: CouponProvider,
  useStore: useCoupons,
  useDispatch: useCouponDispatch,
} = createStore<CouponState, CouponAction>((_, { id }) => ({ scannedId: id }), {});

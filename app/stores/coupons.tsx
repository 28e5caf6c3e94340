import { createStore } from './createStore';

export interface CouponState {
  /** The coupon that a store has just taken */
  scannedId?: number;
  /** How often a coupon was looked at: the lists from before no longer count. */
  changes: number;
}

export type CouponAction = { type: 'SCANNED'; id?: number } | { type: 'CHANGED' };

export function couponReducer(state: CouponState, action: CouponAction): CouponState {
  return action.type === 'SCANNED'
    ? { ...state, scannedId: action.id }
    : { scannedId: undefined, changes: state.changes + 1 };
}

export const {
  Provider: CouponProvider,
  useStore: useCoupons,
  useDispatch: useCouponDispatch,
} = createStore<CouponState, CouponAction>(couponReducer, { changes: 0 });

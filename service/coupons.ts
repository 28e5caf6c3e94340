import { Hono } from 'hono';
import type { Env } from './env';
import { ok, refuse, unlessEmpty } from './envelope';
import { couponStores, seedCoupons, type Coupon } from './seeds/coupons';
import { patientOf, signedIn, unknownPatient } from './session';
import { remember, type State } from './state';

const couponsIn = remember(seedCoupons);

export function findCoupon(state: State, couponId?: number) {
  const found = couponsIn(state).find(({ id }) => id === couponId);
  return found && shown(found);
}

/** What a store's scan of the coupon does. */
export function redeemCoupon(state: State, id: number) {
  const used = couponsIn(state).find((coupon) => coupon.id === id);
  if (used) used.status = true;
}

const shown = ({ patientId, ...sent }: Coupon) => sent;

const hasExpired = ({ end_time, status }: Coupon) => !status && Date.parse(end_time) < Date.now();

export const coupons = new Hono<Env>()
  .get('/coupons/coupon_status_patient_list', signedIn, (c) =>
    ok(c, {
      patients: c.var.account.patients.map(({ id }) => {
        const own = couponsIn(c.var.state).filter(({ patientId }) => patientId === id);
        const used = own.filter(({ status }) => status).length;
        const expired = own.filter(hasExpired).length;
        return {
          id,
          coupon_unuse: own.length - used - expired,
          coupon_used: used,
          coupon_expired: expired,
        };
      }),
    }),
  )
  .get('/coupons', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    const page = Number(c.req.query('page')) || 1;
    const size = Number(c.req.query('per_page')) || 10;
    const own = couponsIn(c.var.state).filter(({ patientId }) => patientId === patient.id);
    return ok(c, {
      coupons: unlessEmpty(own.slice((page - 1) * size, page * size).map(shown)),
      drug_store_coupons: couponStores,
    });
  });

import { Hono } from 'hono';
import type { Env } from './env';
import { ok } from './envelope';
import { signedIn } from './session';

export const coupons = new Hono<Env>().get('/coupons/coupon_status_patient_list', signedIn, (c) =>
  ok(c, {
    patients: c.var.account.patients.map(({ id }) => ({
      id,
      coupon_unuse: 0,
      coupon_used: 0,
      coupon_expired: 0,
    })),
  }),
);

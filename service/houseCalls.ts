import { Hono } from 'hono';
import type { HomeVisitRequest } from '@/api/rails/houseCalls';
import type { Env } from './env';
import { plain, refuse, reply } from './envelope';
import { patientOf, signedIn, unknownPatient } from './session';

/** What each member has asked for, by the member's id. */
const requests = new Map<number, HomeVisitRequest>([
  [
    601,
    {
      patient_name: '田中 美穂',
      status: 1,
      reservation_code: 'H-2041',
      disease_name: '発熱',
      patient_address: '東京都世田谷区太子堂4丁目3番2号',
    },
  ],
]);

export const houseCalls = new Hono<Env>()
  .get('/rafen_url', (c) => reply(c, { url: `${new URL(c.req.url).origin}/house-call` }))
  .get('/home_visit_requests', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id') ?? String(c.var.account.patients[0].id));
    return patient ? plain(c, requests.get(patient.id) ?? null) : refuse(c, unknownPatient);
  });

import { Hono } from 'hono';
import type { Env } from './env';
import { ok, refuse } from './envelope';
import { patientOf, signedIn, unknownPatient } from './session';

export const checkPCR = new Hono<Env>().get('/patients/get_patient_information', signedIn, (c) => {
  const patient = patientOf(c, c.req.query('id'));
  return patient ? ok(c, patient) : refuse(c, unknownPatient);
});

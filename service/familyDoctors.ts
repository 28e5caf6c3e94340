import { Hono } from 'hono';
import type { Env } from './env';
import { refuse, reply } from './envelope';
import { hospitals } from './seeds/hospitals';
import { patientOf, signedIn, unknownPatient } from './session';
import { remember } from './state';

/** The clinics that each member has chosen, by the member's id. */
const chosenIn = remember(() => new Map<number, Set<number>>());

/** The family-doctor server answers without an envelope and refuses with an HTTP status. */
export const familyDoctors = new Hono<Env>()
  .get('/patients/:id/private_doctors', signedIn, (c) => {
    const patient = patientOf(c);
    if (!patient) return refuse(c, unknownPatient, 404);
    const chosen = chosenIn(c.var.state).get(patient.id);
    return reply(
      c,
      hospitals.filter(({ id }) => chosen?.has(id)).map(({ kind, ...shown }) => shown),
    );
  })
  .post('/patients/:id/private_doctors', signedIn, (c) => {
    const patient = patientOf(c);
    const hospital = hospitals.find(({ id }) => id === Number(c.req.query('hospital_id')));
    if (!patient || !hospital) return refuse(c, '医療機関が見つかりません。', 404);
    const all = chosenIn(c.var.state);
    all.set(patient.id, (all.get(patient.id) ?? new Set()).add(hospital.id));
    return reply(c, {}, 201);
  })
  .delete('/patients/:id/private_doctors/:hospital', signedIn, (c) => {
    const patient = patientOf(c);
    if (!patient) return refuse(c, unknownPatient, 404);
    chosenIn(c.var.state)
      .get(patient.id)
      ?.delete(Number(c.req.param('hospital')));
    return reply(c, {});
  });

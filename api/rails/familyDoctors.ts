import { del, get, path, post } from '../client/call';
import { factory } from '../client/factory';
import type { HospitalRecord } from './hospitals';
import { json, tokenAlways, type Id, type Token } from './rows';

/** The family-doctor service answers without an envelope: any success is a success. */
export const FamilyDoctorApiFactory = factory({
  getPrivateDoctors: (token: Token, patientId: Id) =>
    get<HospitalRecord[]>(path`/patients/${patientId}/private_doctors`, {
      headers: tokenAlways(token, json),
    }),
  postPrivateDoctor: (token: Token, patientId: Id, hospitalId: Id) =>
    post(path`/patients/${patientId}/private_doctors`, {
      query: [['hospital_id', hospitalId]],
      headers: tokenAlways(token, json),
      once: 'familyDoctor',
    }),
  deletePrivateDoctor: (token: Token, patientId: Id, hospitalId: Id) =>
    del(path`/patients/${patientId}/private_doctors/${hospitalId}`, {
      headers: tokenAlways(token, json),
      once: 'familyDoctor',
    }),
});

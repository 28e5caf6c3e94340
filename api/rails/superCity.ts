import { get, post } from '../client/call';
import { factory } from '../client/factory';
import type { SuperCityRecord } from './patientModel';
import { json, tokenAlways, tokenIfSet, type ApiEnvelope, type Id, type Token } from './rows';

const headers = (token: Token) => ({ ...json, ...tokenIfSet(token) });

/** The municipal service that an account and its members may join by its code. */
export const SuperCityApiFactory = factory({
  getSuperCityCode: (token: Token, code: string) =>
    get<ApiEnvelope<SuperCityRecord>>('/super_cities', {
      need: [['authorization', token]],
      query: [['super_city_code', code]],
      headers: tokenAlways(token, json),
    }),
  subscribeSuperCityForUser: (token: Token, code: string) =>
    post<ApiEnvelope>('/super_cities/subscribe_for_user', {
      query: [['super_city_code', code]],
      headers: headers(token),
      once: 'membership',
    }),
  unsubscribeSuperCityForUser: (token: Token) =>
    post<ApiEnvelope>('/super_cities/unsubscribe_for_user', { headers: headers(token), once: 'membership' }),
  subscribeSuperCityForPatient: (token: Token, patientId: Id) =>
    post<ApiEnvelope>('/super_cities/subscribe_for_patient', {
      query: [['patient_id', patientId]],
      headers: headers(token),
      once: 'member',
    }),
  /** The terms are an HTML fragment. */
  getTermBySuperCityId: (token: Token, superCityId: Id) =>
    get<ApiEnvelope<{ term_content: string }>>('/super_cities/super_city_term', {
      query: [['super_city_id', superCityId]],
      headers: headers(token),
    }),
});

import { get, post } from '../client/call';
import { factory } from '../client/factory';
import { tokenAlways, tokenIfGiven, type ApiEnvelope, type Id, type Token } from './rows';

export const HomeVisitStatus = {
  reception: 0,
  during_phone: 1,
  during_housecall: 2,
  finished: 3,
  not_applicable: 4,
} as const;

export interface HomeVisitRequest {
  patient_profile_pic?: string;
  patient_name: string;
  /** One of `HomeVisitStatus`. */
  status: number;
  reservation_code: string;
  disease_name: string;
  patient_address?: string | null;
  patient_sub_address?: string | null;
}

type Place = { home_visit_hospital_base_id?: Id; latitude?: number; longitude?: number };

export const HouseCallApiFactory = factory({
  /** The partner's booking page. */
  getHomeCallUrl: () => get<{ url?: string }>('/rafen_url'),
  /** Status 0 asks for requests of any status. */
  getHomeVisitRequest: (token: Token, status: number, patientId?: Id) =>
    get<ApiEnvelope<HomeVisitRequest | null>>('/home_visit_requests', {
      query: [
        ['status', status, 'truthy'],
        ['patient_id', patientId, 'truthy'],
      ],
      headers: tokenIfGiven(token),
    }),
  postHouseCall: (token: Token, form: FormData) =>
    post<ApiEnvelope>('/home_visit_requests', {
      need: [
        [
          'authorization',
          token,
          'Required parameter authorization was null or undefined when call postConsultation',
        ],
      ],
      headers: tokenAlways(token),
      body: { form },
      once: 'booking',
    }),
  getIsCalculateDistance: (token: Token, place: Place) =>
    get('/home_visit_hospital_bases/calculate_distance', {
      query: [
        ['home_visit_hospital_base_id', place.home_visit_hospital_base_id, 'truthy'],
        ['latitude', place.latitude, 'truthy'],
        ['longitude', place.longitude, 'truthy'],
      ],
      headers: tokenIfGiven(token),
    }),
});

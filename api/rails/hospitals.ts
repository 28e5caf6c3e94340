import { get, path } from '../client/call';
import { factory } from '../client/factory';
import type { DoctorRecord } from './doctors';
import { tokenIfGiven, type ApiEnvelope, type Id, type Token } from './rows';

export interface HospitalRecord {
  id: number;
  hospital_name: string;
  hospital_img?: string;
  address?: string;
  contact_number?: string;
  web_link?: string;
  /** "HH:mm:ss", or "-" */
  businessday_start_time?: string;
  businessday_end_time?: string;
  /** The specialties, separated by commas. */
  remarks?: string;
  lat: number;
  lng: number;
  can_share_patient_info?: boolean;
}

export interface DrugstoreRecord {
  id: number;
  drug_store_name: string;
  address: string;
  contact_number?: string;
  store_img?: string;
  /** "HH:mm:ss", or "-" */
  work_start_time?: string;
  work_end_time?: string;
  lat: number;
  lng: number;
}

type Degrees = number | null | undefined;

export const HospitalApiFactory = factory({
  hospitals: (latitude?: number, longitude?: number, search?: string, page?: number) =>
    get<ApiEnvelope<HospitalRecord[]>>('/hospitals', {
      query: [
        ['latitude', latitude, 'given'],
        ['longitude', longitude, 'given'],
        ['page', page, 'given'],
        ['search', search, 'given'],
      ],
    }),
  /** `day` is an English weekday in lower case, `time` an hour ("09:00"). */
  hospitalList: (
    latitude: Degrees,
    longitude: Degrees,
    radius?: number,
    day?: string,
    time?: string,
    specialties?: string,
    hospitalType?: string,
  ) =>
    get<ApiEnvelope<HospitalRecord[]>>('/hospital_list', {
      query: [
        ['latitude', latitude],
        ['longitude', longitude],
        ['radius', radius, 'given'],
        ['day', day, 'given'],
        ['time', time, 'given'],
        ['hospital_speciality', specialties, 'given'],
        ['hospital_type', hospitalType, 'given'],
      ],
    }),
  getDoctorList: (token: Token, hospitalId: Id) =>
    get<ApiEnvelope<DoctorRecord[]>>(path`/hospitals/${hospitalId}/doctor_list`, {
      headers: tokenIfGiven(token),
    }),
});

export const DrugstoreApiFactory = factory({
  drugstoreListDrugstores: (latitude: Degrees, longitude: Degrees) =>
    get<ApiEnvelope<DrugstoreRecord[]>>('/drug_stores', {
      need: [
        ['latitude', latitude, 'Required parameter latitude was null or undifined when calling doctors.'],
        ['longitude', longitude, 'Required parameter longitude was null or undifined when calling doctors.'],
      ],
      query: [
        ['latitude', latitude],
        ['longitude', longitude],
      ],
    }),
});

export const KakaritsukeByouinApiFactory = factory({
  getKakaritsukeByouins: (token: Token) => get('/kakaritsuke_byouins', { headers: tokenIfGiven(token) }),
});

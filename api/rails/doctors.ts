import { get, path, put } from '../client/call';
import { factory } from '../client/factory';
import type { HospitalRecord } from './hospitals';
import { json, tokenIfSet, type ApiEnvelope, type Id, type Token } from './rows';

/** What the lists say of a doctor. */
export interface DoctorSummary {
  id: number;
  first_name: string;
  last_name: string;
  profile_image?: string;
  specialities?: { name: string }[];
  /** Average of the reviews; an empty text without any. */
  ratting_new?: number | string;
  /** Answered consultations. */
  patient_count?: number;
  fav_count?: number;
  /** A favourite of the user. */
  is_fav?: boolean;
}

export type DoctorRecord = DoctorSummary & {
  license_acquisition_year?: number | string;
  /** A word from the doctor. */
  note?: string;
  /** An empty record when there is none. */
  hospital?: Partial<HospitalRecord>;
  qualification_visible?: boolean;
  qualification?: string;
  school_visible?: boolean;
  gradualtion_school_name?: string;
  work_visible?: boolean;
  work_histories?: { name: string }[];
  /** Points; an empty text when the doctor cannot be nominated. */
  nomination_fee?: number | string;
};

export interface DoctorReview {
  /** `q_type`: 0 a rating, 1 a comment. */
  doctor_feed_back_answers: { q_type: number; answer_rate?: number | null; answer_text?: string | null }[];
}

export type DoctorSort = 'rank' | 'fav' | 'patient' | 'latest';

export interface ConsultationPriceTier {
  id: number;
  total_fee: number;
  /** 0: any doctor */
  doctor_minimum_rating: number;
  /** 1 low, 2 medium */
  priority: number;
}

const needId = (id: Id | null | undefined, operation: string): [string, unknown, string][] => [
  ['id', id, `Required parameter doctorId was null or undefined when calling ${operation}.`],
];

export const DoctorsApiFactory = factory({
  doctorListDoctors: (
    token: Token,
    page: number,
    favoritesOnly?: boolean,
    gender?: number,
    specialtyIds?: readonly number[],
    sort?: DoctorSort,
  ) =>
    get<ApiEnvelope<DoctorSummary[]>>('/doctors', {
      need: [['page', page, 'Required parameter page was null or undifined when calling doctors.']],
      query: [
        ['page', page],
        ['isFav', favoritesOnly ? 1 : 0, 'truthy'],
        ['gender', gender, 'given'],
        ['speciality_ids[]', specialtyIds, 'given'],
        ['rank_by', sort, 'given'],
      ],
      headers: tokenIfSet(token),
    }),
  homeScreenDoctors: (token: Token) =>
    get<ApiEnvelope<DoctorSummary[]>>('/home_screen_doctors', { headers: tokenIfSet(token) }),
  doctorGetDoctor: (token: Token, id: Id) =>
    get<ApiEnvelope<DoctorRecord>>(path`/doctors/${id}`, {
      need: needId(id, 'doctorGetDoctorProfile'),
      headers: tokenIfSet(token),
    }),
  getConsultationPrice: (token: Token) =>
    get<ApiEnvelope<{ answers: ConsultationPriceTier[] }>>('/consultation_points?conten', {
      headers: tokenIfSet(token),
    }),
  getFevoriteDoctor: (token: Token) =>
    get<ApiEnvelope<{ fav_doctor_count: number }>>('/fav_doctor_count', { headers: tokenIfSet(token) }),
  doctorGetDoctorFeedBacks: (token: Token, id: Id) =>
    get<ApiEnvelope<{ feed_backs?: DoctorReview[] }>>(path`/doctors/${id}/feed_back`, {
      need: needId(id, 'doctorGetDoctorProfile'),
      headers: tokenIfSet(token),
    }),
  /** Switches the mark: a second call takes it away again. */
  doctorPutFavorite: (token: Token, id: Id) =>
    put<ApiEnvelope>(path`/doctors/${id}/add_to_favorite`, {
      need: needId(id, 'doctorPutFavorite'),
      headers: { ...tokenIfSet(token), ...json },
      body: { text: '' },
      direct: true,
      once: 'favorite',
    }),
});

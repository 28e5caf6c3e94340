import { del, get, path, post, put } from '../client/call';
import { factory } from '../client/factory';
import type { CompanyDetail, SuperCityRecord } from './patientModel';
import {
  json,
  tokenAlways,
  tokenGiven,
  tokenIfGiven,
  tokenIfSet,
  type ApiEnvelope,
  type Id,
  type Token,
} from './rows';

/** The account that a token belongs to. */
export interface CurrentUser {
  id: number;
  authentication_token?: string;
  patients?: { id: number }[];
  super_city?: SuperCityRecord | null;
  is_user_sso?: boolean;
  company_id?: number;
  company_detail?: CompanyDetail;
  sso_cities?: { sso_city_id: number; sso_city_name: string; linked: boolean }[];
}

export type UserReply = ApiEnvelope<{ user: CurrentUser }>;

/** The account's organisation and its points balance. */
export interface UserStatus {
  /** Without an `id` when the account belongs to no organisation. */
  company?: {
    id?: number;
    name?: string;
    company_type_id?: number;
    company_code?: string;
    company_ipad_user?: boolean;
    health_check?: boolean;
    home_patient_consultation?: boolean;
  };
  designation?: string;
  /** 1 membership requested, 2 approved */
  status?: number;
  c_department?: unknown;
  company_ipad_user?: boolean;
  available_referral_points_new: number;
  /** `company_user`: what the organisation pays of a consultation. */
  consultation?: { company_user?: number };
  message?: string;
}

type PasswordReset = { mobile_number?: string; is_admin?: boolean; patient_id?: Id };

/** Where a path takes a user's id, it is that of the account owner's patient record. */
export const UsersApiFactory = factory({
  getFavDoctorCount: (token: Token) => get('/fav_doctor_count', { headers: tokenAlways(token, json) }),
  getUser: (token: Token) => get<UserReply>('/users', { headers: tokenAlways(token, json) }),
  postVerifyPassowrd: (token: Token, body?: object) =>
    post('/verify_password', { headers: tokenAlways(token), body: { json: body }, repeats: true }),
  signIn: (credentials: { login?: string; password: string }) =>
    post<UserReply>('/users/sign_in', { body: { json: credentials }, repeats: true }),
  putUserChangeEmail: (token: Token, ownerId: Id, change: { current_password: string; email: string }) =>
    put<ApiEnvelope>(path`/users/${ownerId}/change_email`, {
      need: tokenGiven(token),
      headers: tokenAlways(token),
      body: { json: change },
      once: 'email',
    }),
  postChangeMobile: (token: Token, change: { current_password: string; new_mobile_number: string }) =>
    post<ApiEnvelope>('/change_mobile_requests', {
      need: tokenGiven(token),
      headers: tokenAlways(token),
      body: { json: change },
      once: 'code',
    }),
  putChangeMobileResendOtp: (token: Token, resend: { mobile_number: string }) =>
    put<ApiEnvelope>('/change_mobile_requests/resend_otp', {
      need: tokenGiven(token),
      headers: tokenAlways(token),
      body: { json: resend },
      once: 'code',
    }),
  putVerifyOtpChangeMobile: (token: Token, verification: { mobile_number: string; otp: string }) =>
    put<ApiEnvelope>('/verify_otp_change_mobile', {
      need: tokenGiven(token),
      headers: tokenAlways(token),
      body: { json: verification },
      once: 'mobileNumber',
    }),
  checkUserStatus: (token: Token) =>
    get<ApiEnvelope<UserStatus>>('/check_user_status', {
      need: [['authorization', token]],
      headers: tokenIfSet(token),
    }),
  postUser: (form: FormData) => post<UserReply>('/users', { body: { form }, once: 'account' }),
  sendOneTimePasswords: (request: { mobile_number?: string }) =>
    post<ApiEnvelope<{ email: string }>>('/send_one_time_passwords', {
      body: { json: request },
      once: 'code',
    }),
  postUserPassword: (request: PasswordReset) =>
    post<ApiEnvelope>('/users/password', { body: { json: request }, once: 'code' }),
  putUserPassword: (reset: {
    mobile_number?: string;
    password: string;
    password_confirmation: string;
    reset_password_token?: string;
  }) => put<ApiEnvelope>('/users/password', { body: { json: reset }, once: 'password' }),
  putUserPasswordChange: (
    token: Token,
    change: { current_password: string; password: string; password_confirmation: string },
  ) => put<UserReply>('/users', { headers: tokenAlways(token), body: { json: change }, once: 'password' }),
  signOut: (token: Token) => del('/users/sign_out', { headers: tokenAlways(token, json), repeats: true }),
  checkPendingConsultations: (token: Token, ownerId: Id) =>
    get<ApiEnvelope<{ pending: boolean }>>(path`/users/${ownerId}/check_pending_consultation`, {
      headers: tokenIfGiven(token),
    }),
  /** `reason_commnet` is the server's spelling. */
  deleteUser: (
    token: Token,
    ownerId: Id,
    withdrawal: { current_password: string; reason_commnet: string | null },
  ) =>
    del<ApiEnvelope>(path`/users/${ownerId}`, {
      headers: tokenIfSet(token),
      body: { json: withdrawal },
      once: 'withdrawal',
    }),
});

import { type CurrentUser, type UserReply } from '@/api/rails/users';
import { bodyOnly, get, path, post, put } from '../client/call';
import { factory } from '../client/factory';
import { json, tokenAlways, tokenIfGiven, tokenIfSet, type ApiEnvelope, type Id, type Token } from './rows';

type CodeCheck = { mobile_number?: string; otp: string; app_language_id: string };

export const TempUserRegistrationsApiFactory = factory({
  tempUserRegistrations: (registration: { mobile_number: string; login_user_type: 'exist' | 'new' }) =>
    post<ApiEnvelope<{ is_verified: boolean }>>('/temp_user_registrations', {
      body: { json: registration },
      // A log-in looks for the number, a sign-up sends a code there.
      ...(registration.login_user_type === 'exist' ? { repeats: true } : { once: 'code' }),
    }),
  verifyOtp: (check: CodeCheck) =>
    put<ApiEnvelope>('/temp_user_registrations/verify_otp', { body: { json: check }, repeats: true }),
  resendOtp: (resend: { mobile_number?: string }) =>
    put<ApiEnvelope>('/temp_user_registrations/resend_otp', { body: { json: resend }, once: 'code' }),
});

export const VerifyPasswordTokenApiFactory = factory({
  putVerifyPasswordToken: (check: {
    mobile_number?: string;
    reset_password_token: string;
    app_language_id: string;
  }) => put<ApiEnvelope>('/verify_password_token', { body: { json: check }, repeats: true }),
});

export const VoiceCallApiFactory = factory({
  voiceCall: (request: { mobile_number?: string; type: 'registration' | 'password' | 'change_mobile' }) =>
    get<ApiEnvelope>('/voice_call', {
      query: [
        ['mobile_number', request.mobile_number, 'given'],
        ['type', request.type, 'given'],
      ],
      once: 'code',
    }),
});

export const VerifyCodeApiFactory = factory({
  verifyCode: (token: Token, code: string) =>
    get('/verify_code', { query: [['uniq_code', code, 'given']], headers: tokenIfGiven(token) }),
});

/** How far the consent to share a municipal identity with the app has come. */
export const CityOSOTPState = { NOT_OTP: 'not_opted_in', OPTED: 'opted_in', LINKED: 'linked' } as const;

/** Whether an account of the app stands behind a municipal identity. */
export const CityOSUserStatus = { CREATED: 'created', NOT_CREATED: 'not_created', LINKED: 'linked' } as const;

/** The identity record with which a municipality's provider answers a sign-in. */
export interface CityOSAuthResult {
  /** Where the person consents to sharing the identity, while that has not happened yet. */
  optin_url?: string;
  authentication_token?: string;
  uniq_id?: string;
  sub?: string;
  sso_city_id?: number | string;
  super_city_id?: number | string;
  first_name?: string;
  last_name?: string;
  email?: string;
  gender?: number | string;
  date_of_birth?: string;
}

export type CityOSAuthReply = ApiEnvelope<CityOSAuthResult> & {
  state?: (typeof CityOSOTPState)[keyof typeof CityOSOTPState];
  user_status?: (typeof CityOSUserStatus)[keyof typeof CityOSUserStatus];
  error?: string;
};

interface CityOSAuthorization {
  /** The session token, when an identity is linked to a signed-in account. */
  userToken?: Token;
  appType: 'native';
  /** "login:" or "link:" and the state of the sign-in in the browser. */
  state: string;
  code: string;
  code_verifier?: string;
  nounce: string;
}

/** Sign-in by an employer's identity provider (main API) and by a municipality's (sign-in API). */
export const LoginSSOFactory = factory({
  validateEmailSSO: (check: { email: string; app_language_id: string }) =>
    bodyOnly(
      get<ApiEnvelope<{ provider_name: string }>>('validate_domain', {
        query: [
          ['email', check.email, 'set'],
          ['app_language_id', check.app_language_id, 'set'],
        ],
        headers: json,
        direct: true,
      }),
    ),
  checkUserSSO: (providerToken: Token, domainType: string | undefined) =>
    get<ApiEnvelope<{ user: CurrentUser; provider: { company_id?: number; company_type?: string } }>>(
      path`check_user?domain_type=${domainType}`,
      { headers: { 'ACCESS-TOKEN': providerToken, ...json }, direct: true },
    ),
  registerSSO: (providerToken: Token, form: FormData) =>
    post<UserReply>('user_ssos', {
      headers: { 'ACCESS-TOKEN': String(providerToken) },
      body: { form },
      direct: true,
      once: 'account',
    }),
  /** Status 1: a member of the partner organisation; 0: not a member; 2: the account is not verified. */
  verifyVeltoUser: (token: Token) =>
    bodyOnly(get<ApiEnvelope>('verify_velto_user', { headers: tokenAlways(token, json) })),
  getListCitiesOS: () =>
    get<ApiEnvelope<{ id: number; display_name: string }[]>>('sso_cities', { headers: json }),
  getSSOCitiesUrl: (cityId: Id, purpose: 'login' | 'link') =>
    get<ApiEnvelope<{ url: string; type: string }>>(path`sso_cities/${cityId}/url`, {
      query: [['type', purpose, 'given']],
      headers: json,
    }),
  getSSOCitiesRetrieve: (cityId: Id, state: string, token?: Token) =>
    get<CityOSAuthReply>(path`sso_cities/${cityId}/users/retrieve`, {
      query: [['state', state, 'given']],
      headers: { ...tokenIfSet(token || undefined), 'X-App-Type': 'native', ...json },
    }),
  postCityOSUser: (user: Omit<CityOSAuthResult, 'optin_url' | 'authentication_token'>) =>
    post<UserReply>('/users', { body: { json: user }, once: 'account' }),
  postSSOCitiesAuth: (cityId: Id, authorization: CityOSAuthorization) =>
    post<CityOSAuthReply>(path`sso_cities/${cityId}/auth`, {
      query: [
        ['state', authorization.state, 'given'],
        ['code', authorization.code, 'given'],
        ['code_verifier', authorization.code_verifier, 'given'],
        ['nounce', authorization.nounce, 'given'],
      ],
      headers: { ...tokenIfSet(authorization.userToken), 'X-App-Type': authorization.appType, ...json },
      repeats: true,
    }),
});

export const LoginNonSSOFactory = factory({
  validateDomainNonSSO: (check: { email: string }) =>
    bodyOnly(
      get<ApiEnvelope>('validate_domain_non_sso', {
        query: [['email', check.email, 'set']],
        headers: json,
        direct: true,
      }),
    ),
});

export const GetUserIdApiFactory = factory({
  getUserId: (token: Token) =>
    get<ApiEnvelope<{ user_id: Id }>>('/user_id_finders', { headers: tokenIfGiven(token) }),
});

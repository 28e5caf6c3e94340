import type { CityOSAuthResult } from '@/api/rails/signIn';
import { createStore } from '@/app/stores/createStore';

/** What a person has entered of an account that is being created, from screen to screen. Never stored. */
export interface RegistrationState {
  authId?: string;
  mobileNumber?: string;
  /** The accepted one-time code; the password reset sends it as its token. */
  code?: string;
  firstName?: string;
  lastName?: string;
  birthday?: string;
  gender?: number;
  email?: string;
  password?: string;
  isOrganization?: boolean;
  domainType?: string;
  companyId?: number;
  companyType?: string;
  companyCode?: string;
  /** True while the account of a municipal-ID user is being created. */
  isCityOS?: boolean;
  sso_token?: string;
  authState?: string;
  cityOSAuthData?: CityOSAuthResult;
}

type Fields<K extends keyof RegistrationState> = Pick<RegistrationState, K>;

export type RegistrationAction =
  | { type: 'INIT' | 'RESET_CITY_OS' }
  | ({ type: 'UPDATE_EMAIL_CITY_OS' } & Fields<'email'>)
  | ({ type: 'UPDATE_INFO_CITY_OS' } & Fields<
      | 'sso_token'
      | 'authState'
      | 'cityOSAuthData'
      | 'firstName'
      | 'lastName'
      | 'email'
      | 'gender'
      | 'birthday'
    >)
  | ({ type: 'UPDATE_IS_ORGANIZATION' } & Fields<'isOrganization'>)
  | ({ type: 'UPDATE_AUTH_ID' } & Fields<'authId'>)
  | ({ type: 'UPDATE_MOBILE_NUMBER' } & Fields<'mobileNumber'>)
  | ({ type: 'UPDATE_CODE' } & Fields<'code'>)
  | ({ type: 'UPDATE_NAME' } & Fields<'firstName' | 'lastName'>)
  | ({ type: 'UPDATE_PASSWORD' } & Fields<'email' | 'password'>)
  | ({ type: 'UPDATE_PROFILE' } & Fields<'birthday' | 'gender'>)
  | ({ type: 'UPDATE_SSO_INFO' } & Fields<
      'domainType' | 'companyId' | 'companyType' | 'companyCode' | 'email'
    >);

const initialRegistration: RegistrationState = { isOrganization: false, isCityOS: false };

export function registrationReducer(state: RegistrationState, action: RegistrationAction): RegistrationState {
  switch (action.type) {
    case 'INIT':
      return initialRegistration;
    case 'UPDATE_EMAIL_CITY_OS':
      return { ...state, email: action.email };
    case 'UPDATE_INFO_CITY_OS':
      return {
        ...state,
        sso_token: action.sso_token,
        authState: action.authState,
        cityOSAuthData: action.cityOSAuthData,
        firstName: action.firstName,
        lastName: action.lastName,
        email: action.email,
        gender: action.gender,
        birthday: action.birthday,
        isCityOS: true,
      };
    case 'RESET_CITY_OS':
      return {
        ...state,
        isCityOS: false,
        sso_token: undefined,
        cityOSAuthData: undefined,
        email: undefined,
        firstName: undefined,
        lastName: undefined,
        birthday: undefined,
        gender: undefined,
      };
    case 'UPDATE_IS_ORGANIZATION':
      return { isOrganization: action.isOrganization };
    case 'UPDATE_AUTH_ID':
      return { ...state, authId: action.authId };
    case 'UPDATE_MOBILE_NUMBER':
      return { ...state, mobileNumber: action.mobileNumber };
    case 'UPDATE_CODE':
      return { ...state, code: action.code };
    case 'UPDATE_NAME':
      return { ...state, firstName: action.firstName, lastName: action.lastName };
    case 'UPDATE_PASSWORD':
      return { ...state, email: action.email, password: action.password };
    case 'UPDATE_PROFILE':
      return { ...state, birthday: action.birthday, gender: action.gender };
    case 'UPDATE_SSO_INFO':
      return {
        ...state,
        domainType: action.domainType,
        companyId: action.companyId,
        companyType: action.companyType,
        companyCode: action.companyCode,
        email: action.email,
      };
    default:
      return state;
  }
}

export const {
  Context: RegistrationContext,
  Provider: RegistrationProvider,
  useStore: useRegistration,
  useDispatch: useRegistrationDispatch,
} = createStore(registrationReducer, initialRegistration);

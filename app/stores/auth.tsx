import { set_patientId } from '@/api/client/netErrorLog';
import type { SuperCityRecord } from '@/api/rails/patientModel';
import type { CurrentUser } from '@/api/rails/users';
import { createStore } from './createStore';

/** The sign-in session, saved on the device after every change. */
export interface AuthState {
  /** False until the stored session has been read. */
  initialized: boolean;
  mobileNumber?: string;
  token?: string;
  authId?: string | number;
  /** The account owner. */
  patientId?: number;
  /** True when a sign-in screen opened the session in this run of the app. */
  fromAuthFlow?: boolean;
  screenName?: string;
  domainType?: string;
  company_id?: number;
  companyType?: string;
  companyCode?: string;
  /** The notification step of the sign-in flow is pending. */
  flagNeedDisplayNotificationScreen?: boolean;
  /** The organisation step of the sign-in flow is pending. */
  flagAuthIsProcessing?: boolean;
  super_city?: SuperCityRecord | null;
  currentUser?: CurrentUser;
  /** The user belongs to the partner organisation. */
  isVeltoUser?: boolean;
  isSSOUser?: boolean;
  /** The back-swipe gesture of online medical care is on. */
  swipeToBack?: boolean;
}

/** The fields of a session that a sign-in sets; those that it leaves out end up absent. */
export type Session = Omit<AuthState, 'initialized' | 'mobileNumber' | 'currentUser' | 'swipeToBack'>;

export type AuthAction =
  /** `renews` is the token of a session that this one continues: once that has ended, none begins. */
  | ({ type: 'LOG_IN'; renews?: string } & Session)
  | { type: 'LOG_OUT' }
  | { type: 'UPDATE_MOBILE_NUMBER'; mobileNumber: string }
  | { type: 'UPDATE_AUTH_ID'; authId: string | number }
  | { type: 'UPDATE_SUPER_CITY_CODE'; super_city?: SuperCityRecord | null }
  | { type: 'UPDATE_SWIPE_TO_BACK'; swipeToBack: boolean }
  | { type: 'UPDATE_USER'; currentUser: CurrentUser; isSSOUser?: boolean }
  | { type: 'UPDATE_NOTIFICATION_SCREEN_STATUS'; flagNeedDisplayNotificationScreen: boolean }
  | { type: 'UPDATE_AUTH_PROCESSING'; flagAuthIsProcessing: boolean };

/** A session opened in this run counts once the last steps of the sign-in flow are done. */
export function isSignedIn(state: AuthState): boolean {
  const { token, fromAuthFlow, flagAuthIsProcessing, flagNeedDisplayNotificationScreen } = state;
  return Boolean(token) && !(fromAuthFlow && (flagAuthIsProcessing || flagNeedDisplayNotificationScreen));
}

export const initialAuthState: AuthState = { initialized: false };

export function authReducer(state: AuthState, action: AuthAction): AuthState {
  switch (action.type) {
    case 'LOG_IN':
      if (action.renews && action.renews !== state.token) return state;
      set_patientId(action.patientId);
      return {
        initialized: true,
        token: action.token,
        authId: action.authId,
        patientId: action.patientId,
        fromAuthFlow: action.fromAuthFlow,
        screenName: action.screenName,
        isVeltoUser: action.isVeltoUser,
        isSSOUser: action.isSSOUser,
        company_id: action.company_id,
        companyType: action.companyType,
        companyCode: action.companyCode,
        domainType: action.domainType,
        flagNeedDisplayNotificationScreen: action.flagNeedDisplayNotificationScreen,
        flagAuthIsProcessing: action.flagAuthIsProcessing,
        super_city: action.super_city,
      };
    case 'LOG_OUT':
      return { initialized: true, fromAuthFlow: false };
    case 'UPDATE_MOBILE_NUMBER':
      return { initialized: true, mobileNumber: action.mobileNumber };
    case 'UPDATE_AUTH_ID':
      return { ...state, authId: action.authId };
    case 'UPDATE_SUPER_CITY_CODE':
      return { ...state, super_city: action.super_city };
    case 'UPDATE_SWIPE_TO_BACK':
      return { ...state, swipeToBack: action.swipeToBack };
    case 'UPDATE_USER':
      // A reply that comes after the log-out would store its token on the device again.
      if (!state.token) return state;
      return {
        ...state,
        currentUser: action.currentUser,
        isSSOUser: action.isSSOUser ?? state.isSSOUser,
      };
    case 'UPDATE_NOTIFICATION_SCREEN_STATUS':
      return { ...state, flagNeedDisplayNotificationScreen: action.flagNeedDisplayNotificationScreen };
    case 'UPDATE_AUTH_PROCESSING':
      return { ...state, flagAuthIsProcessing: action.flagAuthIsProcessing };
    default:
      return state;
  }
}

export const {
  Context: AuthContext,
  Provider: AuthProvider,
  useStore: useAuth,
  useDispatch: useAuthDispatch,
} = createStore(authReducer, initialAuthState, {
  afterLogOut: (state) => authReducer(state, { type: 'LOG_OUT' }),
});

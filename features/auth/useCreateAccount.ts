import { useRef, useState } from 'react';
import { Unanswered } from '@/api/client/Unanswered';
import { tavroRailsApi } from '@/api/rails';
import { recordEvent } from '@/app/attributionEvents';
import { wordOf } from '@/app/reply';
import { useStartSession } from '@/app/session/useStartSession';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { keepSignInTime } from './signInRecords';
import { useRegistration, type RegistrationState } from './store';

function signUpForm(account: RegistrationState) {
  const form = new FormData();
  form.append('first_name', account.firstName ?? '');
  form.append('last_name', account.lastName ?? '');
  form.append('gender', String(account.gender ?? ''));
  form.append('date_of_birth', account.birthday ?? '');
  form.append('domain_type', account.domainType ?? '');
  form.append('company_type', account.companyType ?? '');
  if (account.domainType !== 'velto') {
    // The server expects this of every account, one with a password included.
    form.append('is_user_sso', 'true');
    form.append('email', account.email ?? '');
  }
  return form;
}

/**
 * Creates the account from what the sign-up has collected, and starts its session. With an identity provider's
 * `accessToken` it is the account of someone with a business address, else one with a number and a password.
 */
export function useCreateAccount(accessToken?: string) {
  const { state: account } = useRegistration();
  const { mobileNumber } = useAuth().state;
  const startSession = useStartSession();
  const [step, setStep] = useState<'sending' | 'refused'>();

  const isUncertain = useRef(false);
  /** After a lost reply the refusal is that of the account which exists by then. */
  const showRefusal = (reason?: string) => {
    setStep('refused');
    showAlert(
      reason || IMLocalized('txt_regist_fail'),
      isUncertain.current ? IMLocalized('txt_unanswered_account') : undefined,
    );
  };

  async function createWithPassword(mobile: string) {
    const form = signUpForm(account);
    form.append('mobile_number', mobile);
    form.append('email', account.email ?? '');
    form.append('password', account.password ?? '');
    form.append('password_confirmation', account.password ?? '');

    const { status, message, result } = wordOf(await tavroRailsApi.users.postUser(form));
    if (!status || !result) return showRefusal(message);
    await startSession(result.user, {
      screenName: 'Registration',
      isSSOUser: false,
      flagNeedDisplayNotificationScreen: true,
    });
  }

  async function createWithProvider(token: string) {
    const { status, message, result } = wordOf(
      await tavroRailsApi.loginSSO.registerSSO(token, signUpForm(account)),
    );
    if (!status || !result) return showRefusal(message);
    recordEvent('_RegistrationSuccess');

    // The app looks the user's id up by itself.
    const session = { authId: undefined, screenName: 'Registration' };
    if (account.domainType === 'velto') {
      return startSession(result.user, { ...session, isSSOUser: false });
    }
    await keepSignInTime();
    await startSession(result.user, {
      ...session,
      isVeltoUser: false,
      isSSOUser: true,
      domainType: account.domainType,
      company_id: account.companyId,
      companyType: account.companyType,
      companyCode: result.user.company_detail?.company_code,
      flagNeedDisplayNotificationScreen: true,
      flagAuthIsProcessing: true,
    });
  }

  /** Once a reply is there the screen stays busy: another tap would ask for a second account. */
  async function createAccount() {
    if (!accessToken && !mobileNumber) return showAlert(IMLocalized('txt_regist_fail'));
    setStep('sending');
    try {
      await (accessToken ? createWithProvider(accessToken) : createWithPassword(mobileNumber!));
    } catch (error) {
      isUncertain.current ||= error instanceof Unanswered;
      showRequestError(error);
      setStep(undefined);
    }
  }

  return { isBusy: step !== undefined, isSending: step === 'sending', createAccount };
}

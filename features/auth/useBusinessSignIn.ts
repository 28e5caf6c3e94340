import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { CurrentUser } from '@/api/rails/users';
import { openRoute } from '@/app/navigation';
import { useStartSession } from '@/app/session/useStartSession';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { analytics } from '@/platform/analytics';
import { settings } from '@/settings';
import { LoginManager } from './oauth/LoginManager';
import { keepSignInTime } from './signInRecords';
import { useRegistrationDispatch } from './store';

interface Provider {
  company_id?: number;
  company_type?: string;
}

/**
 * The sign-in with a business address at the employer's identity provider. It leads to the person's account or to the
 * making of one.
 */
export function useBusinessSignIn() {
  const { isFocused } = useNavigation();
  const dispatch = useRegistrationDispatch();
  const startSession = useStartSession();
  const [isBusy, run] = useBusy();
  /** What is wrong with the address */
  const [error, setError] = useState('');

  async function signIn(email: string) {
    setError('');
    if (!email) return setError(IMLocalized('str_enterEmail'));
    const domain = await tavroRailsApi.loginSSO.validateEmailSSO({
      email,
      app_language_id: IMLocalized('txt_language'),
    });
    // Whoever went elsewhere meanwhile stays there.
    if (!isFocused()) return;
    // An empty answer knows no provider, either.
    if (domain?.status !== 1) return setError(IMLocalized('str_notoSsoEmail'));
    const providerName = domain.result?.provider_name;

    const manager = new LoginManager();
    const accessToken = await (providerName === 'google' ? manager.googleAuth() : manager.azureAuth());
    if (!accessToken) return;

    const { data } = await tavroRailsApi.loginSSO.checkUserSSO(accessToken, providerName);
    if (!isFocused()) return;
    const { user, provider } = data.result ?? {};
    const [name, host = name] = email.split('@');
    const isPartner = host === settings.partnerEmailDomain;
    if (data.status !== 0) {
      if (!user?.authentication_token) return showAlert(IMLocalized('txt_loginFailureTitle'), data.message);
      return isPartner ? enterPartnerAccount(user) : enterAccount(user, provider);
    }
    // Another address may have begun a sign-up here before.
    dispatch({ type: 'INIT' });
    dispatch(
      isPartner
        ? { type: 'UPDATE_SSO_INFO', domainType: 'velto' }
        : {
            type: 'UPDATE_SSO_INFO',
            domainType: providerName,
            companyId: provider?.company_id,
            companyType: provider?.company_type,
            email,
          },
    );
    openRoute('Auth/NameRegistration', { accessToken });
  }

  // The app looks the user's id and record up by itself.
  const lookedUp = { authId: undefined, setsUser: false };

  async function enterPartnerAccount(user: CurrentUser) {
    analytics.setUser(String(user.patients?.[0]?.id ?? 0));
    await startSession(user, { ...lookedUp, screenName: 'PasswordScreen', isSSOUser: user.is_user_sso });
  }

  async function enterAccount(user: CurrentUser, provider: Provider = {}) {
    await keepSignInTime();
    await startSession(user, {
      ...lookedUp,
      screenName: 'ValidateSSO',
      isVeltoUser: false,
      isSSOUser: true,
      company_id: provider.company_id,
      companyType: provider.company_type,
      companyCode: user.company_detail?.company_code,
      flagNeedDisplayNotificationScreen: true,
      flagAuthIsProcessing: false,
    });
  }

  return { signIn: (email: string) => run(() => signIn(email)), isBusy, error };
}

import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { browser } from '@/platform/browser';
import { authorize, type OAuthProvider } from '@/platform/oauth';
import { googleAccount, microsoftAccount, msalConfig } from './providers';
import { buildQueryString } from './query';

/** Errors of a provider may quote an address with tokens in it: only their message is logged. */
const log = (title: string, error: unknown) =>
  console.warn(title, error instanceof Error ? error.message : 'unknown');

function tellFailure(title: string, error: unknown) {
  log(title, error);
  showAlert(IMLocalized('txt_loginFailureTitle'), IMLocalized('txt_signInPageFailed'));
}

/** Sends people to the phone's app before they sign in at a page from which nobody comes back. */
function leadsBack(address: string) {
  const leads = browser.leadsBack(address);
  if (!leads) showAlert(IMLocalized('txt_signInNeedsApp'));
  return leads;
}

async function signIn(provider: OAuthProvider) {
  try {
    if (!leadsBack(provider.issuer)) return;
    return await authorize(provider);
  } catch (error) {
    tellFailure('Authentication error:', error);
  }
}

function cityAuthorizationUrl(endpoint: string, state: string, prompt: string) {
  if (!state) throw new Error('Cannot make request URL without a valid `state` loaded');
  const query = buildQueryString({
    prompt,
    redirect_uri: msalConfig.redirectUri.toLowerCase(),
    client_id: msalConfig.clientId,
    response_type: 'code',
    state,
    scope: msalConfig.scopes.join(' '),
  });
  return `${endpoint}?${query}`;
}

type CitySession = { type: 'success' | 'cancel'; params: Record<string, string> };

/** Signs in at outside identity providers, in the system's browser. No method throws. */
export class LoginManager {
  /** The access token of a Microsoft account; nothing when the person leaves or the sign-in fails. */
  async azureAuth() {
    return (await signIn(microsoftAccount))?.accessToken;
  }

  /** The id token of a Google account; nothing when the person leaves or the sign-in fails. */
  async googleAuth() {
    return (await signIn(googleAccount))?.idToken;
  }

  /** Opens a city's sign-in, whose outcome comes to the app as a link (`browser.onUrl`). */
  async azureAuthCityOS(authorizationEndpoint: string, state: string) {
    try {
      const url = cityAuthorizationUrl(authorizationEndpoint, state, 'select_account');
      if (!leadsBack(url)) return;
      await browser.openAuthSession(url, msalConfig.redirectUri);
    } catch (error) {
      tellFailure('Authentication cityOS error:', error);
    }
  }

  /** Runs a city's sign-in to its end and gives what the provider sent back, `state` and `code` among it. */
  async authCityOS(authorizationEndpoint: string, state: string): Promise<CitySession | undefined> {
    try {
      const url = cityAuthorizationUrl(authorizationEndpoint, state, 'login');
      if (!leadsBack(url)) return;
      const session = await browser.openAuthSession(url, msalConfig.redirectUri.toLowerCase());
      if (session.type === 'cancel') return { type: 'cancel', params: {} };
      return { type: 'success', params: Object.fromEntries(new URL(session.url).searchParams) };
    } catch (error) {
      tellFailure('Authentication cityOS error:', error);
    }
  }

  async logoutCityOS() {
    const back = encodeURIComponent(msalConfig.redirectUri);
    const url = `${msalConfig.end_session_endpoint}?post_logout_redirect_uri=${back}&prompt=logout`;
    try {
      return (await browser.openAuthSession(url, msalConfig.redirectUri)).type === 'success';
    } catch (error) {
      log('Error logoutCityOS:', error);
      return false;
    }
  }

  /** Opens the page on which a person consents to sharing the city's identity; false when it does not open. */
  async otpCityOS(optinUrl: string) {
    try {
      // The provider expects the address unencoded.
      await browser.openSystem(`${optinUrl}&redirectUrl=${msalConfig.optRedirectUri}&prompt=login`);
      return true;
    } catch (error) {
      log('Error otpCityOS:', error);
      return false;
    }
  }
}

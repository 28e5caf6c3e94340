import { useEffect, useEffectEvent, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { CityOSOTPState, type CityOSAuthReply } from '@/api/rails/signIn';
import { oneAtATime } from '@/app/oneAtATime';
import { cityKey, cityStateKey, codeKey } from '@/app/session/cityTrip';
import { showRequestError } from '@/app/showRequestError';
import { showAlert } from '@/platform/alert';
import { browser } from '@/platform/browser';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { LoginManager } from './oauth/LoginManager';
import { msalConfig } from './oauth/providers';
import { getQueryParam } from './oauth/query';

export const cityAlerts = {
  linkFailed: 'リンクエラー',
  linkedElsewhere: 'この cityOS アカウントはすでに別のアカウントにリンクされています。',
};

export interface CityAnswer {
  reply: CityOSAuthReply;
  /** State and code of the round trip */
  state: string;
  code: string;
  /** True when the person has just agreed to share their identity */
  hasConsented: boolean;
}

interface Options {
  /** To sign in with the identity, or to link it to the account whose session `token` belongs to. */
  purpose: 'login' | 'link';
  token?: string;
  onAnswer: (answer: CityAnswer) => Promise<void> | void;
}

/**
 * The way to a city's identity provider and back, twice where the person has yet to agree to share their identity.
 * What it takes to go on waits in the device's storage meanwhile.
 */
export function useCityIdentity({ purpose, token, onAnswer }: Options) {
  const [tasks, setTasks] = useState(0);
  const [answerAlone] = useState(oneAtATime);

  /** The provider's answer arrives while its page still counts as open, so tasks may overlap. */
  async function run(task: () => Promise<unknown>) {
    setTasks((count) => count + 1);
    try {
      await task();
    } catch (error) {
      showRequestError(error);
    }
    setTasks((count) => count - 1);
  }

  const start = (cityId: number) =>
    run(async () => {
      const [{ data }, { generateState }] = await Promise.all([
        tavroRailsApi.loginCityOS.getSSOCitiesUrl(cityId, purpose),
        import('./oauth/secrets'),
      ]);
      const url = data?.result?.url;
      if (!url) {
        return showAlert(`CityOS get url ::${cityId} is ${data?.result ? 'null' : 'not response data'}.`);
      }
      // Android shows a page that is still open in place of a new one, even after it has ended the app: the answer then
      // repeats the state that the first one was asked with.
      const [city, asked, answer] = await Promise.all([cityKey, cityStateKey, codeKey].map(kv.get));
      const state = asked && !answer && city === String(cityId) ? asked : generateState();
      await kv.remove(codeKey);
      await kv.set(cityKey, String(cityId));
      await kv.set(cityStateKey, state);

      const manager = new LoginManager();
      // Elsewhere the answer comes as a link to the app.
      if (device.os !== 'ios') return manager.azureAuthCityOS(url, state);
      const session = await manager.authCityOS(url, state);
      const code = session?.params.code;
      if (code && session.params.state === state) await authorize(cityId, state, code);
    });

  async function authorize(cityId: number, state: string, code: string) {
    await kv.set(codeKey, code);
    const { data: reply } = await tavroRailsApi.loginCityOS.postSSOCitiesAuth(cityId, {
      userToken: token,
      state: `${purpose}:${state}`,
      code,
      nounce: purpose,
      appType: 'native',
    });
    if (!reply) return showAlert(`CityOS postSSOCitiesAuth ::${cityId} is not response data.`);
    if (reply.status === 0) return showAlert(reply.error || 'CityOS auth error, please try again.');
    if (reply.state !== CityOSOTPState.NOT_OTP) {
      return onAnswer({ reply, state, code, hasConsented: false });
    }
    const consentPage = reply.result?.optin_url;
    if (!consentPage) return showAlert(`CityOS otp state is ::${reply.state}. Not found optin_url.`);
    await new LoginManager().otpCityOS(consentPage);
  }

  async function retrieve(cityId: number, state: string, code: string) {
    const { data: reply } = await tavroRailsApi.loginCityOS.getSSOCitiesRetrieve(
      cityId,
      `${purpose}:${state}`,
      token,
    );
    if (!reply) return showAlert(`CityOS cityOSRetrieveAuth ::${cityId} is not response data.`);
    if (reply.status === 0)
      return showAlert(cityAlerts.linkFailed, reply.message || cityAlerts.linkedElsewhere);
    await onAnswer({ reply, state, code, hasConsented: true });
  }

  const handleUrl = useEffectEvent((url: string) => {
    const leadsTo = (address: string) => url.toLowerCase().includes(address.toLowerCase());
    const isConsent = leadsTo(msalConfig.optRedirectUri);
    if (!isConsent && !leadsTo(msalConfig.redirectUri)) return;
    const take = async () => {
      const [cityId, state, storedCode] = await Promise.all([cityKey, cityStateKey, codeKey].map(kv.get));
      const code = isConsent ? storedCode : getQueryParam(url, 'code');
      if (!cityId || !state || !code) return;
      if (isConsent) {
        await kv.remove(cityKey, cityStateKey, codeKey);
        await retrieve(Number(cityId), state, code);
      } else if (getQueryParam(url, 'state') === state && code !== storedCode) {
        await authorize(Number(cityId), state, code);
      }
    };
    // Once: some pages lead back by themselves, and by their link as well.
    void answerAlone(() => run(take));
  });
  useEffect(() => browser.onUrl((url) => handleUrl(url)), []);

  return { start, isBusy: tasks > 0 };
}

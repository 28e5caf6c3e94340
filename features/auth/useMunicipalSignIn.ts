import { useCallback, useEffect, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { CityOSOTPState, CityOSUserStatus, type CityOSAuthResult } from '@/api/rails/signIn';
import { openRoute } from '@/app/navigation';
import { cityStateKey } from '@/app/session/cityTrip';
import { useStartSession } from '@/app/session/useStartSession';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { kv } from '@/platform/kv';
import type { CityItem } from './CityListModal';
import { useRegistrationDispatch } from './store';
import { cityAlerts, useCityIdentity, type CityAnswer } from './useCityIdentity';

/** The sign-in with a municipal identity, which leads to the person's account or to the making of one. */
export function useMunicipalSignIn() {
  const dispatch = useRegistrationDispatch();
  const startSession = useStartSession();
  const [cities, setCities] = useState<CityItem[]>([]);
  const { start: signIn, isBusy } = useCityIdentity({ purpose: 'login', onAnswer: proceed });

  const loadCities = useCallback(async () => {
    // Without a list the municipal button asks again; nobody else needs to hear of it.
    const reply = await tavroRailsApi.loginCityOS.getListCitiesOS().catch(() => null);
    if (!reply) return;
    if (!reply.data) return showAlert('CityOS getListCitiesOS is not response data.');
    const list = reply.data.result ?? [];
    setCities(list.map(({ id, display_name }) => ({ id: id ?? 0, title: display_name })));
  }, []);

  useEffect(() => {
    // eslint-disable-next-line react-hooks/set-state-in-effect -- the state is set once the reply is here
    void loadCities();
  }, [loadCities]);

  function proceed({ reply, state, code, hasConsented }: CityAnswer) {
    if (reply.state !== CityOSOTPState.OPTED) {
      const step = hasConsented ? 'Retrieve CityOS auth' : 'CityOS';
      return showAlert(`${step} otp state is ::${reply.state}. Please check again.`);
    }
    if (reply.user_status === CityOSUserStatus.CREATED) {
      return enterAccount(state, reply.result?.authentication_token);
    }
    if (reply.result?.uniq_id) return signUp(reply.result, state, code);
    showAlert(IMLocalized('txt_opt_cityOs_notConfirmTermOfUse'));
  }

  async function enterAccount(state: string, token?: string) {
    if (!token) return showAlert(cityAlerts.linkedElsewhere);
    const { data } = await tavroRailsApi.users.getUser(token);
    if (!data.result?.user) return showAlert(IMLocalized('txt_loginFailureTitle'), data.message);
    await startSession(data.result.user, {
      screenName: 'Registration',
      isVeltoUser: false,
      isSSOUser: true,
      flagNeedDisplayNotificationScreen: true,
    });
    await kv.set(cityStateKey, state);
  }

  function signUp(identity: CityOSAuthResult, state: string, code: string) {
    const gender = parseInt(String(identity.gender), 10);
    dispatch({
      type: 'UPDATE_INFO_CITY_OS',
      sso_token: code,
      authState: state,
      cityOSAuthData: identity,
      firstName: identity.first_name,
      lastName: identity.last_name,
      email: identity.email,
      gender: Number.isNaN(gender) ? undefined : gender,
      birthday: identity.date_of_birth,
    });
    openRoute('Auth/CityOSEmail');
  }

  return { cities, loadCities, signIn, isBusy };
}

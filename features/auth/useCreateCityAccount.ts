import { tavroRailsApi } from '@/api/rails';
import { recordEvent } from '@/app/attributionEvents';
import { wordOf } from '@/app/reply';
import { cityStateKey } from '@/app/session/cityTrip';
import { useStartSession } from '@/app/session/useStartSession';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { kv } from '@/platform/kv';
import { useRegistration } from './store';

/** Creates the account of someone with a municipal identity, and starts its session. */
export function useCreateCityAccount() {
  const { state: account, dispatch } = useRegistration();
  const startSession = useStartSession();
  const [isBusy, run] = useBusy();

  async function create(birthday: string, gender: number) {
    const { cityOSAuthData: identity, authState } = account;
    if (!identity) return showAlert('Register cityOS user data is null, please check again.');

    const { message, result } = wordOf(
      await tavroRailsApi.loginCityOS.postCityOSUser({
        first_name: account.firstName,
        last_name: account.lastName,
        gender,
        date_of_birth: birthday,
        sso_city_id: identity.sso_city_id,
        super_city_id: identity.super_city_id,
        uniq_id: identity.uniq_id,
        sub: identity.sub,
        email: account.email,
      }),
    );
    if (!result) return showAlert(message || IMLocalized('txt_regist_fail'));
    await startSession(result.user, {
      screenName: 'Registration',
      isVeltoUser: false,
      isSSOUser: true,
      flagNeedDisplayNotificationScreen: true,
    });
    recordEvent('_RegistrationSuccess');
    dispatch({ type: 'RESET_CITY_OS' });
    if (authState) await kv.set(cityStateKey, authState);
  }

  return {
    isBusy,
    createAccount: (birthday: string, gender: number) => run(() => create(birthday, gender)),
  };
}

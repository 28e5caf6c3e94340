import { changed } from '@/api/client/changes';
import { tavroRailsApi } from '@/api/rails';
import { accepted, Refusal, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { IMLocalized } from '@/i18n/IMLocalized';

/** The way to join the account to the municipal service that has a code; a refusal is thrown. */
export function useEnrolInCity() {
  const { state, dispatch: auth } = useAuth();
  const { token } = state;

  return async (code: string) => {
    const city = resultOf(await tavroRailsApi.superCity.getSuperCityCode(token, code));
    try {
      accepted(await tavroRailsApi.superCity.subscribeSuperCityForUser(token, code));
    } catch (error) {
      const isUnexplained = error instanceof Refusal && !error.message;
      throw isUnexplained ? new Refusal(IMLocalized('txt_idValidation')) : error;
    }
    // The account has joined by now, whether or not the app can show which members have, and what it offers them.
    await changed('membership');
    auth({ type: 'UPDATE_SUPER_CITY_CODE', super_city: city });
  };
}

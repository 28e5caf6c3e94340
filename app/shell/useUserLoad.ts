import { tavroRailsApi } from '@/api/rails';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useNeeded } from '@/app/useNeeded';

/** Loads the record of the signed-in user, which names the municipality whose service the account has joined. */
export function useUserLoad() {
  const { state, dispatch } = useAuth();

  useNeeded(state.token, ['membership'], async (token, whileWanted) => {
    const { user } = resultOf(await whileWanted(tavroRailsApi.users.getUser(token)));
    dispatch({ type: 'UPDATE_SUPER_CITY_CODE', super_city: user.super_city });
    dispatch({ type: 'UPDATE_USER', currentUser: user });
  });
}

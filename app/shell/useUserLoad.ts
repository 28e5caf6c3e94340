import { tavroRailsApi } from '@/api/rails';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { useReturn } from '@/app/useReturn';

/** Loads the record of the signed-in user. */
export function useUserLoad() {
  const { state, dispatch } = useAuth();

  const { reload } = useLoaded(state.token, async (token, whileWanted) => {
    const { user } = resultOf(await whileWanted(tavroRailsApi.users.getUser(token)));
    dispatch({ type: 'UPDATE_SUPER_CITY_CODE', super_city: user.super_city });
    dispatch({ type: 'UPDATE_USER', currentUser: user });
  });
  useReturn(reload);
}

import { useEffect } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { load } from '@/app/load';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';

/** Loads the record of the signed-in user. */
export function useUserLoad() {
  const { state, dispatch } = useAuth();
  const { token } = state;

  useEffect(() => {
    if (!token) return;
    return load(async (whileWanted) => {
      const { user } = resultOf(await whileWanted(tavroRailsApi.users.getUser(token)));
      dispatch({ type: 'UPDATE_SUPER_CITY_CODE', super_city: user.super_city });
      dispatch({ type: 'UPDATE_USER', currentUser: user });
    });
  }, [token, dispatch]);
}

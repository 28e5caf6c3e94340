import { useEffect } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { load } from '@/app/load';
import { useAuth } from '@/app/stores/auth';

/** Loads the record of the signed-in user. */
export function useUserLoad() {
  const { state, dispatch } = useAuth();
  const { token } = state;

  useEffect(() => {
    if (!token) return;
    return load(async (whileWanted) => {
      const { data } = await whileWanted(tavroRailsApi.users.getUser(token));
      const user = data.result?.user;
      if (data.status !== 1 || !user) return;
      dispatch({ type: 'UPDATE_SUPER_CITY_CODE', super_city: user.super_city });
      dispatch({ type: 'UPDATE_USER', currentUser: user });
    });
  }, [token, dispatch]);
}

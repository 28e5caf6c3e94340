import { useCallback, useEffect, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { showAlert } from '@/platform/alert';
import type { CityItem } from './CityListModal';

/** The sign-in with a municipal identity. */
export function useMunicipalSignIn() {
  const [cities, setCities] = useState<CityItem[]>([]);
  const [isLoading] = useState(false);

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

  return { cities, loadCities, isLoading };
}

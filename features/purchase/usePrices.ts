import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { ConsultationPriceTier } from '@/api/rails/doctors';
import { load } from '@/app/load';
import { useAuth } from '@/app/stores/auth';

/** The price tiers and the number of favourite doctors, loaded whenever the screen comes into view. */
export function usePrices() {
  const { token } = useAuth().state;
  const [tiers, setTiers] = useState<ConsultationPriceTier[]>();
  const [favouriteCount, setFavouriteCount] = useState<number>();
  const [hasFailed, setFailed] = useState(false);

  const reload = useCallback(
    () =>
      load(async (whileWanted) => {
        setFailed(false);
        try {
          const prices = await whileWanted(tavroRailsApi.doctor.getConsultationPrice(token));
          if (!prices.data.result) throw new Error(prices.data.message);
          setTiers(prices.data.result.answers);
        } catch (error) {
          setFailed(true);
          throw error;
        }
        const favourites = await whileWanted(tavroRailsApi.doctor.getFevoriteDoctor(token));
        if (favourites.data.result) setFavouriteCount(Number(favourites.data.result.fav_doctor_count));
      }),
    [token],
  );
  useFocusEffect(reload);
  return { tiers, favouriteCount, hasFailed, reload };
}

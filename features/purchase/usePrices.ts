import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { ConsultationPriceTier } from '@/api/rails/doctors';
import type { WhileWanted } from '@/app/load';
import { useAuth } from '@/app/stores/auth';
import { useReload } from '@/app/useReload';

/** The price tiers and the number of favourite doctors, loaded whenever the screen comes into view. */
export function usePrices() {
  const { token } = useAuth().state;
  const [tiers, setTiers] = useState<ConsultationPriceTier[]>();
  const [favouriteCount, setFavouriteCount] = useState<number>();

  const run = useCallback(
    async (whileWanted: WhileWanted) => {
      const prices = await whileWanted(tavroRailsApi.doctor.getConsultationPrice(token));
      if (!prices.data.result) throw new Error(prices.data.message);
      setTiers(prices.data.result.answers);
      const favourites = await whileWanted(tavroRailsApi.doctor.getFevoriteDoctor(token));
      if (favourites.data.result) setFavouriteCount(Number(favourites.data.result.fav_doctor_count));
    },
    [token],
  );
  const { hasFailed, reload } = useReload(run);
  useFocusEffect(reload);
  return { tiers, favouriteCount, hasFailed, reload };
}

import { useIsFocused } from '@react-navigation/native';
import { tavroRailsApi } from '@/api/rails';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';

export const countFavourites = async (token?: string) =>
  Number(resultOf(await tavroRailsApi.doctor.getFevoriteDoctor(token)).fav_doctor_count);

/** The price tiers and the number of favourite doctors, loaded whenever the screen comes into view. */
export function usePrices() {
  const { token } = useAuth().state;
  const { doctor } = tavroRailsApi;
  const asking = useIsFocused() ? token : undefined;
  const prices = useLoaded(asking, ['consultation'], (token) =>
    doctor.getConsultationPrice(token).then(resultOf),
  );
  const favourites = useLoaded(asking, ['favorite'], countFavourites);
  return {
    tiers: prices.value?.answers,
    favouriteCount: favourites.value,
    failure: prices.failure ?? favourites.failure,
    reload() {
      void prices.reload();
      void favourites.reload();
    },
  };
}

import { useIsFocused } from '@react-navigation/native';
import { tavroRailsApi } from '@/api/rails';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';

/** The price tiers and the number of favourite doctors, loaded whenever the screen comes into view. */
export function usePrices() {
  const { token } = useAuth().state;
  const { doctor } = tavroRailsApi;
  const asking = useIsFocused() ? token : undefined;
  const prices = useLoaded(asking, (token) => doctor.getConsultationPrice(token).then(resultOf));
  const favourites = useLoaded(asking, (token) => doctor.getFevoriteDoctor(token).then(resultOf));
  return {
    tiers: prices.value?.answers,
    favouriteCount: favourites.value && Number(favourites.value.fav_doctor_count),
    failure: prices.failure ?? favourites.failure,
    reload() {
      void prices.reload();
      void favourites.reload();
    },
  };
}

import { useRef, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { DoctorSummary } from '@/api/rails/doctors';
import { accepted, resultOf } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';

/**
 * Whether a doctor is a favourite, and the switch for it; it does nothing where that is not known. What shows the heart
 * keeps its own count: the lists learn of a change when they next load.
 */
export function useFavorite({
  id,
  is_fav,
  fav_count = 0,
}: Pick<DoctorSummary, 'id' | 'is_fav' | 'fav_count'>) {
  const { token } = useAuth().state;
  const [isFavorite, setIsFavorite] = useState(is_fav);
  const [count, setCount] = useState(fav_count);
  const isSending = useRef(false);

  async function toggle() {
    if (isFavorite === undefined || !token || isSending.current) return;
    isSending.current = true;
    try {
      // The call switches what the server holds, and another card or phone may have done so already.
      const { is_fav, fav_count = count } = resultOf(await tavroRailsApi.doctor.doctorGetDoctor(token, id));
      const isDone = is_fav === !isFavorite;
      if (!isDone) accepted(await tavroRailsApi.doctor.doctorPutFavorite(token, id));
      setIsFavorite(!isFavorite);
      setCount(isDone ? fav_count : fav_count + (isFavorite ? -1 : 1));
    } catch (error) {
      showRequestError(error);
    } finally {
      isSending.current = false;
    }
  }
  return { isFavorite, count, toggle };
}

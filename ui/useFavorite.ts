import { useEffect, useRef } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { DoctorSummary } from '@/api/rails/doctors';
import { accepted, resultOf } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useFavorites } from '@/app/stores/favorites';

/** The records whose mark the store has heard of: drawn once more, they would undo what was changed since. */
const seen = new WeakSet<object>();

/**
 * Whether a doctor is a favourite, and the switch for it; it does nothing where that is not known. All cards of a doctor
 * show the same.
 */
export function useFavorite(
  /** As the server has sent it */
  doctor: Pick<DoctorSummary, 'id' | 'is_fav' | 'fav_count'>,
  is_fav = doctor.is_fav,
) {
  const { id, fav_count = 0 } = doctor;
  const { token } = useAuth().state;
  const { state, dispatch } = useFavorites();
  const isSending = useRef(false);
  const isKnown = is_fav !== undefined;
  const { isFavorite, count } = (isKnown && state[id]) || { isFavorite: is_fav, count: fav_count };

  useEffect(() => {
    if (is_fav === undefined || seen.has(doctor)) return;
    seen.add(doctor);
    dispatch({ id, isFavorite: is_fav, count: fav_count, isLoaded: true });
  }, [doctor, id, is_fav, fav_count, dispatch]);

  const read = async () => resultOf(await tavroRailsApi.doctor.doctorGetDoctor(token, id));

  async function toggle() {
    if (!isKnown || !token || isSending.current) return;
    isSending.current = true;
    try {
      // The call switches what the server holds, and another phone may have done so already.
      const { is_fav, fav_count = count } = await read();
      const isDone = is_fav === !isFavorite;
      if (!isDone) accepted(await tavroRailsApi.doctor.doctorPutFavorite(token, id));
      dispatch({
        id,
        isFavorite: !isFavorite,
        count: isDone ? fav_count : fav_count + (isFavorite ? -1 : 1),
      });
    } catch (error) {
      showRequestError(error);
      // It may have been switched all the same.
      const now = await read().catch(() => undefined);
      if (now?.is_fav !== undefined) {
        dispatch({ id, isFavorite: now.is_fav, count: now.fav_count ?? count });
      }
    } finally {
      isSending.current = false;
    }
  }
  return { isFavorite, count, toggle };
}

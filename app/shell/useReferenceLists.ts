import { useEffect } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { resultOf } from '@/app/reply';
import { toItems } from '@/app/selectorItem';
import { useSelectorDispatch } from '@/app/stores/selectors';
import { useNeeded } from '@/app/useNeeded';
import { fixedLists } from './referenceLists';

/** Fills the lists that need no session. */
export function useReferenceLists() {
  const dispatch = useSelectorDispatch();

  useEffect(() => fixedLists().forEach(dispatch), [dispatch]);
  useNeeded('specialties', [], async (_, whileWanted) => {
    const reply = await whileWanted(tavroRailsApi.specialty.specialtyListSpeciality());
    dispatch({ type: 'UPDATE_SPECIALTIES', items: toItems(resultOf(reply)) });
  });
}

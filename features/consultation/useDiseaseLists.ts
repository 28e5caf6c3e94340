import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { useLoaded } from '@/app/useLoaded';

/** The conditions for the chosen member, loaded once for each opening of the screen. */
export function useDiseaseLists() {
  const { token } = useAuth().state;
  // Once the consultation is sent the store forgets the member, while this screen is still open below.
  const [patient] = useState(useConsultation().state.patient);
  const { value: lists, ...loading } = useLoaded(token, (token) =>
    tavroRailsApi.diseaseList
      .getDiseaseList(token, patient?.ageSegmentId, patient?.genderSegmentId)
      .then(resultOf),
  );
  return { lists, ...loading };
}

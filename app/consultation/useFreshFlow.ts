import { useEffect } from 'react';
import { useConsultationDispatch, type DiseaseType } from '@/app/stores/consultation';

/** Begins the flow that a list of records can open: nothing of an earlier one is left in it. */
export function useFreshFlow(diseaseType: DiseaseType) {
  const dispatch = useConsultationDispatch();
  useEffect(() => dispatch({ type: 'UPDATE_DISEASE_TYPE_AND_RESET', diseaseType }), [diseaseType, dispatch]);
}

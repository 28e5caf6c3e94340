import { useEffect, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { useLoaded } from '@/app/useLoaded';

/** How long typing has to pause, ms */
const pause = 1000;

/** Searches all conditions for what is typed. Without a text nothing is searched, and the whole list counts. */
export function useDiseaseSearch() {
  const { token } = useAuth().state;
  const ageSegmentId = useConsultation().state.patient?.ageSegmentId;
  const [typed, setText] = useState('');
  const [text, setSearched] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => setSearched(typed), pause);
    return () => clearTimeout(timer);
  }, [typed]);

  const isSearching = Boolean(token && text);
  const { value: hits, ...loading } = useLoaded(
    isSearching ? { token, ageSegmentId, text } : undefined,
    [],
    async ({ token, ageSegmentId, text }) => {
      const reply = await tavroRailsApi.diseaseMetrics.getDiseaseMetrics(token, ageSegmentId, text);
      return resultOf(reply).disease_metrics ?? [];
    },
  );
  return { isSearching, hits, loading, setText };
}

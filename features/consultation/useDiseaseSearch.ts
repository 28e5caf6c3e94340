import { useEffect, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { DiseaseItem } from '@/api/rails/diseases';
import { load } from '@/app/load';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';

/** How long typing has to pause, ms */
const pause = 1000;

/** Searches all conditions for what is typed. Without a text there are no hits, but the whole list. */
export function useDiseaseSearch() {
  const { token } = useAuth().state;
  const ageSegmentId = useConsultation().state.patient?.ageSegmentId;
  const [text, setText] = useState('');
  const [hits, setHits] = useState<DiseaseItem[]>();

  useEffect(() => {
    let stop = () => {};
    const search = () => {
      if (!token) return;
      if (!text) return setHits(undefined);
      stop = load(async (whileWanted) => {
        const reply = await whileWanted(
          tavroRailsApi.diseaseMetrics.getDiseaseMetrics(token, ageSegmentId, text),
        );
        setHits(resultOf(reply).disease_metrics ?? []);
      });
    };
    const timer = setTimeout(search, pause);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [token, ageSegmentId, text]);

  return { hits, setText };
}

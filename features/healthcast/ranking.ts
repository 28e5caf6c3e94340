import type { DiseaseKeywordCount } from '@/api/rails/healthForecast';

type Counts = DiseaseKeywordCount['today'];

interface RankedDisease {
  /** The number of the disease, which names its text */
  id: number;
  count?: number;
  trend: 'arrowForward' | 'arrowUp' | 'arrowDown';
}

const diseases = Array.from({ length: 33 }, (_, index) => index + 1);

/** The seven diseases with the most reports; among equals the lower number comes first. */
export function rankDiseases(reported?: Counts | null, dayBefore?: Counts | null): RankedDisease[] {
  // In a list, the server writes null for what is missing.
  const today = (id: number) => reported?.[id] ?? undefined;
  const before = (id: number) => dayBefore?.[id] ?? undefined;
  const trendOf = (id: number) => {
    if (today(id) === before(id)) return 'arrowForward';
    return (today(id) ?? 0) > (before(id) ?? 0) ? 'arrowUp' : 'arrowDown';
  };
  return [...diseases]
    .sort((one, other) => (today(other) ?? 0) - (today(one) ?? 0) || one - other)
    .slice(0, 7)
    .map((id) => ({ id, count: today(id), trend: trendOf(id) }));
}

import dayjs from 'dayjs';
import { tavroRailsApi } from '@/api/rails';
import type { Prefecture } from '@/api/rails/healthForecast';
import { reverseGeocodeAsync } from '@/app/helpers/geocoding';
import { answerOf, listOf, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useLastKnown } from '@/app/useLastKnown';
import { useNeeded } from '@/app/useNeeded';
import { useToday } from '@/app/useReturn';
import type { Position } from '@/platform/MapView';

/** Where the user is, as the maps service names it: undefined until that is settled, empty when it can't be known. */
export function usePrefectureName(position: Position | null | undefined): string | undefined {
  const { value, failure } = useNeeded(
    position ?? undefined,
    [],
    async (place) => (await reverseGeocodeAsync(place))[0]?.region ?? '',
  );
  // Whoever has gone a little further is mostly still there.
  const known = useLastKnown(value, '');
  // Stays while a failed request is repeated: all that is loaded for a place would be asked for each time.
  return useLastKnown(known ?? (position === null || failure ? '' : undefined), '');
}

/** The maps service answers in English. */
export function findPrefecture(prefectures: Prefecture[], name: string): Prefecture | undefined {
  const isNamed = (other?: string) => other?.toLowerCase() === name.toLowerCase();
  return (
    prefectures.find(({ local_name }) => local_name === name) ??
    prefectures.find(({ global_name }) => isNamed(global_name))
  );
}

/** The prefecture of that name: undefined until that is settled, 0 for the whole country when there is none. */
export function usePrefectureId(name: string | undefined): number | undefined {
  const { token } = useAuth().state;
  const { value: prefectures, failure } = useNeeded(
    token,
    [],
    async () => resultOf(await tavroRailsApi.healthForecast.getPrefecture(token)).prefecture_list ?? [],
  );
  const found = name && prefectures ? (findPrefecture(prefectures, name)?.id ?? 0) : undefined;
  return useLastKnown(name === '' || failure ? 0 : found, name ?? '');
}

/** The last answer of a day that held anything, else an empty one: undefined until there is any. */
function useFullest<Answer extends object>(answer: Answer | undefined, today: string): Answer | undefined {
  const last = useLastKnown(answer, today);
  return useLastKnown(answer && Object.keys(answer).length ? answer : undefined, today) ?? last;
}

/** What people consult about, and how many pupils have a fever, over two weeks; asked for once the place is settled. */
export function useForecast(
  place: { prefectureId: number; location: string } | undefined,
  onFail: (error: unknown) => void,
) {
  const { token } = useAuth().state;
  const today = useToday();
  const { value } = useNeeded(
    place && { ...place, today },
    [],
    async ({ prefectureId, location }) =>
      // An area without a forecast has no result: that is no refusal, which the home takes for the session's end.
      answerOf(await tavroRailsApi.healthForecast.getHealthForecastData(token, prefectureId, 14, location))
        .result ?? {},
    onFail,
  );
  return useFullest(value, today);
}

/** Yesterday's reports of diseases around the user and the members of the account. */
export function useKeywordCounts(prefectureName: string | undefined) {
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const today = useToday();
  const ids = new Set(
    patients.flatMap(({ is_disease_outbreak_graph_display_for_patients: isShown, prefecture_id }) =>
      isShown && prefecture_id != null ? prefecture_id : [],
    ),
  );
  const { value } = useNeeded(
    prefectureName === undefined ? undefined : { prefectureName, ids: [...ids], today },
    [],
    async (area) => {
      const yesterday = dayjs(area.today).subtract(1, 'day').format('YYYY/MM/DD');
      return listOf(
        await tavroRailsApi.healthForecast.getDeseaseCharts(token, area.ids, yesterday, area.prefectureName),
      );
    },
  );
  return useFullest(value, today);
}

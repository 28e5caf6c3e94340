import { IMLocalized } from '@/i18n/IMLocalized';
import type { FacilitySearch } from './routes';

/** What a search begins with; specialties and hours stay as they were given. */
export const noConditions: FacilitySearch = {
  drugstoreTypes: [],
  weekdays: [],
  keyword: '',
  hospital_type: '',
};

const kinds: Record<string, string> = { 1: '病院', 2: 'クリニック' };

const labels = (items: FacilitySearch['hours']) => items?.map(({ label }) => label).join('、');

/** What the search was narrowed to, for the user to read; empty when it wasn't. */
export function convertQueryCondition(search: FacilitySearch): string {
  const { tab = 'hospital', specialties, weekdays, hours, keyword, hospital_type: kind } = search;
  const conditions: [name: string, value?: string][] =
    tab === 'hospital'
      ? [
          ['診療科：', labels(specialties)],
          [IMLocalized('txt_businessDay'), labels(weekdays)],
          [IMLocalized('txt_time'), labels(hours)],
          [IMLocalized('txt_keyword'), keyword],
          ['検索タイプ：', kind && (kinds[kind] ?? '病院、クリニック')],
        ]
      : [[IMLocalized('txt_keyword'), keyword]];
  return conditions
    .filter(([, value]) => value)
    .map(([name, value]) => name + value)
    .join('\n');
}

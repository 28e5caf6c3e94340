import type { SelectorItem } from '@/app/selectorItem';
import type { SelectorAction } from '@/app/stores/selectors';
import { IMLocalized } from '@/i18n/IMLocalized';

/** The server knows these choices by their place in the list. */
const numbered = (...labels: string[]): SelectorItem[] =>
  labels.map((label, index) => ({ label, value: String(index) }));

const pairs = (values: Record<string, string>): SelectorItem[] =>
  Object.entries(values).map(([value, label]) => ({ label, value }));

/** Read anew with each session: a member of the partner organisation gets the English texts. */
export const genders = (): SelectorAction => ({
  type: 'UPDATE_GENDERS',
  items: numbered(IMLocalized('txt_male'), IMLocalized('txt_female'), IMLocalized('txt_gender_ignore')),
});

/** The lists that the app knows by itself. */
export const fixedLists = (): SelectorAction[] => [
  { type: 'UPDATE_ALCOHOL_TYPE', items: numbered('ビール', '日本酒', '焼酎', 'ワイン', 'その他') },
  {
    type: 'UPDATE_FREQUENCY',
    items: numbered('年に数回程度', '月に1回程度', '週に1回程度', '週に3～4回', '毎日'),
  },
  { type: 'UPDATE_QUANTITY_1', items: numbered('125ml(1杯)', '250ml', '375ml', '500ml', '750ml以上') },
  { type: 'UPDATE_QUANTITY_2', items: numbered('350 ml(1缶）', '500ml', '750ml', '1000ml', '1250ml以上') },
  { type: 'UPDATE_QUANTITY_3', items: numbered('1合(180ml)', '2合', '3合', '4合', '5合', '6合以上') },
  {
    type: 'UPDATE_CIGARETEE',
    items: numbered('毎日', '週に4回以下', '週に4回以上', 'ときどき', 'ほとんど吸わない'),
  },
  genders(),
  {
    type: 'UPDATE_AGE_BUCKETS',
    items: pairs({ '20s': '20代', '30s': '30代', '40s': '40代', over50s: '50代以上' }),
  },
  {
    type: 'UPDATE_WEEKDAYS',
    items: pairs({
      1: '日曜日',
      2: '月曜日',
      3: '火曜日',
      4: '水曜日',
      5: '木曜日',
      6: '金曜日',
      7: '土曜日',
    }),
  },
  {
    type: 'UPDATE_DRUGSTORE_TYPES',
    items: pairs({
      Drugstore: 'ドラッグストア',
      DispensingDrugstore: '調剤薬局付きドラッグストア',
      Dispensing: '調剤薬局',
    }),
  },
  { type: 'UPDATE_FAVORITES', items: pairs({ 1: 'お気に入りのみ表示' }) },
  {
    type: 'UPDATE_DOCTOR_SORT_TYPES',
    items: pairs({ rank: 'レビュー', fav: 'お気に入り順', patient: '相談数', latest: '登録順' }),
  },
  {
    type: 'UPDATE_HOURS',
    items: Array.from({ length: 24 }, (_, hour) => {
      const time = `${String(hour).padStart(2, '0')}:00`;
      return { label: time, value: time };
    }),
  },
];

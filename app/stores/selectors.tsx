import type { SelectorItem } from '@/app/selectorItem';
import { createStore } from './createStore';

export interface ProfessionItem extends SelectorItem {
  sub_professions?: SelectorItem[];
}

/** Field and action names are spelled as every screen knows them. */
export interface SelectorState {
  specialties: SelectorItem[];
  genders: SelectorItem[];
  ageBuckets: SelectorItem[];
  weekdays: SelectorItem[];
  favorites: SelectorItem[];
  drugstoreTypes: SelectorItem[];
  relationships: SelectorItem[];
  doctorSortTypes: SelectorItem[];
  hours: SelectorItem[];
  profession: ProfessionItem[];
  alcohoType: SelectorItem[];
  frequency: SelectorItem[];
  quantity_1: SelectorItem[];
  quantity_2: SelectorItem[];
  quantity_3: SelectorItem[];
  cigarette: SelectorItem[];
  manufacturers: SelectorItem[];
  remindNextVaccination: SelectorItem[];
}

const lists = {
  UPDATE_SPECIALTIES: 'specialties',
  UPDATE_GENDERS: 'genders',
  UPDATE_AGE_BUCKETS: 'ageBuckets',
  UPDATE_WEEKDAYS: 'weekdays',
  UPDATE_DRUGSTORE_TYPES: 'drugstoreTypes',
  UPDATE_FAVORITES: 'favorites',
  UPDATE_RELATIONSHIPS: 'relationships',
  UPDATE_DOCTOR_SORT_TYPES: 'doctorSortTypes',
  UPDATE_HOURS: 'hours',
  UPDATE_PROFESSIONS: 'profession',
  UPDATE_ALCOHOL_TYPE: 'alcohoType',
  UPDATE_FREQUENCY: 'frequency',
  UPDATE_QUANTITY_1: 'quantity_1',
  UPDATE_QUANTITY_2: 'quantity_2',
  UPDATE_QUANTITY_3: 'quantity_3',
  UPDATE_CIGARETEE: 'cigarette',
  UPDATE_MANUFACTURERS: 'manufacturers',
  UPDATE_REMIND_NEXT_VACCINATION: 'remindNextVaccination',
} as const satisfies Record<string, keyof SelectorState>;

type Lists = typeof lists;

export type SelectorAction = {
  [Type in keyof Lists]: { type: Type; items: SelectorState[Lists[Type]] };
}[keyof Lists];

const initialState = Object.fromEntries(
  Object.values(lists).map((field) => [field, []]),
) as unknown as SelectorState;

export const selectorReducer = (state: SelectorState, { type, items }: SelectorAction): SelectorState => ({
  ...state,
  [lists[type]]: items,
});

/** What can be chosen, as the server lists it. */
export const {
  Context: SelectorContext,
  Provider: SelectorProvider,
  useStore: useSelectors,
  useDispatch: useSelectorDispatch,
} = createStore(selectorReducer, initialState, {
  // The others are the same for everybody.
  afterLogOut: (state) => ({ ...state, relationships: [], profession: [] }),
});

import type { DrinkingRecord, Named, PastIllnessRecord, SmokingRecord } from '@/api/rails/patientModel';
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

  /** What the medical-profile editor has collected and not sent yet. */
  alergy: Named[];
  medicine: Named[];
  alcohol: DrinkingRecord[];
  smoke: SmokingRecord[];
  alergy_disease: Named[];
  illness: PastIllnessRecord[];
}

const referenceLists = {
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

const scratchLists = {
  UPDATE_ALLERGY: 'alergy',
  UPDATE_MEDICINE: 'medicine',
  UPDATE_ALOCOHOL: 'alcohol',
  UPDATE_SMOKING: 'smoke',
  UPDATE_ALLERGY_DISEASE: 'alergy_disease',
  UPDATE_ILLENESS: 'illness',
} as const satisfies Record<string, keyof SelectorState>;

type ReferenceLists = typeof referenceLists;
type ScratchLists = typeof scratchLists;

/** Reference lists come as `items`, scratch lists under the name of their field. */
export type SelectorAction =
  | {
      [Type in keyof ReferenceLists]: { type: Type; items: SelectorState[ReferenceLists[Type]] };
    }[keyof ReferenceLists]
  | {
      [Type in keyof ScratchLists]: { type: Type } & Pick<SelectorState, ScratchLists[Type]>;
    }[keyof ScratchLists];

const allLists = { ...referenceLists, ...scratchLists };
const fields: Record<string, keyof SelectorState | undefined> = allLists;

const emptyLists = (names: Record<string, keyof SelectorState>): Partial<SelectorState> =>
  Object.fromEntries(Object.values(names).map((field) => [field, []]));
const initialState = emptyLists(allLists) as SelectorState;

export function selectorReducer(state: SelectorState, action: SelectorAction): SelectorState {
  const field = fields[action.type];
  if (!field) return state;
  const payload: Record<string, unknown> = action;
  return { ...state, [field]: payload[action.type in referenceLists ? 'items' : field] };
}

export const {
  Context: SelectorContext,
  Provider: SelectorProvider,
  useStore: useSelectors,
  useDispatch: useSelectorDispatch,
} = createStore(selectorReducer, initialState, {
  // The reference lists are the same for everybody, and filled once.
  afterLogOut: (state) => ({ ...state, ...emptyLists(scratchLists) }),
});

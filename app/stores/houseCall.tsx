import { createStore } from './createStore';

/** The place that the doctor is asked to visit. */
export interface HouseCallState {
  location: { latitude: number; longitude: number };
  address: { address: string; sub_address: string };
}

export type HouseCallAction =
  | ({ type: 'UPDATE_LOCATION' } & Pick<HouseCallState, 'location'>)
  | ({ type: 'UPDATE_ADDRESS' } & Pick<HouseCallState, 'address'>);

export function houseCallReducer(state: HouseCallState, action: HouseCallAction): HouseCallState {
  switch (action.type) {
    case 'UPDATE_LOCATION':
      return { ...state, location: action.location };
    case 'UPDATE_ADDRESS':
      return { ...state, address: action.address };
    default:
      return state;
  }
}

export const {
  Context: HouseCallContext,
  Provider: HouseCallProvider,
  useStore: useHouseCall,
  useDispatch: useHouseCallDispatch,
} = createStore(houseCallReducer, {
  location: { latitude: 0, longitude: 0 },
  address: { address: '', sub_address: '' },
});

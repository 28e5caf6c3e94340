import { createStore } from './createStore';

export interface PointState {
  /** The consultation-points balance. */
  points: number;
  /** Points of the package that is being bought. */
  requestPoints?: number;
  status: 'init' | 'purchasing' | 'pointChanged';
}

export type PointAction =
  | { type: 'INIT' | 'SPEND_POINTS' | 'REQUEST_POINT_PURCHASE'; points: number }
  | { type: 'FINISH_POINT_PURCHASE' | 'RESET' };

function validate(action: PointAction) {
  switch (action.type) {
    case 'INIT':
    case 'SPEND_POINTS':
    case 'REQUEST_POINT_PURCHASE':
      if (action.points == null) throw new Error('Invalid action received.');
  }
}

export function pointReducer(state: PointState, action: PointAction): PointState {
  validate(action);
  switch (action.type) {
    case 'INIT':
      // A purchase may be under way, or not yet told.
      return { ...state, points: action.points };
    case 'SPEND_POINTS':
      return { ...state, points: state.points - action.points, status: 'init' };
    case 'REQUEST_POINT_PURCHASE':
      return { ...state, requestPoints: action.points, status: 'purchasing' };
    case 'FINISH_POINT_PURCHASE':
      return { points: state.points + (state.requestPoints ?? 0), status: 'pointChanged' };
    case 'RESET':
      return { points: state.points, status: 'init' };
    default:
      return state;
  }
}

export const {
  Context: PointContext,
  Provider: PointProvider,
  useStore: usePoints,
  useDispatch: usePointDispatch,
} = createStore<PointState, PointAction>(pointReducer, { points: 0, status: 'init' }, { validate });

import { createStore } from './createStore';

export interface PointState {
  /** The consultation-points balance. */
  points: number;
}

export interface PointAction {
  type: 'INIT' | 'SPEND_POINTS' | 'ADD_POINTS';
  points: number;
}

function validate({ points }: PointAction) {
  if (points == null) throw new Error('Invalid action received.');
}

function pointReducer(state: PointState, { type, points }: PointAction): PointState {
  if (type === 'INIT') return { points };
  return { points: state.points + (type === 'ADD_POINTS' ? points : -points) };
}

export const {
  Context: PointContext,
  Provider: PointProvider,
  useStore: usePoints,
  useDispatch: usePointDispatch,
} = createStore<PointState, PointAction>(pointReducer, { points: 0 }, { validate });

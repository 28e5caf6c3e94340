import type { OperationSetting } from '@/api/rails/schoolHealthCheck';
import { createStore } from './createStore';

export interface SchoolCheckState {
  /** When the members' organisations take the answers of their checks */
  operationSettings?: OperationSetting[];
}

export type SchoolCheckAction = { type: 'UPDATE_OPERATION_SETTINGS' } & SchoolCheckState;

export const {
  Provider: SchoolCheckProvider,
  useStore: useSchoolChecks,
  useDispatch: useSchoolCheckDispatch,
} = createStore<SchoolCheckState, SchoolCheckAction>(
  (_, { operationSettings }) => ({ operationSettings }),
  {},
);

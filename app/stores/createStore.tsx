import {
  createContext,
  useCallback,
  useContext,
  useLayoutEffect,
  useMemo,
  useReducer,
  type Dispatch,
  type ReactNode,
} from 'react';
import { endSession } from '@/api/client/SessionEnded';

export interface Store<State, Action> {
  state: State;
  dispatch: Dispatch<Action>;
}

interface Options<State, Action> {
  /**
   * Throws at the sender of a malformed action: thrown inside the reducer, the error would surface in a later render
   * and take the app down.
   */
  validate?: (action: Action) => void;
  /** What a log-out leaves; without it the store begins afresh. */
  afterLogOut?: (state: State) => State;
}

function unheard(): never {
  throw new Error(
    'No provider of this store is above. Those of the whole app stand in app/shell/RootStores.tsx.',
  );
}

const logOut = Symbol('log-out');
const resets = new Set<() => void>();

/** Takes all that belongs to an account out of memory. `forget` is for what is held outside the stores. */
export const atLogOut = (forget: () => void) => void resets.add(forget);

/** Ends the account's stay in the app: nothing of it is left for the next one. */
export function resetStores() {
  endSession();
  resets.forEach((reset) => reset());
}

/** A context whose state only its actions change, and a log-out. */
export function createStore<State, Action>(
  reducer: (state: State, action: Action) => State,
  initial: State,
  { validate, afterLogOut = () => initial }: Options<State, Action> = {},
) {
  const Context = createContext<Store<State, Action>>({ state: initial, dispatch: unheard });
  const DispatchContext = createContext<Dispatch<Action>>(unheard);
  const reduce = (state: State, action: Action | typeof logOut) =>
    action === logOut ? afterLogOut(state) : reducer(state, action);

  /** `start` is what it begins with: what the device has kept of it, or what a flow or an editor is opened for. */
  function Provider({ start = initial, children }: { start?: State; children?: ReactNode }) {
    const [state, send] = useReducer(reduce, start);
    const dispatch = useCallback((action: Action) => {
      validate?.(action);
      send(action);
    }, []);
    useLayoutEffect(() => {
      const reset = () => send(logOut);
      resets.add(reset);
      return () => void resets.delete(reset);
    }, []);
    const value = useMemo(() => ({ state, dispatch }), [state, dispatch]);
    return (
      <DispatchContext.Provider value={dispatch}>
        <Context.Provider value={value}>{children}</Context.Provider>
      </DispatchContext.Provider>
    );
  }

  return {
    Context,
    Provider,
    useStore: () => useContext(Context),
    /** For those who only send actions: a change of the state doesn't draw them again. */
    useDispatch: () => useContext(DispatchContext),
  };
}

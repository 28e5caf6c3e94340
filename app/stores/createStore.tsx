import {
  createContext,
  useCallback,
  useContext,
  useMemo,
  useReducer,
  type Dispatch,
  type ReactNode,
} from 'react';

export interface Store<State, Action> {
  state: State;
  dispatch: Dispatch<Action>;
}

/**
 * A context whose state only its actions change. `validate` throws at the sender of a malformed action:
 * thrown inside the reducer, the error would surface in a later render and take the app down.
 */
export function createStore<State, Action>(
  reducer: (state: State, action: Action) => State,
  initial: State,
  validate?: (action: Action) => void,
) {
  const Context = createContext<Store<State, Action>>({ state: initial, dispatch: () => {} });

  function Provider({ children }: { children?: ReactNode }) {
    const [state, send] = useReducer(reducer, initial);
    const dispatch = useCallback((action: Action) => {
      validate?.(action);
      send(action);
    }, []);
    const value = useMemo(() => ({ state, dispatch }), [state, dispatch]);
    return <Context.Provider value={value}>{children}</Context.Provider>;
  }

  return { Context, Provider, useStore: () => useContext(Context) };
}

import { act, render } from '@testing-library/react';
import { createStore, resetStores } from './createStore';

test('a log-out begins each store afresh, and who only sends is not drawn again', () => {
  const add = (sum: number, term: number) => sum + term;
  const points = createStore(add, 5);
  const lists = createStore(add, 5, { afterLogOut: (state) => state });
  const shown: number[][] = [];
  let draws = 0;
  let send!: (term: number) => void;
  const Reader = () => {
    shown.push([points.useStore().state, lists.useStore().state]);
    return null;
  };
  const Sender = () => {
    const toPoints = points.useDispatch();
    const toLists = lists.useDispatch();
    draws += 1;
    send = (term) => [toPoints, toLists].forEach((dispatch) => dispatch(term));
    return null;
  };
  render(
    <points.Provider>
      <lists.Provider>
        <Reader />
        <Sender />
      </lists.Provider>
    </points.Provider>,
  );
  act(() => send(2));
  act(resetStores);
  expect(shown).toEqual([
    [5, 5],
    [7, 7],
    [5, 7],
  ]);
  expect(draws).toBe(1);
});

import { act, renderHook } from '@testing-library/react';
import { changed } from '@/api/client/changes';
import { Refusal } from './reply';
import { useLoaded } from './useLoaded';
import { usePages } from './usePages';

beforeEach(() => void jest.spyOn(console, 'debug').mockImplementation());

/** Calls that the test answers itself, by what was asked for. */
function calls<Value>() {
  const open: { asked: string; resolve: (value: Value) => void; reject: (error: Error) => void }[] = [];
  const ask = jest.fn(
    (...asked: unknown[]) =>
      new Promise<Value>((resolve, reject) => open.push({ asked: asked.join(), resolve, reject })),
  );
  const take = (asked: string) =>
    open.splice(
      open.findIndex((call) => call.asked === asked),
      1,
    )[0]!;
  return {
    ask,
    answer: (asked: string, value: Value) => act(async () => take(asked).resolve(value)),
    fail: (asked: string, error = new Error('offline')) => act(async () => take(asked).reject(error)),
  };
}

test('what was loaded stays while it is asked for again, and is never given for another subject', async () => {
  const { ask, answer, fail } = calls<string>();
  const { result, rerender } = renderHook(
    ({ id }: { id?: string }) =>
      useLoaded(id && { id }, [], (subject) => ask((subject as { id: string }).id)),
    { initialProps: {} },
  );
  expect(ask).not.toHaveBeenCalled();
  rerender({ id: 'a' });
  rerender({ id: 'b' });
  expect(result.current).toMatchObject({ value: undefined, isLoading: true });
  await answer('b', 'B');
  await answer('a', 'A');
  expect(result.current).toMatchObject({ value: 'B', isLoading: false, failure: undefined });

  act(() => void result.current.reload());
  await fail('b');
  expect(result.current).toMatchObject({ value: 'B', failure: expect.any(String) });
  // A call has changed it: what was there before is no longer true, though somebody else asks for it meanwhile.
  const onEnd = jest.fn();
  act(() => void result.current.reload(true).then(onEnd));
  act(() => void result.current.reload());
  await fail('b');
  expect(result.current.value).toBe('B');
  await fail('b');
  expect(result.current).toMatchObject({ value: undefined, failure: expect.any(String) });
  expect(onEnd).toHaveBeenCalled();
  rerender({ id: 'c' });
  expect(result.current).toMatchObject({ value: undefined, isLoading: true, failure: undefined });
  await fail('c');
  expect(result.current).toMatchObject({ value: undefined, failure: expect.any(String) });
});

test('what is still shown is read anew after a failure until that succeeds, less and less often', async () => {
  jest.useFakeTimers();
  const { ask, answer, fail } = calls<string>();
  const { result } = renderHook(() => useLoaded('a', [], (subject) => ask(subject)));
  await answer('a', 'of last night');
  act(() => void result.current.reload());
  for (const pause of [10_000, 20_000, 40_000, 80_000, 80_000]) {
    await fail('a');
    const asked = ask.mock.calls.length;
    await act(() => jest.advanceTimersByTimeAsync(pause - 1));
    expect(ask).toHaveBeenCalledTimes(asked);
    await act(() => jest.advanceTimersByTimeAsync(1));
    expect(ask).toHaveBeenCalledTimes(asked + 1);
  }
  await answer('a', 'of today');
  expect(result.current.value).toBe('of today');
  jest.useRealTimers();
});

test('a load is read anew after the calls that change it and at the return to the app; one without any is left alone', async () => {
  jest.useFakeTimers();
  const { ask, answer } = calls<string>();
  const list = renderHook(() => useLoaded('list', ['check', 'booking'], (subject) => ask(subject)));
  renderHook(() => useLoaded('form', [], (subject) => ask(subject)));
  await answer('list', 'one');
  await answer('form', 'questions');
  await act(() => changed('dose'));
  expect(ask).toHaveBeenCalledTimes(2);

  act(() => void changed('check'));
  expect(list.result.current).toMatchObject({ value: 'one', latest: undefined });
  await answer('list', 'two');
  expect(list.result.current).toMatchObject({ value: 'two', latest: 'two' });

  for (const visibilityState of ['hidden', 'visible']) {
    Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
    jest.setSystemTime(Date.now() + 3_600_000);
  }
  expect(list.result.current).toMatchObject({ isLoading: true, latest: 'two' });
  expect(ask).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});

test('pages are appended one at a time, until an empty one or one that says it is the last', async () => {
  const { ask, answer, fail } = calls<string[] | { rows: string[]; next_page: number }>();
  const { result, rerender } = renderHook(({ id }) => usePages(id, ['check'], ask), {
    initialProps: { id: 'a' },
  });
  // A list on a slow phone calls once more before it has heard of the first time.
  const more = () => [result.current.loadMore].forEach((loadMore) => [1, 2].forEach(() => act(loadMore)));
  more();
  await answer('a,1', ['1']);
  more();
  await fail('a,2', new Refusal('混み合っています'));
  more();
  expect(result.current).toMatchObject({ rows: ['1'], failure: '混み合っています' });
  act(result.current.retry);
  more();
  await answer('a,2', ['2']);
  more();
  await answer('a,3', []);
  more();
  expect(result.current).toMatchObject({ rows: ['1', '2'], isLoading: false });
  expect(ask.mock.calls.map(([, page]) => page)).toEqual([1, 2, 2, 3]);

  // Whoever has scrolled far stays there.
  act(() => void changed('check'));
  await answer('a,1', ['one']);
  expect(result.current.rows).toEqual(['1', '2']);
  await answer('a,2', ['two']);
  await answer('a,3', []);
  expect(result.current.rows).toEqual(['one', 'two']);

  act(() => void result.current.reload());
  rerender({ id: 'b' });
  await answer('a,1', ['late']);
  expect(result.current).toMatchObject({ rows: undefined, isLoading: true });
  await answer('b,1', { rows: ['B'], next_page: 0 });
  more();
  expect(result.current.rows).toEqual(['B']);
  expect(ask).toHaveBeenCalledTimes(9);

  // Whoever was at the end of a list, and is back before another one came, reads it anew.
  rerender({ id: 'a' });
  await answer('a,1', ['1']);
  more();
  await answer('a,2', []);
  rerender({ id: 'b' });
  rerender({ id: 'a' });
  await answer('a,1', []);
  expect(result.current.rows).toEqual([]);
});

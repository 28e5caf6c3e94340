import { act, renderHook } from '@testing-library/react';
import { kv } from '@/platform/kv';
import { useFirstOpening } from './useFirstOpening';

test('an appointment that loads slowly is told of once, and remembered', async () => {
  jest.useFakeTimers();
  const onFirst = jest.fn();
  const { rerender } = renderHook(({ id }) => useFirstOpening(id, true, onFirst), {
    initialProps: { id: 0 },
  });
  const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));
  await pass();
  expect(onFirst).toHaveBeenCalledTimes(1);
  rerender({ id: 9 });
  await pass();
  expect(onFirst).toHaveBeenCalledTimes(1);
  expect(await kv.get('FIRST_OPEN_INTENTION_9')).toBe('true');
});

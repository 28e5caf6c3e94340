import { act, renderHook } from '@testing-library/react';
import { useFirstOpening } from './useFirstOpening';

test('an appointment is told of once, and never over what was opened in its first second', async () => {
  jest.useFakeTimers();
  const onFirst = jest.fn();
  const { rerender } = renderHook(({ isWanted }) => useFirstOpening(9, isWanted, onFirst), {
    initialProps: { isWanted: true },
  });
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  await pass(900);
  rerender({ isWanted: false });
  await pass(1000);
  expect(onFirst).not.toHaveBeenCalled();
  for (const isWanted of [true, false, true]) {
    rerender({ isWanted });
    await pass(1100);
  }
  expect(onFirst).toHaveBeenCalledTimes(1);
});

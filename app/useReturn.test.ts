import { act, renderHook } from '@testing-library/react';
import { useDayOfAnswers, useReturn, useToday } from './useReturn';

afterEach(() => jest.useRealTimers());

test('an app that was open all night asks anew, once, and knows the day; a short look away asks nothing', () => {
  jest.useFakeTimers({ now: new Date('2026-01-05T20:00:00+09:00') });
  const read = jest.fn();
  const { result } = renderHook(() => {
    useReturn(read);
    return useToday();
  });
  const show = (visibilityState: string) => {
    Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  };
  const beAwayUntil = (time: Date) => {
    show('hidden');
    jest.setSystemTime(time);
    show('visible');
  };

  beAwayUntil(new Date('2026-01-05T20:00:50+09:00'));
  expect(read).not.toHaveBeenCalled();
  beAwayUntil(new Date('2026-01-06T07:30:00+09:00'));
  act(() => void jest.advanceTimersByTime(120_000));
  expect(read).toHaveBeenCalledTimes(1);
  expect(result.current).toBe('2026-01-06');

  jest.setSystemTime(new Date('2026-01-06T23:59:30+09:00'));
  act(() => void jest.advanceTimersByTime(120_000));
  expect(read).toHaveBeenCalledTimes(2);
  expect(result.current).toBe('2026-01-07');
});

test('answers of the day begin anew on a later day, and not where it is still the day before', () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 8) });
  const { result } = renderHook(useDayOfAnswers);
  const dayAt = (time: Date) => {
    jest.setSystemTime(time);
    act(() => void jest.advanceTimersByTime(60_000));
    return result.current;
  };
  const days = [new Date(2026, 0, 4, 13), new Date(2026, 0, 6, 1), new Date(2026, 0, 6, 4)].map(dayAt);
  expect(days).toEqual(['2026-01-05', '2026-01-05', '2026-01-06']);
});

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { formatISODate, todayInJapan } from './helpers/dates';

const minute = 60_000;

/** Calls at each minute, and whenever the app leaves the front or comes back; gives the way to end it. */
export function atEachMoment(look: () => void) {
  const timer = setInterval(look, minute);
  const subscription = AppState.addEventListener('change', look);
  return () => {
    clearInterval(timer);
    subscription.remove();
  };
}

/** For what is drawn from the clock: what `read` gives now, drawn anew once that has changed. */
export const useClock = <Value extends string | number | boolean | undefined>(read: () => Value): Value =>
  useSyncExternalStore(atEachMoment, read);

/** The day in Japan, where what the app shows happens, for the subject of a load that belongs to it. */
export const useToday = () => useClock(todayInJapan);

const dayOfAnswers = () => formatISODate(new Date(Date.now() - 3 * 60 * minute));

/**
 * The day that a daily check is answered for: it ends three hours after midnight, for whoever is at it then, and never
 * goes back, for whoever travels. Answers that were left overnight begin anew.
 */
export function useDayOfAnswers() {
  const day = useClock(dayOfAnswers);
  const [latest, setLatest] = useState(day);
  if (day > latest) setLatest(day);
  return latest;
}

/**
 * Phones keep an app open for days: calls when it comes back to the front, and when the day changes there; gives the way
 * to end it. A look away that is shorter than `shortLook`, ms, doesn't count.
 */
export function atEachReturn(call: () => unknown, shortLook = minute) {
  let day = todayInJapan();
  let leftAt: number | undefined;
  return atEachMoment(() => {
    const now = Date.now();
    if (AppState.currentState === 'background') {
      leftAt ??= now;
      return;
    }
    const isBack = leftAt !== undefined && now - leftAt >= shortLook;
    const isNewDay = day !== todayInJapan();
    leftAt = undefined;
    day = todayInJapan();
    if (isBack || isNewDay) call();
  });
}

/** For what others change, or the user in the system's settings; a load does so by itself once it names its changes. */
export function useReturn(onReturn: () => unknown, shortLook?: number) {
  const call = useEffectEvent(onReturn);
  useEffect(() => atEachReturn(() => call(), shortLook), [shortLook]);
}

/**
 * For what is still to come, such as a doctor's answer: while it is awaited and its screen is in sight, calls at each
 * minute, and when the app comes back to the front. Nobody is told of a look that has failed: another one follows.
 */
export function useAwaited(isAwaited: boolean, look: () => unknown) {
  const isLooking = useIsFocused() && isAwaited;
  const call = useEffectEvent(look);
  useEffect(
    () =>
      isLooking
        ? atEachMoment(() => {
            if (AppState.currentState !== 'background') call();
          })
        : undefined,
    [isLooking],
  );
}

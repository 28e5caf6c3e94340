import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { knownLanguage } from '@/i18n/language';
import { chooseTexts } from '@/i18n/useScreenTexts';
import { ask } from './ask';
import { navigationRef } from './navigation';
import { oneAtATime } from './oneAtATime';
import { hasUnsaved, holdUnsaved } from './unsaved';
import { unsavedTexts } from './unsavedTexts';

let isSettled = false;

/** Leaves screens whose content has been sent, or isn't wanted any more: none of them asks about it. */
export function leaveSettled<Result>(leave: () => Result) {
  isSettled = true;
  try {
    return leave();
  } finally {
    isSettled = false;
  }
}

const alone = oneAtATime();

const askAndLeave = (leave: () => unknown, isSending = false) =>
  alone(async () => {
    const { written, sending } = chooseTexts(unsavedTexts, knownLanguage(), 'lookup');
    const texts = isSending ? sending : written;
    const leaves = await ask(texts.title, texts.message, [
      { text: texts.stay, style: 'cancel' },
      { text: texts.leave, style: 'destructive', value: true },
    ]);
    if (leaves) leaveSettled(leave);
  });

/** For a way out that is no move between screens, such as the end of a sign-up: asks as those do. */
export function leaveUnsaved(leave: () => unknown) {
  if (hasUnsaved()) void askAndLeave(leave);
  else leave();
}

const keyInSight = () => navigationRef.getCurrentRoute()?.key;

/** Nothing at all, and a field that was emptied again, are the same to whoever looks at them. */
const withoutEmpty = (_: string, value: unknown) => (value === '' || value === null ? undefined : value);

/**
 * Whether a form differs from what the screen opened with. After a save without an answer, `isUnknown`, the server may
 * have either: to go back to the former content is a change, too.
 */
export function useIsChanged(form: unknown, isUnknown = false) {
  const content = JSON.stringify(form, withoutEmpty);
  const [known, setKnown] = useState<string | undefined>(content);
  const isChanged = content !== known;
  if (isUnknown && isChanged && known !== undefined) setKnown(undefined);
  return isChanged;
}

/** Keeps the screen below whatever a notice leads to, as something written does, though nobody is asked who leaves it. */
export function useHeld() {
  const { key } = useRoute();
  useEffect(() => holdUnsaved(key, false), [key]);
}

/**
 * Asks whoever leaves the screen, by any of its buttons, the system's way back or the browser's, before what is written
 * on it is dropped: once, whatever else closes with it. What is being sent may still fail: the first way out waits for
 * the outcome, a second one asks.
 */
export function useUnsavedQuestion(isWritten: boolean, isSending = false) {
  const navigation = useNavigation();
  const { key } = useRoute();
  useEffect(() => (isWritten ? holdUnsaved(key) : undefined), [isWritten, key]);

  const waiting = useRef<() => void>(undefined);
  const holds = useEffectEvent(() => isWritten && !isSettled);
  const wait = useEffectEvent((leave: () => void) => {
    if (isSending && !waiting.current) waiting.current = leave;
    else void askAndLeave(leave, isSending);
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.defaultPrevented || !holds()) return;
        event.preventDefault();
        // A copy: the same action once more would pass the other questions that this screen has to ask.
        const { type, payload, source, target } = event.data.action;
        const left = keyInSight();
        // What was sent, or a tapped notice, may have led elsewhere meanwhile: the move would close that.
        wait(() => keyInSight() === left && navigation.dispatch({ type, payload, source, target }));
      }),
    [navigation],
  );

  const leaveSaved = useEffectEvent(() => {
    if (!isWritten) waiting.current?.();
    waiting.current = undefined;
  });
  useEffect(() => {
    if (!isSending) leaveSaved();
  }, [isSending]);
}

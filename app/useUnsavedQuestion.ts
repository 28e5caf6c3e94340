import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ask } from '@/app/ask';
import { IMLocalized } from '@/i18n/IMLocalized';
import { holdUnsaved } from './unsaved';

let isSettled = false;

/** Leaves screens whose content has been sent, or is not wanted any more: none of them asks about it. */
export function leaveSettled(leave: () => void) {
  isSettled = true;
  try {
    leave();
  } finally {
    isSettled = false;
  }
}

/** Whether a form differs from what the screen opened with. */
export function useIsChanged(form: unknown) {
  const content = JSON.stringify(form);
  const [opened] = useState(content);
  return content !== opened;
}

/**
 * Asks whoever leaves the screen, by any of its buttons, the system's way back or the browser's, before what is written
 * on it is dropped: once, also when other screens that hold something close with it. What is being sent needs no question.
 */
export function useUnsavedQuestion(isWritten: boolean, isSending = false) {
  const navigation = useNavigation();
  const { key } = useRoute();
  useEffect(() => (isWritten ? holdUnsaved(key) : undefined), [isWritten, key]);

  usePreventRemove(isWritten && !isSending, async ({ data }) => {
    const leaves =
      isSettled ||
      (await ask(IMLocalized('txt_unsavedTitle'), IMLocalized('txt_unsavedMessage'), [
        { text: IMLocalized('txt_unsavedStay'), style: 'cancel' },
        { text: IMLocalized('txt_unsavedLeave'), style: 'destructive', value: true },
      ]));
    if (leaves) leaveSettled(() => navigation.dispatch(data.action));
  });
}

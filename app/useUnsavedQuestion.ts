import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { ask } from '@/app/ask';
import { IMLocalized } from '@/i18n/IMLocalized';

/**
 * Asks whoever leaves the screen, by its own button or the system's way back, before what would be sent from it is
 * dropped. `settle` says that it has been sent, or is not wanted any more.
 */
export function useUnsavedQuestion(form: unknown, isSending: boolean) {
  const navigation = useNavigation();
  const content = JSON.stringify(form);
  const [opened] = useState(content);
  const isSettled = useRef(false);

  usePreventRemove(content !== opened && !isSending, async ({ data }) => {
    const leaves =
      isSettled.current ||
      (await ask(IMLocalized('txt_unsavedTitle'), IMLocalized('txt_unsavedMessage'), [
        { text: IMLocalized('txt_unsavedStay'), style: 'cancel' },
        { text: IMLocalized('txt_unsavedLeave'), style: 'destructive', value: true },
      ]));
    if (leaves) navigation.dispatch(data.action);
  });
  const asks = content !== opened;
  useEffect(() => {
    if (Platform.OS !== 'web' || !asks) return;
    const hold = (event: BeforeUnloadEvent) => {
      if (!isSettled.current) event.preventDefault();
    };
    window.addEventListener('beforeunload', hold);
    return () => window.removeEventListener('beforeunload', hold);
  }, [asks]);
  return {
    settle: () => {
      isSettled.current = true;
    },
  };
}

import { useNavigationState, usePreventRemove } from '@react-navigation/native';
import { useCallback } from 'react';
import type { SignedOutRoute } from '@/app/routes';
import { useAuth, useAuthDispatch } from '@/app/stores/auth';

/** Ends the organisation step after a sign-up. The main stack then holds the home alone. */
export function useFinishAuthProcessing() {
  const dispatch = useAuthDispatch();
  return useCallback(
    () => dispatch({ type: 'UPDATE_AUTH_PROCESSING', flagAuthIsProcessing: false }),
    [dispatch],
  );
}

const signUpRoutes: (string | undefined)[] = ['Auth', 'NotificationSettingModal'] satisfies SignedOutRoute[];

/**
 * For the screens that the step begins with: the system's way back ends the step, too. Under them lies a sign-up that
 * is done; a stack of their own begins with them.
 */
export function useBackEndsSignUp() {
  const isPending = useAuth().state.flagAuthIsProcessing === true;
  const isFirst = useNavigationState(
    ({ routes, index }) => !index || signUpRoutes.includes(routes[index - 1]?.name),
  );
  usePreventRemove(isPending && isFirst, useFinishAuthProcessing());
}

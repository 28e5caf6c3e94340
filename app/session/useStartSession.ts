import { useCallback } from 'react';
import type { CurrentUser } from '@/api/rails/users';
import { useAuthDispatch, type Session } from '@/app/stores/auth';
import { checkVeltoAccount } from './checkVeltoAccount';

interface SessionFields extends Omit<Session, 'token' | 'patientId' | 'fromAuthFlow'> {
  /** False leaves the user record to the load that follows every sign-in. */
  setsUser?: boolean;
  /** The token of the session that goes on with a new one */
  renews?: string;
}

/**
 * Opens the session of a user record that a server has just answered with. Unless `fields` say whether the
 * user belongs to the partner organisation, the server is asked first; no answer counts as no.
 */
export function useStartSession() {
  const dispatch = useAuthDispatch();

  return useCallback(
    async (user: CurrentUser, { setsUser = true, ...fields }: SessionFields = {}) => {
      const token = user.authentication_token;
      if (!token) return;
      const isVeltoUser = fields.isVeltoUser ?? (await checkVeltoAccount(token).catch(() => false));
      dispatch({
        type: 'LOG_IN',
        authId: String(user.id),
        ...fields,
        token,
        patientId: user.patients?.[0]?.id,
        fromAuthFlow: true,
        isVeltoUser,
      });
      // The log-in replaces the whole session, so the user comes after it.
      if (setsUser) dispatch({ type: 'UPDATE_USER', currentUser: user });
    },
    [dispatch],
  );
}

import { renderHook } from '@testing-library/react';
import { AuthContext, type AuthState } from '@/app/stores/auth';
import { useHasPassword } from './useHasPassword';

test.each<[string, Partial<AuthState>, boolean]>([
  ['by a linked municipal ID', { isSSOUser: true, currentUser: { id: 1, is_user_sso: false } }, true],
  ['by an ID alone', { isSSOUser: true, currentUser: { id: 1, is_user_sso: true } }, false],
  ['by an ID, before the account has loaded', { isSSOUser: true }, false],
])('a session %s', (_, state, hasPassword) => {
  const { result } = renderHook(useHasPassword, {
    wrapper: ({ children }) => (
      <AuthContext value={{ state: { initialized: true, ...state }, dispatch: () => {} }}>
        {children}
      </AuthContext>
    ),
  });
  expect(result.current).toBe(hasPassword);
});

import { useAuth } from '@/app/stores/auth';

/** Whether the account has a password here: whoever signs in through a municipality, a school or a company has none. */
export function useHasPassword() {
  const { isSSOUser, currentUser } = useAuth().state;
  return !(currentUser?.is_user_sso ?? isSSOUser);
}

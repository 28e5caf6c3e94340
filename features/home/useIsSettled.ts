import { useEffect, useState } from 'react';
import { useAuth } from '@/app/stores/auth';

/** ms */
const pause = 2000;

/** False just after a sign-in through an identity provider, whose window is still closing over the app. */
export function useIsSettled() {
  const { fromAuthFlow, isSSOUser } = useAuth().state;
  const mustWait = Boolean(fromAuthFlow && isSSOUser);
  const [hasWaited, setWaited] = useState(false);
  useEffect(() => {
    if (!mustWait) return;
    const timer = setTimeout(() => setWaited(true), pause);
    return () => clearTimeout(timer);
  }, [mustWait]);
  return !mustWait || hasWaited;
}

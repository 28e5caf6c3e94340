import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** How long what is agreed to stands in sight before the button under it can be pressed, ms */
const look = 2000;

/**
 * For a button that pays or books at one touch: whether `subject`, the sum or the time, has been in sight for a while as
 * it stands now. Nobody agrees to it by touching one time too many.
 */
export function useSeen(subject: string | number | undefined) {
  const isFocused = useIsFocused();
  const inSight = isFocused ? subject : undefined;
  const [seen, setSeen] = useState<typeof subject>();
  useEffect(() => {
    if (inSight === undefined) return;
    const timer = setTimeout(() => setSeen(inSight), look);
    return () => {
      clearTimeout(timer);
      setSeen(undefined);
    };
  }, [inSight]);
  return inSight !== undefined && inSight === seen;
}

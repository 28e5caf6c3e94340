import { useEffect, useState } from 'react';
import { ThemedText } from '@/ui/ThemedText';
import { elapsedTime } from './elapsedTime';

/** Counts on each second, so that a picture of the screen is told from the screen. */
export function ElapsedTime({ since }: { since: string }) {
  const [text, setText] = useState(() => elapsedTime(since));
  useEffect(() => {
    const timer = setInterval(() => setText(elapsedTime(since)), 1000);
    return () => clearInterval(timer);
  }, [since]);
  return (
    <ThemedText color="white" align="center" lineHeight={18}>
      {text}
    </ThemedText>
  );
}

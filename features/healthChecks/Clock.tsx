import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { ThemedText } from '@/ui/ThemedText';

/** The present minute: whoever looks at the passport sees that it isn't a picture. */
export function Clock() {
  const [text, setText] = useState(() => IMLocalized('txt_get_time_now'));
  useEffect(() => {
    const timer = setInterval(() => setText(dayjs().format('YYYY.M.D HH:mm')), 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <ThemedText color="white" weight="bold" size="m3" align="center">
      {text}
    </ThemedText>
  );
}

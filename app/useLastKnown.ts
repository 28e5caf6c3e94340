import { useState } from 'react';

/** The last value that there was on this day: for what is better old than missing. */
export function useLastKnown<Value>(value: Value | undefined, day: string): Value | undefined {
  const [known, keep] = useState({ day, value });
  const isNews = value !== undefined && value !== known.value;
  if (isNews || day !== known.day) keep({ day, value });
  return value ?? (day === known.day ? known.value : undefined);
}

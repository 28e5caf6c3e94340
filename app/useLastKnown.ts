import { useState } from 'react';

/** The last value that there was: for what is better old than missing. */
export function useLastKnown<Value>(value: Value | undefined): Value | undefined {
  const [known, keep] = useState(value);
  if (value !== undefined && value !== known) keep(value);
  return value ?? known;
}

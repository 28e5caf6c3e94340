import { useState } from 'react';

/** The last value that there was for this subject, such as a day: for what is better old than missing. */
export function useLastKnown<Value>(value: Value | undefined, subject: string): Value | undefined {
  const [known, keep] = useState({ subject, value });
  const isNews = value !== undefined && value !== known.value;
  if (isNews || subject !== known.subject) keep({ subject, value });
  return value ?? (subject === known.subject ? known.value : undefined);
}

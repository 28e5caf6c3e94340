/**
 * For a member's own password. A browser or phone that keeps it would offer it to whoever shares the tablet, and with it
 * the member's data. Firefox asks to keep it all the same.
 */
export const neverKept = { autoComplete: 'one-time-code', importantForAutofill: 'no' } as const;

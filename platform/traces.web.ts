import type { forgetTraces as forgetOnPhones } from './traces';

/** A browser keeps them itself. */
export const forgetTraces: typeof forgetOnPhones = async () => {};

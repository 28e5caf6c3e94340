import type { forgetDocuments as forgetOnPhones } from './documents';

/** A browser keeps them itself. */
export const forgetDocuments: typeof forgetOnPhones = async () => {};

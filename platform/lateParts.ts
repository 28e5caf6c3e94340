/** A phone has the whole app in one file. */
export {};

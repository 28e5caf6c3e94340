import type * as onPhones from './traces';

/** A browser keeps them itself. */
export const forgetTraces: typeof onPhones.forgetTraces = async () => {};
export const forgetPicked: typeof onPhones.forgetPicked = async () => {};

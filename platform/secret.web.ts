import type { SecretStore } from './secret';

/** A browser has no store that a page's scripts can't read: nothing is kept here. */
export const secret: SecretStore = {
  get: async () => null,
  set: async () => {},
  remove: async () => {},
};

import type { nativePreference as phone } from './nativePreference';

export const nativePreference: typeof phone = async () => null;

import { kv } from '@/platform/kv';

// What the round trip to a city's identity provider keeps on the device
export const cityKey = 'cityOS_cityId';
export const codeKey = 'cityOS_ssoToken';
/** Stays behind after a sign-in: by it the log-out knows that these keys have to go. */
export const cityStateKey = 'cityOS_state';

/** Takes away what a round trip to a city has left on the device. */
export async function forgetCityTrip() {
  if (await kv.get(cityStateKey)) await kv.remove(cityKey, cityStateKey, codeKey);
}

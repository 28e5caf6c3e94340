import { randomBytes, sha256 } from '@/platform/random';

const LETTERS_AND_DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** The state by which the app knows its own sign-in again: letters and digits, each as likely as the next. */
export function generateState(length = 32) {
  const count = LETTERS_AND_DIGITS.length;
  // The bytes above the last whole round of the alphabet would favour its first letters.
  const fair = 256 - (256 % count);
  let state = '';
  while (state.length < length) {
    for (const byte of randomBytes(length - state.length)) {
      if (byte < fair) state += LETTERS_AND_DIGITS[byte % count];
    }
  }
  return state;
}

/** A verifier for a proof key. */
export function generateRandomString(length = 32) {
  const unreserved = `${LETTERS_AND_DIGITS}-._~`;
  return Array.from(randomBytes(length), (byte) => unreserved[byte % unreserved.length]).join('');
}

export async function generateCodeChallenge(verifier: string) {
  return (await sha256(verifier)).replaceAll('+', '-').replaceAll('/', '_').replace(/=+$/, '');
}

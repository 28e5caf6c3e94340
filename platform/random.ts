import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync, getRandomBytes } from 'expo-crypto';

/** Bytes from the system's secure random source. */
export const randomBytes = (count: number): Uint8Array => getRandomBytes(count);

/** The SHA-256 digest of a text, in Base64. */
export const sha256 = (text: string): Promise<string> =>
  digestStringAsync(CryptoDigestAlgorithm.SHA256, text, { encoding: CryptoEncoding.BASE64 });

import { device } from '@/platform/device';
import { kv } from '@/platform/kv';

/** The display languages in the order of the settings' picker: each row's label, and the label of the current value. */
export const appLanguages = [
  { code: 'ja', label: '日本語（Japanese）', currentLabel: '日本語（Japanese)' },
  { code: 'en', label: 'English', currentLabel: 'English' },
  { code: 'vi', label: 'Tiếng Việt (Vietnamese)', currentLabel: 'Tiếng Việt (Vietnamese)' },
  { code: 'hi', label: 'हिंदी (Hindi)', currentLabel: 'हिंदी (Hindi)' },
  { code: 'pt', label: 'português (Portuguese)', currentLabel: 'português (Portuguese)' },
  { code: 'zh', label: '汉语（Chinese）', currentLabel: '汉语（Chinese)' },
  { code: 'ar', label: '(Arabic) عربى', currentLabel: 'عربى (Arabic)' },
] as const;

export type AppLanguage = (typeof appLanguages)[number]['code'];

export function isAppLanguage(code: string | null | undefined): code is AppLanguage {
  return appLanguages.some((language) => language.code === code);
}

const storageKey = 'defaultLanguage';

/** The display language that the user chose: null until one is stored, undefined until the start has read it. */
export const knownLanguage = kv.hold(storageKey);

/** Calls back when the display language has changed, and asks for it where it isn't known yet; gives the way to stop. */
export function onLanguage(listener: () => void) {
  if (knownLanguage() === undefined) readLanguage().catch(() => {});
  return kv.onHeld(listener);
}

export function readLanguage(): Promise<string | null> {
  return kv.get(storageKey);
}

/** The language in which servers are asked: Japanese until one has been chosen. */
export const askedLanguage = () => knownLanguage() || 'ja';

export function storeLanguage(code: AppLanguage): Promise<void> {
  return kv.set(storageKey, code);
}

/** The first two letters of the device's locale, which may be none of the app's languages. */
export function deviceLanguage(): string {
  return device.localeTag.slice(0, 2);
}

/**
 * Reads the display language and, where none is stored, stores the device's, or English for a language that the
 * app doesn't speak.
 */
export async function readOrInitialiseLanguage(): Promise<string> {
  const stored = await readLanguage();
  if (stored) return stored;
  const code = deviceLanguage();
  const language = isAppLanguage(code) ? code : 'en';
  storeLanguage(language).catch(() => {});
  return language;
}

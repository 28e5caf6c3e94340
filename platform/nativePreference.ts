import { requireOptionalNativeModule } from 'expo';

type NativePreferences = { get(name: string): Promise<string | null> };

/** A text from the system's preferences, where an earlier install of the app may have left it. */
export async function nativePreference(name: string): Promise<string | null> {
  const preferences = requireOptionalNativeModule<NativePreferences>('NativePreferences');
  return (await preferences?.get(name)) ?? null;
}

import { requireOptionalNativeModule } from 'expo';
import { Platform, Settings } from 'react-native';

type NativePreferences = { get(name: string): Promise<string | null> };

/** A text from the system's preferences, where an earlier install of the app may have left it. */
export async function nativePreference(name: string): Promise<string | null> {
  if (Platform.OS === 'ios') return (Settings.get(name) as string | undefined) ?? null;
  const preferences = requireOptionalNativeModule<NativePreferences>('NativePreferences');
  return (await preferences?.get(name)) ?? null;
}

import { reloadAppAsync } from 'expo';
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import * as SplashScreen from 'expo-splash-screen';
import { Platform } from 'react-native';

export type DeviceInfo = {
  os: 'android' | 'ios';
  model: string;
  type: 'phone' | 'tablet' | 'desktop' | 'tv' | 'unknown';
  /** The first language the device's owner has chosen, e.g. "ja-JP". */
  localeTag: string;
  /** Whether that language is written right to left. */
  isRTL: boolean;
  /** Whether it is used with a mouse, whose wheel moves nothing sideways: such rows then show their scroll bar. */
  hasMouse: boolean;
  appVersion: string;
  buildVersion: string;
  /** The name its owner gave the device. */
  name(): Promise<string>;
};

/** The first language as it is set now: Android lets the app run on when its owner chooses another one. */
export function currentLocale(): Pick<DeviceInfo, 'localeTag' | 'isRTL'> {
  const locale = getLocales().at(0);
  return { localeTag: locale?.languageTag ?? 'ja-JP', isRTL: locale?.textDirection === 'rtl' };
}
const types = ['unknown', 'phone', 'tablet', 'desktop', 'tv'] as const;

export const device: DeviceInfo = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  model: Device.modelName ?? '',
  type: types[Device.deviceType ?? 0],
  ...currentLocale(),
  hasMouse: false,
  appVersion: Application.nativeApplicationVersion ?? '',
  buildVersion: Application.nativeBuildVersion ?? '',
  name: async () => Device.deviceName ?? Device.modelName ?? '',
};

export function restartApp(): Promise<void> {
  // After a restart the splash screen hears of no first drawing, and would stay for good.
  SplashScreen.hide();
  return reloadAppAsync();
}

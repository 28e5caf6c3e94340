import type { ExpoConfig } from 'expo/config';

// Identity providers lead back to these addresses; Android tells the letter cases apart.
const callbackSchemes =
  (process.env.EXPO_PUBLIC_RELEASE_CHANNEL || 'production') === 'production'
    ? ['com.tavro', 'com.tavro.patient', 'com.tavro.Patient']
    : ['com.tavro', 'com.tavro.patientstaging', 'com.tavro.PatientStaging'];

const config: ExpoConfig = {
  name: 'Tavro',
  slug: 'tavro-patient',
  scheme: ['tavro', ...callbackSchemes],
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'jp.tavro.patient', versionCode: 1 },
  ios: { bundleIdentifier: 'jp.tavro.patient' },
  web: { bundler: 'metro', output: 'single', name: 'Tavro', lang: 'ja' },
  plugins: [
    'expo-secure-store',
    'expo-web-browser',
    'expo-localization',
    'expo-font',
    [
      'react-native-maps',
      {
        androidGoogleMapsApiKey: process.env.MAPS_KEY_ANDROID,
        iosGoogleMapsApiKey: process.env.MAPS_KEY_IOS,
      },
    ],
  ],
};

export default config;

import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withPodfile,
  type ConfigPlugin,
} from 'expo/config-plugins';
import permissionReasons from './i18n/permissionReasons.json';
import { settingFaults } from './settings/release';

const icons = './src/assets/images/app';

const fontFiles = ['Ronoto-Black', 'Ronoto-Bold', 'Ronoto-Medium', 'Vododo-Veridez'].map(
  (family) => `./src/assets/fonts/${family}.ttf`,
);

const reasons = permissionReasons.ja;
/** An iPhone asks for a permission in its own language. */
const locales = Object.fromEntries(
  Object.entries(permissionReasons).map(([language, { camera, microphone, photos, location }]) => [
    language,
    {
      ios: {
        NSCameraUsageDescription: camera,
        NSMicrophoneUsageDescription: microphone,
        NSPhotoLibraryUsageDescription: photos,
        NSLocationWhenInUseUsageDescription: location,
      },
    },
  ]),
);

// The project files of the messaging and analytics service; without them a build has neither.
const firebaseFiles = {
  android: process.env.FIREBASE_FILE_ANDROID,
  ios: process.env.FIREBASE_FILE_IOS,
};
const hasFirebase = Boolean(firebaseFiles.android || firebaseFiles.ios);

// Identity providers lead back to these addresses; Android tells the letter cases apart.
const callbackSchemes =
  (process.env.EXPO_PUBLIC_RELEASE_CHANNEL || 'production') === 'production'
    ? ['com.tavro', 'com.tavro.patient', 'com.tavro.Patient']
    : ['com.tavro', 'com.tavro.patientstaging', 'com.tavro.PatientStaging'];

const faults = process.env.NODE_ENV === 'test' ? [] : settingFaults(process.env);
if (faults.length) {
  throw new Error(
    [
      'These settings keep the app from being built for its users:',
      ...faults,
      "settings/README.md explains them. For a developer's build set EXPO_PUBLIC_RELEASE_CHANNEL=development.",
    ].join('\n  '),
  );
}

// A developer's phone talks to the local service without encryption.
const isDevelopment = process.env.EXPO_PUBLIC_RELEASE_CHANNEL === 'development';

const config: ExpoConfig = {
  name: 'Tavro',
  slug: 'tavro-patient',
  scheme: ['tavro', ...callbackSchemes],
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  icon: `${icons}/icon.png`,
  locales,
  android: {
    package: 'com.tavro.patient',
    versionCode: 1,
    adaptiveIcon: { foregroundImage: `${icons}/adaptive-icon.png`, backgroundColor: '#ffffff' },
    // Health data and sessions belong to this phone alone.
    allowBackup: false,
    googleServicesFile: firebaseFiles.android,
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.RECORD_AUDIO'],
  },
  ios: {
    bundleIdentifier: 'com.tavro.Patient',
    appleTeamId: process.env.APPLE_TEAM,
    googleServicesFile: firebaseFiles.ios,
    infoPlist: {
      CFBundleDevelopmentRegion: 'ja',
      // The system's own texts, such as the camera's buttons, then follow the phone's language.
      CFBundleAllowMixedLocalizations: true,
    },
  },
  web: {
    bundler: 'metro',
    output: 'single',
    name: 'Tavro',
    lang: 'ja',
    favicon: `${icons}/favicon.png`,
  },
  plugins: [
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-web-browser',
    'expo-localization',
    // Built into the Android app: reading them at each start would keep the first screen waiting.
    ['expo-font', { android: { fonts: fontFiles } }],
    'expo-iap',
    [
      'expo-splash-screen',
      { image: `${icons}/adaptive-icon.png`, imageWidth: 240, backgroundColor: '#ffffff' },
    ],
    [
      'expo-notifications',
      { icon: `${icons}/notification-icon.png`, enableBackgroundRemoteNotifications: true },
    ],
    [
      'expo-camera',
      {
        cameraPermission: reasons.camera,
        microphonePermission: reasons.microphone,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission: reasons.camera,
        microphonePermission: reasons.microphone,
        photosPermission: reasons.photos,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: reasons.location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      '@stripe/stripe-react-native',
      {
        // Without a merchant no claim to Apple Pay, which the app doesn't offer
        merchantIdentifier: '',
        enableGooglePay: false,
        // Its code as a Swift package needs dynamic frameworks; the app's are static.
        disableSPM: true,
      },
    ],
    [
      'react-native-maps',
      {
        // Without any key the first map would end the app; with a wrong one it stays empty.
        androidGoogleMapsApiKey: process.env.MAPS_KEY_ANDROID || 'none',
        iosGoogleMapsApiKey: process.env.MAPS_KEY_IOS || 'none',
      },
    ],
    [
      'expo-build-properties',
      {
        // Not every library says which of its classes must keep their names.
        android: { usesCleartextTraffic: isDevelopment, enableMinifyInReleaseBuilds: false },
        ios: { useFrameworks: 'static' },
      },
    ],
    ...(hasFirebase ? ['@react-native-firebase/app', '@react-native-firebase/messaging'] : []),
  ],
};

/**
 * Whoever makes the letters larger or bolder in the middle of a form would find it empty: Android would make its window
 * anew. So it would when a tablet's wireless keyboard falls asleep, which it tells as another way to navigate.
 */
const withKeptWindow: ConfigPlugin = (app) =>
  withAndroidManifest(app, (project) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    activity['android:configChanges'] += '|fontScale|fontWeightAdjustment|navigation';
    return project;
  });

/** Some makers' phones darken light apps by themselves, and leave some texts dark on dark, unless an app forbids it. */
const withOwnColours: ConfigPlugin = (app) =>
  withAndroidStyles(app, (project) => {
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:forceDarkAllowed',
      value: 'false',
      targetApi: '29',
    });
    return project;
  });

/** The store would hide the app from every device without a camera that focuses: codes can be typed, and photos chosen. */
const withAnyCamera: ConfigPlugin = (app) =>
  withAndroidManifest(app, (project) => {
    project.modResults.manifest['uses-feature'] = ['camera', 'camera.autofocus'].map((feature) => ({
      $: { 'android:name': `android.hardware.${feature}`, 'android:required': 'false' },
    }));
    return project;
  });

/** Up to its version 26 the messaging service's plugin doesn't find the place where an iPhone starts it. */
const withMessaging: ConfigPlugin = (app) =>
  withAppDelegate(app, (project) => {
    const { contents } = CodeGenerator.mergeContents({
      tag: 'messaging',
      comment: '//',
      src: project.modResults.contents,
      newSrc: '    FirebaseApp.configure()',
      anchor: /didFinishLaunchingWithOptions: launchOptions\)/,
      offset: 0,
    });
    project.modResults.contents = contents;
    return project;
  });

/** On iOS the messaging service's own way to fetch its code needs dynamic frameworks; the app's are static. */
const withStaticMessaging: ConfigPlugin = (app) =>
  withPodfile(app, (project) => {
    project.modResults.contents = `$RNFirebaseDisableSPM = true\n${project.modResults.contents}`;
    return project;
  });

export default withKeptWindow(
  withOwnColours(withAnyCamera(withStaticMessaging(hasFirebase ? withMessaging(config) : config))),
);

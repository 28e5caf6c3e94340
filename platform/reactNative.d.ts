// Loaded first, so that what is declared here comes before its own.
import 'react-native';

/** What the types of React Native leave open. */
declare global {
  namespace NodeJS {
    interface ProcessEnv {
      [setting: `EXPO_PUBLIC_${string}`]: string | undefined;
    }
  }
  interface NodeRequire {
    (asset: `${string}.${'png' | 'ttf'}`): number;
  }
}

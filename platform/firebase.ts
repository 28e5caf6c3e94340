import { getApps } from '@react-native-firebase/app';

/** Whether the build holds the project file of a deployment; without one the project's services refuse every call. */
export const hasFirebase = () => getApps().length > 0;

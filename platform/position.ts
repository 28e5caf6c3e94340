import * as Location from 'expo-location';
import type { Position } from './MapView';
import { inTime } from './wait';

export type PositionService = {
  /** Whether the system grants access now; never asks the user. */
  isPermitted(): Promise<boolean>;
  /** Lets the system ask the user; gives whether access is granted. */
  request(): Promise<boolean>;
  /** Where the device is. Rejects without access, which it never asks for, and when no position is found in time. */
  current(): Promise<Position>;
};

const isPermitted = async () => (await Location.getForegroundPermissionsAsync()).granted;

export const position: PositionService = {
  isPermitted,
  request: async () => (await Location.requestForegroundPermissionsAsync()).granted,
  async current() {
    if (!(await isPermitted())) throw new Error('The position may not be read');
    const found = (await Location.getLastKnownPositionAsync({ maxAge: 10_000 })) ?? (await findInTime());
    const { latitude, longitude } = found.coords;
    return { latitude, longitude };
  },
};

/** The system itself searches for as long as it takes. */
const findInTime = () =>
  inTime(
    Location.getCurrentPositionAsync({
      accuracy: Location.Accuracy.High,
      mayShowUserSettingsDialog: false,
    }),
    15_000,
  );

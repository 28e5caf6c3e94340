import type { Position, Region } from '@/platform/MapView';

/** A few streets around a place. */
export const around = ({ latitude, longitude }: Position): Region => ({
  latitude,
  longitude,
  latitudeDelta: 0.02,
  longitudeDelta: 0.02,
});

/** Where the search begins while nobody knows where the user is. */
export const tokyoStation = around({ latitude: 35.681236, longitude: 139.767125 });

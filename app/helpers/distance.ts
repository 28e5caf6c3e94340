import type { Position } from '@/platform/MapView';

/** Mean radius of the earth, metres */
const earthRadius = 6_371_008.8;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Over the earth's surface, as the crow flies; undefined to a place whose position the server doesn't know. */
export function distanceMetres(
  from: Position,
  { latitude, longitude }: { [Name in keyof Position]?: number | null },
) {
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  const north = Math.sin(radians(latitude - from.latitude) / 2);
  const east = Math.sin(radians(longitude - from.longitude) / 2);
  const chord = north ** 2 + Math.cos(radians(from.latitude)) * Math.cos(radians(latitude)) * east ** 2;
  return 2 * earthRadius * Math.asin(Math.min(1, Math.sqrt(chord)));
}

/** With one decimal place, halves rounded up: 1250 m are "1.3". */
export const kilometres = (metres: number) => (Math.round(metres / 100) / 10).toFixed(1);

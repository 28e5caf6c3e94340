/** Where the result sheet rests: over the whole map, with three results in sight, or all but closed. */
export type Stop = 'full' | 'thumb' | 'close';

const order: Stop[] = ['full', 'thumb', 'close'];

/** The top edge of the sheet in a window of that height, px */
export const stopsIn = (height: number): Record<Stop, number> => ({
  full: 90,
  // On a phone that lies on its side it would stand under the header, and its bar out of reach.
  thumb: Math.max(140, Math.round(height) - 300),
  close: Math.round(height) - 95,
});

/** How far the sheet must be dragged to leave its stop, px */
const threshold = 80;

/** Where a sheet goes that was let go with its edge at `top`: by one stop at most. */
export function stopAfter(stop: Stop, top: number, stops: Record<Stop, number>): Stop {
  const moved = top - stops[stop];
  const step = moved > threshold ? 1 : moved < -threshold ? -1 : 0;
  return order[order.indexOf(stop) + step] ?? stop;
}

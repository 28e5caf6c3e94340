import type { PositionService } from './position';

// Some browsers grant access for this visit only, and go on calling it undecided.
let isGranted = false;

async function isPermitted() {
  if (isGranted) return true;
  const permission = await navigator.permissions?.query({ name: 'geolocation' }).catch(() => undefined);
  return permission?.state === 'granted';
}

const find = (options?: PositionOptions) =>
  new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, options),
  );

export const position: PositionService = {
  isPermitted,
  /** A browser asks when it is told to find the position; whether it then finds one is another matter. */
  async request() {
    const answer = find({ maximumAge: Infinity }).then(
      () => (isGranted = true),
      ({ code, PERMISSION_DENIED }: GeolocationPositionError) => (isGranted = code !== PERMISSION_DENIED),
    );
    // Its question may stay open for as long as the page does: that is no refusal, and a late yes holds from then on.
    return Promise.race([answer, new Promise<boolean>((resolve) => setTimeout(resolve, 15_000, true))]);
  },
  async current() {
    // Without this the browser asks by itself, even those who have just declined.
    if (!(await isPermitted())) throw new Error('The position may not be read');
    const { coords } = await find({ enableHighAccuracy: true, timeout: 15_000, maximumAge: 10_000 });
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
};

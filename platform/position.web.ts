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
    isGranted = await find({ maximumAge: Infinity }).then(
      () => true,
      ({ code, PERMISSION_DENIED }: GeolocationPositionError) => code !== PERMISSION_DENIED,
    );
    return isGranted;
  },
  async current({ timeout = 15_000, maxAge = 10_000 } = {}) {
    // Without this the browser asks by itself, even those who have just declined.
    if (!(await isPermitted())) throw new Error('The position may not be read');
    const { coords } = await find({ enableHighAccuracy: true, timeout, maximumAge: maxAge });
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
};

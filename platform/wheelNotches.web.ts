import type { onNotch as onPhoneNotch } from './wheelNotches';

export const onNotch: typeof onPhoneNotch = (view, room, turn) => {
  if (!(view instanceof HTMLElement)) return undefined;
  let last = 0;
  // A trackpad begins with a small step, and scrolls as ever.
  let areNotches = false;
  const listener = (event: WheelEvent) => {
    const { ctrlKey, deltaY, timeStamp } = event;
    // The page's scale divides the steps.
    if (timeStamp - last > 100) areNotches = Math.abs(deltaY) * devicePixelRatio > room;
    last = timeStamp;
    // With Ctrl the wheel changes that scale.
    if (!areNotches || ctrlKey) return;
    event.preventDefault();
    turn(deltaY > 0 ? 1 : -1);
  };
  view.addEventListener('wheel', listener, { passive: false });
  return () => view.removeEventListener('wheel', listener);
};

/** How long a second touch is still one too many, ms: people who tremble, hurry or doubt take up to 0.8 s */
const pause = 900;
/** Each further touch begins the pause anew; whoever keeps tapping still gets through after so long, ms */
const longestPause = 1500;
/** How far from the first one it lands at the most */
const reach = 30;

export interface Touch<Control> {
  x: number;
  y: number;
  /** When the system saw it, ms */
  time: number;
  /** What it has pressed; nothing where it came down beside every button */
  control?: Control;
  /** The control's test id: those of one name are each other's equals, such as the way back of several screens. */
  name?: string;
}

/**
 * Tells whether a touch follows another one at its place and reaches what was not there at the first: it must not pay,
 * agree or answer. The same control may be touched as fast as anybody likes, and whoever has missed one means the next
 * touch.
 */
export function secondTouches<Control>() {
  let first: Touch<Control> | undefined;
  let last = 0;
  const begin = (touch?: Touch<Control>) => {
    first = touch;
    last = touch?.time ?? 0;
  };
  return {
    /** Begins anew with this touch, or without any after one that only began to scroll. */
    begin,
    isStray(touch: Touch<Control>) {
      const isStray =
        first?.control !== undefined &&
        touch.time - last < pause &&
        touch.time - first.time < longestPause &&
        Math.hypot(touch.x - first.x, touch.y - first.y) < reach &&
        first.control !== touch.control &&
        !(touch.name && first.name === touch.name);
      if (isStray) last = touch.time;
      else begin(touch);
      return isStray && touch.control !== undefined;
    },
  };
}

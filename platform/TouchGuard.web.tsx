import { useEffect } from 'react';
import { controls } from './focus';
import { secondTouches } from './secondTouch';
import type { TouchGuard as PhoneGuard } from './TouchGuard';

const touches = secondTouches<Element>();

function touchOf({ clientX: x, clientY: y, timeStamp: time, target }: MouseEvent) {
  const touched = target as HTMLElement;
  const pressed = touched.closest(`${controls}, [tabindex]`) ? touched : undefined;
  const control = pressed?.closest<HTMLElement>(controls) ?? pressed;
  return { x, y, time, control, name: control?.dataset.testid };
}

/** What pressed last: the click after it doesn't tell in every browser. */
let pointer = '';
function notePointer(event: PointerEvent) {
  pointer = event.pointerType;
  // No click follows on a button that can't be pressed yet, or on a page that moves: it is a second touch all the same.
  if (pointer === 'touch') touches.isStray(touchOf(event));
}

/** The browser scrolls with this touch: what lies at its place afterwards is another thing, and the next touch is meant. */
const forget = () => touches.begin();

const keys = secondTouches<EventTarget | null>();

/** Enter pressed twice reaches what the focus has gone to by itself, such as an alert's first answer. */
function dropStrayKey(event: KeyboardEvent) {
  const { key, repeat, target: control, timeStamp: time } = event;
  // Any other key may have moved the focus, and the next press is meant.
  if (key !== 'Enter' && key !== ' ') return keys.begin();
  // A held key presses a button once, as a finger does: it would turn all pages of a guide. In a text it goes on.
  const isStray = repeat ? control instanceof HTMLButtonElement : keys.isStray({ x: 0, y: 0, time, control });
  if (!isStray) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

/** react-native-web presses at a click: also at a finger's, and at the second one of a mouse's double click. */
function dropStray(event: MouseEvent) {
  const click = touchOf(event);
  // Of a keyboard's click the detail is 0.
  const isSingle = event.detail === 0 || (pointer !== 'touch' && event.detail === 1);
  if (isSingle) return touches.begin(click);
  if (!touches.isStray(click)) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

export const TouchGuard: typeof PhoneGuard = ({ children }) => {
  useEffect(() => {
    window.addEventListener('pointerdown', notePointer, true);
    window.addEventListener('pointercancel', forget, true);
    window.addEventListener('click', dropStray, true);
    window.addEventListener('keydown', dropStrayKey, true);
    return () => {
      window.removeEventListener('pointerdown', notePointer, true);
      window.removeEventListener('pointercancel', forget, true);
      window.removeEventListener('click', dropStray, true);
      window.removeEventListener('keydown', dropStrayKey, true);
    };
  }, []);
  return <>{children}</>;
};

import { useEffect } from 'react';
import { secondTouches } from './secondTouch';
import type { TouchGuard as PhoneGuard } from './TouchGuard';

const isBack = (control: EventTarget | null) => (control as HTMLElement | null)?.dataset?.testid === 'back';
const touches = secondTouches<EventTarget | null>(
  (first, second) => first === second || (isBack(first) && isBack(second)),
);

const controls = 'a, button, input, label, select, textarea, [tabindex]:not([tabindex="-1"])';

let pointer = '';

/** The toolkit answers clicks: those of a finger, and with a mouse the second one of a double click. */
function dropStray(event: MouseEvent) {
  const { clientX: x, clientY: y, timeStamp: time, target } = event;
  const control = (target as Element).closest(controls) ?? target;
  const click = { x, y, time, control };
  const isSingle = event.detail === 0 || (pointer !== 'touch' && event.detail < 2);
  if (isSingle) return touches.begin(click);
  if (!touches.isStray(click)) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

export const TouchGuard: typeof PhoneGuard = ({ children }) => {
  useEffect(() => {
    window.addEventListener('click', dropStray, true);
    window.addEventListener('pointerdown', (event) => (pointer = event.pointerType), true);
    return () => window.removeEventListener('click', dropStray, true);
  }, []);
  return <>{children}</>;
};

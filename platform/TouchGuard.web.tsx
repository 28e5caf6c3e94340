import { useEffect } from 'react';
import { secondTouches } from './secondTouch';
import type { TouchGuard as PhoneGuard } from './TouchGuard';

const touches = secondTouches<EventTarget | null>((first, second) => first === second);

const controls = 'a, button, input, label, select, textarea, [tabindex]';

/** The toolkit answers clicks. Those of a mouse, a keyboard or a screen reader are nobody's trembling. */
function dropStray(event: MouseEvent) {
  if ((event as PointerEvent).pointerType !== 'touch') return;
  const { clientX: x, clientY: y, timeStamp: time, target } = event;
  const control = (target as Element).closest(controls) ?? target;
  if (!touches.isStray({ x, y, time, control })) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

export const TouchGuard: typeof PhoneGuard = ({ children }) => {
  useEffect(() => {
    window.addEventListener('click', dropStray, true);
    return () => window.removeEventListener('click', dropStray, true);
  }, []);
  return <>{children}</>;
};

import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { headingIn, isFocusLost, takeFocus } from './focus';
import './page';
import type { ScreenFrame as PhoneFrame } from './ScreenFrame';

const appName = document.title;

/** How long a screen takes to come to rest, ms */
const pause = 300;

/**
 * Does for a screen what a browser does for a page: it gives the window its title, the focus goes to its heading, or
 * back to where it was, and what it covers can't be reached.
 */
export const ScreenFrame: typeof PhoneFrame = ({ children }) => {
  const isOpen = useIsFocused();
  // The home and its tabs have names of their own, and no title.
  const isTitled = !useRoute().name.endsWith('Tab');
  const frame = useRef<HTMLDivElement>(null);
  const left = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    const element = frame.current;
    if (!element) return;
    const active = document.activeElement;
    if (!isOpen && active instanceof HTMLElement && element.contains(active)) left.current = active;
    element.inert = !isOpen;
  }, [isOpen]);

  useEffect(() => {
    const element = frame.current;
    if (!isOpen || !element) return;
    const tell = () => {
      if (left.current?.isConnected && isFocusLost()) left.current.focus({ preventScroll: true });
      const heading = headingIn(element);
      // A late part or the first reply may bring it.
      if (!heading) return;
      later.disconnect();
      // A text with readings above it has its plain form as a label.
      const labelled = heading.ariaLabel ? heading : heading.querySelector('[role="img"][aria-label]');
      const written = labelled?.ariaLabel ?? heading.innerText;
      if (isTitled) document.title = `${written} - ${appName}`;
      // A page that has just been loaded is announced by the browser itself.
      if (!isFocusLost() || navigator.userActivation?.hasBeenActive === false) return;
      takeFocus(heading);
    };
    const later = new MutationObserver(tell);
    const timer = setTimeout(() => {
      document.title = appName;
      later.observe(element, { childList: true, subtree: true });
      tell();
    }, pause);
    return () => {
      clearTimeout(timer);
      later.disconnect();
    };
  }, [isOpen, isTitled]);

  return (
    <div ref={frame} style={{ display: 'contents' }}>
      {children}
    </div>
  );
};

import {
  useDeferredValue,
  useRef,
  type CSSProperties,
  type FocusEvent,
  type MouseEvent,
  type PointerEvent,
} from 'react';
import type { SwipeRow as PhoneRow, SwipeRowProps } from './SwipeRow';

/** The row scrolls sideways by the browser's own means, which no script keeps waiting. */
export const SwipeRow: typeof PhoneRow = ({ enabled, actions, children }) => {
  const row = useRef<HTMLDivElement>(null);
  // The buttons follow once the rows can be read.
  const hasActions = useDeferredValue(enabled, false);
  const slide = (isOpen: boolean) => {
    if (row.current) row.current.scrollLeft = isOpen ? row.current.scrollWidth : 0;
  };
  const close = () => slide(false);

  // Fingers scroll by dragging, a mouse doesn't; and its drag ends in a click.
  const isDragged = useRef(false);
  const start = useRef(0);
  const followMouse = ({ pointerType, buttons, clientX }: PointerEvent) => {
    const moved = clientX - start.current;
    if (pointerType !== 'mouse' || buttons !== 1 || Math.abs(moved) < 8) return;
    isDragged.current = true;
    slide(moved < 0);
  };
  const dropClick = (event: MouseEvent) => {
    if (isDragged.current) event.stopPropagation();
  };
  const closeFirst = (event: MouseEvent) => {
    if (!row.current?.scrollLeft) return;
    event.stopPropagation();
    close();
  };
  const closeBehind = ({ currentTarget, relatedTarget }: FocusEvent) => {
    if (!currentTarget.contains(relatedTarget)) close();
  };

  return (
    // It slides to the left, also on a page that is written from the right.
    <div
      ref={row}
      dir="ltr"
      onPointerDown={({ clientX }) => {
        isDragged.current = false;
        start.current = clientX;
      }}
      // Pulled over the rows, the mouse may come pressed.
      onPointerEnter={({ clientX }) => {
        start.current = clientX;
      }}
      onPointerMove={followMouse}
      onClickCapture={dropClick}
      style={styles.row}
    >
      <div dir={document.dir || 'ltr'} onClickCapture={closeFirst} style={styles.content}>
        {children}
      </div>
      {hasActions && (
        <div onBlur={closeBehind} style={styles.actions}>
          <Actions actions={actions} close={close} />
        </div>
      )}
    </div>
  );
};

const Actions = ({ actions, close }: { actions: SwipeRowProps['actions']; close: () => void }) =>
  actions(close);

const styles = {
  row: {
    display: 'flex',
    overflowX: 'auto',
    overflowY: 'hidden',
    overscrollBehaviorX: 'contain',
    scrollBehavior: 'smooth',
    scrollSnapType: 'x mandatory',
    scrollbarWidth: 'none',
  },
  content: { display: 'flex', flexDirection: 'column', flex: '0 0 100%', scrollSnapAlign: 'start' },
  actions: { display: 'flex', flex: 'none', scrollSnapAlign: 'end' },
} satisfies Record<string, CSSProperties>;

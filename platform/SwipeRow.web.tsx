import { useRef, type CSSProperties, type FocusEvent, type MouseEvent } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Swipeable from 'react-native-gesture-handler/Swipeable';
import type { SwipeRow as PhoneRow } from './SwipeRow';

export const SwipeRow: typeof PhoneRow = ({ enabled, actions, children }) => {
  const row = useRef<Swipeable>(null);
  const isMoved = useRef(false);
  const close = () => row.current?.close();

  // A drag with the mouse ends in a click on the row.
  const dropClick = (event: MouseEvent) => {
    if (isMoved.current) event.stopPropagation();
  };
  // The keyboard reaches the buttons of a closed row as well.
  const isWithin = ({ currentTarget, relatedTarget }: FocusEvent) => currentTarget.contains(relatedTarget);

  return (
    // The row slides to the left, also on a page that is written from the right.
    <div dir="ltr">
      <GestureHandlerRootView style={{}}>
        <Swipeable
          key={String(enabled)}
          ref={row}
          enabled={enabled}
          overshootRight={false}
          onSwipeableOpenStartDrag={() => {
            isMoved.current = true;
          }}
          onSwipeableClose={() => {
            isMoved.current = false;
          }}
          renderRightActions={() =>
            enabled && (
              <div
                style={styles.actions}
                onFocus={(event) => !isWithin(event) && row.current?.openRight()}
                onBlur={(event) => !isWithin(event) && close()}
              >
                {actions(close)}
              </div>
            )
          }
        >
          <div dir={document.dir || 'ltr'} onClickCapture={dropClick} style={styles.row}>
            {children}
          </div>
        </Swipeable>
      </GestureHandlerRootView>
    </div>
  );
};

const styles = {
  row: { display: 'flex', flexDirection: 'column' },
  actions: { display: 'flex' },
} satisfies Record<string, CSSProperties>;

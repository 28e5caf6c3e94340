import { useRef, type ReactNode } from 'react';
import Swipeable from 'react-native-gesture-handler/Swipeable';

export type SwipeRowProps = {
  /** Off for a row that stays closed */
  enabled: boolean;
  /** The buttons behind the row, which appear at its right; `close` slides the row back over them. */
  actions: (close: () => void) => ReactNode;
  children: ReactNode;
};

/** A row of a list that slides to the left and uncovers its buttons. */
export function SwipeRow({ enabled, actions, children }: SwipeRowProps) {
  const row = useRef<Swipeable>(null);
  return (
    <Swipeable
      key={String(enabled)}
      ref={row}
      enabled={enabled}
      overshootRight={false}
      renderRightActions={() => enabled && actions(() => row.current?.close())}
    >
      {children}
    </Swipeable>
  );
}

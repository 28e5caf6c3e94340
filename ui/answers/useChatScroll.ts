import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';

/** Moves a chat along while it grows. */
export function useChatScroll() {
  const scrollView = useRef<ScrollViewInstance>(null);
  const newCardTop = useRef(0);
  // A card has no height yet when it first shows or unfolds.
  const afterLayout = (scroll: () => void) => void setTimeout(scroll, 100);
  return {
    scrollView,
    /** For the newest card. */
    onNewCardLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      newCardTop.current = nativeEvent.layout.y;
    },
    scrollToEnd: () => afterLayout(() => scrollView.current?.scrollToEnd()),
    /** Down to the end as well, but no further than to the question, whose options may fill more than the screen. */
    scrollToNewCard: () => afterLayout(() => scrollView.current?.scrollTo({ y: newCardTop.current })),
  };
}

import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';

/** The end of a chat, px: "OK", "スキップ" where there is one, and the room below both */
const okHeight = 48;
const skipHeight = 44;
const endRoom = 100;

/** Moves a chat along while it grows. */
export function useChatScroll() {
  const scrollView = useRef<ScrollViewInstance>(null);
  const newCardTop = useRef(0);
  /** The page hasn't followed the last tapped option yet. */
  const isBehind = useRef(false);
  // A card has no height yet when it first shows or unfolds.
  const afterLayout = (scroll: () => void) => void setTimeout(scroll, 100);
  return {
    scrollView,
    /** For the newest card. */
    onNewCardLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      newCardTop.current = nativeEvent.layout.y;
    },
    scrollToEnd: () => afterLayout(() => scrollView.current?.scrollToEnd()),
    /**
     * For a tapped option. Where "OK" is in sight it stays there, also when the option unfolds: "スキップ" may come to its
     * place else, under the finger that is on its way. Elsewhere the page goes to its end; at once where "OK" shows in
     * part, for "スキップ" would pass there.
     */
    showOk: (canSkip = false) => {
      const page = scrollView.current;
      if (!page || isBehind.current) return;
      isBehind.current = true;
      const toEnd = page.scrollHeight - page.scrollTop;
      const hidden = toEnd - page.clientHeight;
      const belowOk = endRoom + (canSkip ? skipHeight : 0);
      afterLayout(() => {
        isBehind.current = false;
        if (hidden > belowOk) page.scrollToEnd({ animated: hidden > belowOk + okHeight });
        else page.scrollTo({ y: page.scrollHeight - toEnd, animated: false });
      });
    },
    /** Down to the end as well, but no further than to the question, whose options may fill more than the screen. */
    scrollToNewCard: () => afterLayout(() => scrollView.current?.scrollTo({ y: newCardTop.current })),
  };
}

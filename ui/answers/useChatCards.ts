import { useEffect, useEffectEvent, useState } from 'react';
import { useChatScroll } from './useChatScroll';

/** Which cards of a chat are open, and where it scrolls. `answered` questions have been answered in order. */
export function useChatCards(answered: number) {
  const { scrollToNewCard, ...scroll } = useChatScroll();
  /** The id of the answered question that stands open again, or -1 */
  const [reopened, setReopened] = useState(-1);

  const followAnswer = useEffectEvent(scrollToNewCard);
  useEffect(() => {
    if (answered) followAnswer();
  }, [answered]);

  return { ...scroll, answered, reopened, setReopened };
}

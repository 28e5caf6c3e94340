import { useState } from 'react';
import { useChatScroll } from './useChatScroll';

/**
 * Which cards of a chat are open, and where it scrolls. `answered` questions have been answered in order; only the last
 * answer can be changed, or any, or none.
 */
export function useChatCards(answered: number, changes: 'last' | 'any' | 'none' = 'last') {
  const scroll = useChatScroll();
  /** The places of the answered questions that stand open again */
  const [reopened, setReopened] = useState<readonly number[]>([]);
  const [returnedTo, setReturnedTo] = useState<number>();

  return {
    ...scroll,
    answered,
    /** How many answered questions stand open again */
    reopened: reopened.length,
    /** Which question comes next may hang on the answer that is being changed. */
    isNextWaiting: changes === 'last' && reopened.length > 0,
    /** The place to which the user has gone back, until an answer is confirmed */
    returnedTo,
    cardAt: (place: number) => ({
      isOpen: place === answered || reopened.includes(place),
      isFixed: changes === 'none' || (changes === 'last' && place + 1 < answered),
      setOpen: (isOpen: boolean) => {
        setReturnedTo(isOpen ? place : undefined);
        setReopened((held) => {
          const others = changes === 'any' ? held.filter((other) => other !== place) : [];
          return isOpen ? [...others, place] : others;
        });
      },
    }),
  };
}

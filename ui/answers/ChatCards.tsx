import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { ChatQuestion, useThread } from './ChatQuestion';
import type { useChatCards } from './useChatCards';

type Chat = ReturnType<typeof useChatCards>;

interface Props<Question> {
  chat: Chat;
  /** All that are to be asked, in their order */
  questions: readonly Question[];
  idOf: (question: Question) => number | string;
  titleOf: (question: Question) => string;
  children: (question: Question, place: number, card: ReturnType<Chat['cardAt']>) => ReactNode;
}

/** The answered questions of a chat, and the next one. */
export function ChatCards<Question>({ chat, questions, idOf, titleOf, children }: Props<Question>) {
  const { answered, reopened, returnedTo, isNextWaiting, cardAt, onNewCardLayout, scrollToNewCard } = chat;
  const newest = Math.min(answered, questions.length - 1);
  const current = returnedTo ?? newest;
  const asked = questions[current];
  const thread = useThread(current, reopened, cardAt(current).isOpen, asked && titleOf(asked));
  const follow = useEffectEvent(scrollToNewCard);
  // A changed answer may bring up another question where all had been answered.
  useEffect(() => {
    if (answered) follow();
  }, [answered, newest]);

  return questions.slice(0, answered + 1).map((question, place) => (
    <ChatQuestion
      key={idOf(question)}
      ref={place === current ? thread : undefined}
      title={titleOf(question)}
      onLayout={place === newest ? onNewCardLayout : undefined}
      // Out of sight, not left out: what was begun there stays.
      style={place === answered && isNextWaiting && { display: 'none' }}
    >
      {children(question, place, cardAt(place))}
    </ChatQuestion>
  ));
}

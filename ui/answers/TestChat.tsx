import { useState, type ReactNode } from 'react';
import { ChatCards } from './ChatCards';
import type { Answer, ChatAnswerProps } from './useChatAnswer';
import { useChatCards } from './useChatCards';

interface Props {
  /** Answered before */
  answers?: Answer[];
  /** Which answers can be changed */
  changes?: 'last' | 'any';
  onSubmit: (answer: Answer, place: number) => void;
  /** One card a question */
  children: ((chat: ChatAnswerProps) => ReactNode)[];
}

/** For tests: a chat of these cards. */
export function TestChat({ answers: earlier = [], changes = 'any', onSubmit, children }: Props) {
  const [answers, setAnswers] = useState(earlier);
  const chat = useChatCards(answers.length, changes);
  return (
    <ChatCards
      chat={chat}
      questions={children}
      idOf={(card) => children.indexOf(card)}
      titleOf={(card) => `${children.indexOf(card) + 1}`}
    >
      {(card, place, props) =>
        card({
          ...props,
          answer: answers[place],
          onSubmit: (answer) => {
            setAnswers((held) => [...held.slice(0, place), answer, ...held.slice(place + 1)]);
            onSubmit(answer, place);
          },
        })
      }
    </ChatCards>
  );
}

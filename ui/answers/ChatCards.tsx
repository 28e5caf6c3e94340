import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ChatAnswerProps } from './useChatAnswer';
import type { useChatCards } from './useChatCards';

interface Props<Question> {
  chat: ReturnType<typeof useChatCards>;
  /** All that are to be asked, in their order */
  questions: readonly Question[];
  idOf: (question: Question) => number;
  children: (
    question: Question,
    place: number,
    card: Pick<ChatAnswerProps, 'isOpen' | 'isEditButtonDisable' | 'onClickIsSentStatus'>,
  ) => ReactNode;
}

/** The answered questions of a chat, and the next one. Only the last answer can be changed. */
export function ChatCards<Question>({ chat, questions, idOf, children }: Props<Question>) {
  const { answered, reopened, setReopened, onNewCardLayout } = chat;
  return questions.slice(0, answered + 1).map((question, place) => {
    const id = idOf(question);
    const isNewest = place === answered;
    return (
      <View key={id} onLayout={isNewest ? onNewCardLayout : undefined}>
        {children(question, place, {
          isOpen: isNewest || reopened === id,
          isEditButtonDisable: place + 1 < answered,
          onClickIsSentStatus: setReopened,
        })}
      </View>
    );
  });
}

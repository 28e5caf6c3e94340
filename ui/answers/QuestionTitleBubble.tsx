import type { ReactNode } from 'react';
import { FuriText } from '@/ui/FuriText';
import { textContent } from '@/ui/textContent';
import { ChatBubble } from './ChatBubble';

interface Props {
  children?: ReactNode;
  isShowFuri?: boolean;
}

/** The text of a question, above its answer card. */
export function QuestionTitleBubble({ children, isShowFuri = false }: Props) {
  return (
    <ChatBubble color="gray5" chatPosition="left">
      <FuriText text={textContent(children)} color="gray2" weight="bold" size="m2" showFuri={isShowFuri} />
    </ChatBubble>
  );
}

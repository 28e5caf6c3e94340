import type { ComponentProps } from 'react';
import { Screen } from '@/ui/Screen';
import { WithDrafts } from './drafts';

interface Props extends ComponentProps<typeof Screen> {
  /** Some of its answers would be lost with it. */
  isAnswered: boolean;
}

/** The frame of a chat. */
export const ChatPage = ({ isAnswered, isBusy = false, ...props }: Props) => (
  <WithDrafts isAnswered={isAnswered} isSending={isBusy}>
    <Screen background="gray6" isBusy={isBusy} {...props} />
  </WithDrafts>
);

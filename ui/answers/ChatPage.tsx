import type { ComponentProps } from 'react';
import { Screen } from '@/ui/Screen';
import { WithDrafts } from './drafts';

/** The frame of a chat. */
export const ChatPage = (props: ComponentProps<typeof Screen>) => (
  <WithDrafts>
    <Screen background="gray6" {...props} />
  </WithDrafts>
);

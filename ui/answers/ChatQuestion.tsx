import { useEffect, useEffectEvent, useRef, type Ref } from 'react';
import { Platform, View, type ViewInstance, type ViewProps } from 'react-native';
import { leadTo } from '@/platform/questionFocus';

interface Props extends ViewProps {
  title: string;
  ref?: Ref<ViewInstance>;
}

/** A question and its answers, which belong together for those who can't see the chat. */
export const ChatQuestion = ({ title, ...viewProps }: Props) => (
  <View
    role="group"
    // On a phone a name would hide what is written within.
    accessibilityLabel={Platform.OS === 'web' ? title : undefined}
    {...viewProps}
  />
);

/**
 * For the question at which a chat goes on: whoever can't see that it has moved there is led along, also from one of
 * several that were `reopened`.
 */
export function useThread(place: number, reopened: number, isOpen: boolean, title = '') {
  const question = useRef<ViewInstance>(null);
  const lead = useEffectEvent(() => leadTo(question.current, isOpen ? title : ''));
  const step = `${place} ${reopened} ${isOpen}`;
  const lastStep = useRef(step);
  useEffect(() => {
    if (lastStep.current !== step) lead();
    lastStep.current = step;
  }, [step]);
  return question;
}

import { BottomButtonBar } from '@/ui/BottomButtonBar';
import { useSendButton } from './drafts';

interface Props {
  children: string;
  disable?: boolean;
  isLoading: boolean;
  isShowFuri?: boolean;
  hasIcon?: boolean;
  onPress: () => unknown;
}

/** Sends what was answered in a chat. */
export function ChatSendBar({ disable = false, hasIcon = true, onPress, ...props }: Props) {
  const { isWaiting, ...button } = useSendButton(onPress);
  return (
    <BottomButtonBar
      color="red"
      icon={hasIcon ? 'comments' : undefined}
      isActive
      animationEnabled={false}
      disable={disable || isWaiting}
      {...props}
      {...button}
    />
  );
}

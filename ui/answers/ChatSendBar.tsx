import { BottomButtonBar } from '@/ui/BottomButtonBar';

interface Props {
  children: string;
  disable?: boolean;
  isLoading: boolean;
  isShowFuri?: boolean;
  onPress: () => void;
}

/** Sends what was answered in a chat. */
export const ChatSendBar = (props: Props) => (
  <BottomButtonBar color="red" icon="comments" isActive animationEnabled={false} {...props} />
);

import { StyleSheet, View } from 'react-native';
import { ChatBubble } from '@/ui/answers/ChatBubble';
import { QuestionIcon } from '@/ui/answers/QuestionIcon';
import { FuriText } from '@/ui/FuriText';
import { heading } from '@/ui/heading';
import type { ColorToken } from '@/ui/theme';

interface Props {
  children: string;
  color?: ColorToken;
  isShowFuri: boolean;
}

/** What the app says to the member. */
export function Guidance({ children, color = 'gray2', isShowFuri }: Props) {
  return (
    <View style={styles.row}>
      <QuestionIcon size={24} />
      <View style={styles.bubble} {...heading(children)}>
        <ChatBubble color="white" chatPosition="left">
          <FuriText text={children} color={color} weight="bold" showFuri={isShowFuri} />
        </ChatBubble>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  bubble: { flex: 1 },
});

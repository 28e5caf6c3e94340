import { StyleSheet, View } from 'react-native';
import { Gradient, type GradientProps } from '@/ui/Gradient';

type ChatPosition = 'left' | 'right' | 'center';

interface Props extends GradientProps {
  /** The side of the chat on which the bubble stands; the other side keeps a margin. */
  chatPosition?: ChatPosition;
}

/** The rounded bubble around each question and each answer. */
export function ChatBubble({ color, chatPosition, style, ...boxProps }: Props) {
  return (
    <View
      style={[
        styles.ground,
        { backgroundColor: color === 'white' ? '#fff' : '#e0e0e0' },
        chatPosition === 'left' && styles.left,
        chatPosition === 'right' && styles.right,
      ]}
    >
      <Gradient {...boxProps} color={color} style={[styles.bubble, style]} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { marginBottom: 16, borderRadius: 16, overflow: 'hidden' },
  left: { marginEnd: 32 },
  right: { marginStart: 40 },
  bubble: { paddingVertical: 14, paddingHorizontal: 20 },
});

import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  /** The place of the question that is being asked, from 1 on */
  done: number;
  of: number;
}

/** What the end of a chat leaves free for the counter, px */
export const counterRoom = 65;

/** How far the user has come, at the bottom of a chat. */
export function ChatCounter({ done, of }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.counter, { bottom: bottom + 15 }]} pointerEvents="none">
      <ThemedText weight="bold" color="white" size="m3">
        {Math.min(done, of)}/{of}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    start: 15,
    minWidth: 60,
    minHeight: 35,
    paddingHorizontal: 8,
    borderRadius: 35,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primaryTheme.color.primary,
  },
});

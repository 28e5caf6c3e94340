import { StyleSheet, View } from 'react-native';
import { QuestionIcon } from './QuestionIcon';
import { QuestionTitleBubble } from './QuestionTitleBubble';

interface Props {
  /** The question, or what else the doctor's side says */
  children: string;
  isShowFuri?: boolean;
}

/** The doctor's side of a chat: the icon with a bubble. */
export function QuestionRow({ children, isShowFuri }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <QuestionIcon size={40} />
      </View>
      <View style={styles.bubble}>
        <QuestionTitleBubble isShowFuri={isShowFuri}>{children}</QuestionTitleBubble>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  icon: { marginStart: -10 },
  bubble: { flex: 1, marginStart: 8 },
});

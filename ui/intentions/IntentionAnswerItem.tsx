import { StyleSheet } from 'react-native';
import type { IntentionQuestion } from '@/api/rails/onlineMedical';
import { CheckBox } from '@/ui/CheckBox';
import { Divider } from '@/ui/Divider';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { IntentionCommentInput } from './IntentionCommentInput';

interface Props {
  item: IntentionQuestion['intention_answers'][number];
  answeredComment: string;
  isSelected: boolean;
  /** The row is the last one. */
  isLatest: boolean;
  onChangedValue: (comment: string, isChecked: boolean) => void;
}

/** An answer to tick, where it may be with a comment of its own. */
export function IntentionAnswerItem({ item, answeredComment, isSelected, isLatest, onChangedValue }: Props) {
  const { title, is_comment_allowed, is_comment_required } = item;
  return (
    <>
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel={title}
        aria-checked={isSelected}
        onPress={() => onChangedValue(answeredComment, !isSelected)}
        style={styles.row}
      >
        <CheckBox isActive={isSelected} size={24} />
        <ThemedText color="gray2" style={styles.title}>
          {title}
        </ThemedText>
      </Touchable>
      {is_comment_allowed ? (
        <IntentionCommentInput
          accessibilityLabel={`${title} コメント入力`}
          value={answeredComment}
          isRequired={isSelected && is_comment_required && !answeredComment}
          onChangeText={(comment) => onChangedValue(comment, isSelected || comment !== '')}
        />
      ) : (
        !isLatest && <Divider />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  title: { flex: 1 },
});

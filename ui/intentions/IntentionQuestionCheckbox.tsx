import { StyleSheet, View } from 'react-native';
import { IntentionAnswerItem } from './IntentionAnswerItem';
import { IntentionCommentInput } from './IntentionCommentInput';
import { IntentionFrame } from './IntentionFrame';
import type { IntentionQuestionProps } from './IntentionQuestionField';

/** A wish of which any number of answers are ticked. */
export function IntentionQuestionCheckbox({ question, entry, onChange, ...frame }: IntentionQuestionProps) {
  const { title, is_comment_allowed, intention_answers: options } = question;
  return (
    <IntentionFrame title={title} {...frame}>
      {options.map((option, place) => {
        const held = entry.intention_answers.find(({ id }) => id === option.id);
        const others = entry.intention_answers.filter((one) => one !== held);
        return (
          <IntentionAnswerItem
            key={option.id}
            item={option}
            answeredComment={held?.comment ?? ''}
            isSelected={held?.isChecked ?? false}
            isLatest={place === options.length - 1}
            onChangedValue={(comment, isChecked) =>
              onChange({ ...entry, intention_answers: [...others, { id: option.id, comment, isChecked }] })
            }
          />
        );
      })}
      {is_comment_allowed && (
        <View style={styles.comment}>
          <IntentionCommentInput
            accessibilityLabel={`${title} コメント入力`}
            value={entry.comment}
            onChangeText={(comment) => onChange({ ...entry, comment })}
          />
        </View>
      )}
    </IntentionFrame>
  );
}

const styles = StyleSheet.create({ comment: { marginTop: 8 } });

import { StyleSheet, View } from 'react-native';
import { IntentionAnswerItem } from './IntentionAnswerItem';
import { IntentionCommentInput } from './IntentionCommentInput';
import { IntentionFrame } from './IntentionFrame';
import { useIntentionAnswer, type IntentionQuestionProps } from './useIntentionAnswer';

/** A wish of which any number of answers are ticked. */
export function IntentionQuestionCheckbox(props: IntentionQuestionProps) {
  const { title, is_comment_allowed, intention_answers: options } = props.question;
  const { entry, change, frame } = useIntentionAnswer(props);
  return (
    <IntentionFrame {...frame}>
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
              change({ intention_answers: [...others, { id: option.id, comment, isChecked }] })
            }
          />
        );
      })}
      {is_comment_allowed && (
        <View style={styles.comment}>
          <IntentionCommentInput
            accessibilityLabel={`${title} コメント入力`}
            value={entry.comment}
            onChangeText={(comment) => change({ comment })}
          />
        </View>
      )}
    </IntentionFrame>
  );
}

const styles = StyleSheet.create({ comment: { marginTop: 8 } });

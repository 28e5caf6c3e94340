import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { AnswerMultilinePicker } from './AnswerMultilinePicker';
import { IntentionCommentInput } from './IntentionCommentInput';
import { IntentionFrame } from './IntentionFrame';
import type { IntentionQuestionProps } from './IntentionQuestionField';
import { lacksComment } from './intentionRules';

/** A wish of which one answer is chosen, with a comment. */
export function IntentionQuestionSelect({ question, entry, onChange, ...frame }: IntentionQuestionProps) {
  const { title, intention_answers: options } = question;
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const picked = entry.intention_answers.at(0);
  const answer = options.find(({ id }) => id === picked?.id)?.title;
  return (
    <IntentionFrame title={title} {...frame}>
      <Touchable
        accessibilityLabel={`${title} ${answer ?? '選択してください'}`}
        onPress={() => setOpen(true)}
        style={styles.field}
      >
        <ThemedText
          size="m1"
          color={picked ? 'gray2' : 'gray4'}
          lineHeight={18}
          numberOfLines={2}
          style={styles.text}
        >
          {picked ? answer : '選択してください'}
        </ThemedText>
        <Image source={require('@/src/assets/images/consultations/arrow.png')} style={styles.arrow} />
      </Touchable>
      <IntentionCommentInput
        accessibilityLabel={`${title} コメント入力`}
        value={entry.comment}
        isRequired={lacksComment(question, entry)}
        onChangeText={(comment) => onChange({ ...entry, comment })}
      />
      {isOpen && (
        <AnswerMultilinePicker
          label={title}
          items={options}
          maxHeight={400}
          selected={picked?.id}
          onCancel={close}
          onPress={({ id }) => {
            close();
            onChange({ ...entry, intention_answers: [{ id, comment: '', isChecked: true }] });
          }}
        />
      )}
    </IntentionFrame>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    marginBottom: 8,
    paddingHorizontal: 14,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
  text: { flex: 1 },
  arrow: { width: 13, height: 8 },
});

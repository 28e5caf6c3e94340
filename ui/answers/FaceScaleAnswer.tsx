import { StyleSheet, View } from 'react-native';
import type { AnswerOption } from '@/api/rails/diseases';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CheckBox } from '@/ui/CheckBox';
import { FuriText } from '@/ui/FuriText';
import { Touchable } from '@/ui/Touchable';
import { CommentedAnswerCard } from './CommentedAnswerCard';
import { FaceIcon } from './FaceIcon';
import { faceTexts } from './texts';
import { useChatAnswer, type ChatAnswerProps } from './useChatAnswer';

interface Props extends ChatAnswerProps {
  /** The faces, in the order shown */
  choices: readonly AnswerOption[];
  placeholderComment?: string;
}

/** Chosen until another face is. */
const NORMAL_FACE = 185;

/** How the user feels, on a row of faces, with a comment. */
export function FaceScaleAnswer({ choices, placeholderComment, ...chat }: Props) {
  const { freeCommentPlaceholder } = useScreenTexts(faceTexts);
  const answer = useChatAnswer(chat, { choices: choices.filter(({ id }) => id === NORMAL_FACE) });
  const chosenId = answer.choices[0]?.id;
  return (
    <CommentedAnswerCard
      answer={answer}
      canAnswer
      freeText
      placeholderComment={placeholderComment || freeCommentPlaceholder}
    >
      <View style={styles.faces}>
        {choices.map((option) => (
          <Touchable
            key={option.id}
            accessibilityRole="radio"
            accessibilityLabel={option.title}
            aria-checked={option.id === chosenId}
            onPress={() => answer.change({ choices: [option] })}
            style={styles.face}
          >
            <FaceIcon id={option.id} size={36} />
            <View style={styles.title}>
              <FuriText
                text={option.title}
                weight="bold"
                color="gray3"
                size="s3"
                align="center"
                showFuri={answer.isShowFuri}
              />
            </View>
            <CheckBox single isActive={option.id === chosenId} />
          </Touchable>
        ))}
      </View>
    </CommentedAnswerCard>
  );
}

const styles = StyleSheet.create({
  faces: { flexDirection: 'row', marginBottom: 16 },
  face: { flex: 1, alignItems: 'center', gap: 6 },
  // The marks stand in one line under titles of one or two lines.
  title: { flexGrow: 1, justifyContent: 'center' },
});

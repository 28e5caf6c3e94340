import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CheckIcon } from '@/ui/icons/CheckIcon';
import { PencilIcon } from '@/ui/icons/PencilIcon';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { ChatBubble } from './ChatBubble';
import { useDraft } from './drafts';
import { OkButton } from './OkButton';
import { SkipButton } from './SkipButton';
import { editTexts } from './texts';

export interface AnswerCardProps {
  look: 'open' | 'answered' | 'skipped';
  /** There is something to report. */
  canAnswer: boolean;
  /** What stands on the open card was changed and isn't reported yet. */
  isDraft?: boolean;
  onAnswer: () => void;
  /** Empties the card and reports an empty answer. Without it the question can't be skipped. */
  onSkip?: () => void;
  skippedText?: string;
  /** Told when the pencil opens the card again. */
  onReopen?: () => void;
  /** The answered card; on the white one the answer stands in "primary". */
  color?: 'primary' | 'white';
  /** What the answered card shows. */
  summary: ReactNode;
  /** The answer can't be changed: a white card has a green mark in place of the pencil. */
  isFixed?: boolean;
  /** Where the pencil of the answered card stands */
  pencil?: 'beside' | 'below';
  /** What the open card shows above its buttons. */
  children: ReactNode;
}

/** The frame of every answer card: open with its buttons, answered or skipped with a pencil that opens it again. */
export function AnswerCard({
  look,
  canAnswer,
  isDraft = false,
  onAnswer,
  onSkip,
  skippedText = '回答スキップ',
  onReopen,
  color = 'primary',
  summary,
  isFixed = false,
  pencil = 'beside',
  children,
}: AnswerCardProps) {
  const editLabel = useScreenTexts(editTexts);
  useDraft(isDraft && look === 'open', canAnswer, onAnswer);

  if (look === 'open') {
    return (
      <ChatBubble key="open" color="white" chatPosition="center">
        {children}
        <View style={styles.buttons}>
          <OkButton isActive={canAnswer} onPress={onAnswer} />
          {onSkip && <SkipButton onPress={onSkip} />}
        </View>
      </ChatBubble>
    );
  }
  const isSkipped = look === 'skipped';
  const isBelow = pencil === 'below' && !isSkipped;
  const isWhite = color === 'white';
  return (
    <ChatBubble key="answered" color={color} chatPosition="right">
      <View style={!isBelow && styles.row}>
        <View style={!isBelow && styles.summary}>
          {isSkipped ? (
            <ThemedText weight="bold" color={isWhite ? 'primary' : 'white'} size="m2">
              {skippedText}
            </ThemedText>
          ) : (
            summary
          )}
        </View>
        {isFixed && isWhite && (
          <View style={styles.check}>
            <CheckIcon color="#2AC769" size={26} />
          </View>
        )}
        {!isFixed && (
          <Touchable
            accessibilityLabel={editLabel}
            onPress={onReopen}
            style={[styles.pencil, isBelow && styles.pencilBelow]}
          >
            <PencilIcon color={isWhite ? '#4F4F4F' : 'white'} size={20} />
          </Touchable>
        )}
      </View>
    </ChatBubble>
  );
}

const styles = StyleSheet.create({
  buttons: { alignItems: 'center', gap: 20, marginTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  summary: { flex: 1 },
  // The pencil alone is too small for a thumb; the margin takes the added area out of the layout again.
  pencil: { padding: 12, margin: -12, marginStart: -4 },
  check: { marginStart: 8 },
  pencilBelow: { alignSelf: 'flex-end', marginTop: -4 },
});

import { useState, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CheckIcon } from '@/ui/icons/CheckIcon';
import { PencilIcon } from '@/ui/icons/PencilIcon';
import { ThemedText } from '@/ui/ThemedText';
import { ChatBubble } from './ChatBubble';
import { OkButton } from './OkButton';
import { SkipButton } from './SkipButton';
import { editTexts } from './texts';

type AnswerLook = 'open' | 'answered' | 'skipped';

export interface AnswerCardProps {
  /** How the card looks at first; `lookOf` tells it from an earlier answer. Afterwards its buttons change it. */
  firstLook?: AnswerLook;
  /** How it looks now, from a chat that knows which of its cards is open. */
  look?: AnswerLook;
  /** There is something to report. */
  canAnswer: boolean;
  disabled?: boolean;
  /** Returning false refuses the answer: the card stays open. */
  onAnswer: () => void | false;
  /** Empties the card and reports an empty answer. Without it the question can't be skipped. */
  onSkip?: () => void;
  skippedText?: string;
  /** Told when the pencil opens the card again. */
  onReopen?: () => void;
  /** The answered card; on the white one the answer stands in "primary". */
  color?: 'primary' | 'white';
  /** What the answered card shows. */
  summary: ReactNode;
  /** Where the pencil of the answered card stands; "check" is a green mark on an answer that can't be changed. */
  pencil?: 'beside' | 'below' | 'none' | 'check';
  /** What the open card shows above its buttons. */
  children: ReactNode;
}

/** The look of a card that takes up an earlier answer. Without one, `parts` is undefined; "" and [] are empty. */
export function lookOf(parts?: readonly (string | readonly unknown[] | undefined)[]): AnswerLook {
  if (!parts) return 'open';
  return parts.some((part) => part?.length) ? 'answered' : 'skipped';
}

/** The frame of every answer card: open with its buttons, answered or skipped with a pencil that opens it again. */
export function AnswerCard({
  firstLook = 'open',
  look,
  canAnswer,
  disabled = false,
  onAnswer,
  onSkip,
  skippedText = '回答スキップ',
  onReopen,
  color = 'primary',
  summary,
  pencil = 'beside',
  children,
}: AnswerCardProps) {
  const editLabel = useScreenTexts(editTexts);
  const [ownLook, setOwnLook] = useState(firstLook);
  const shownLook = look ?? ownLook;

  if (shownLook === 'open') {
    return (
      <ChatBubble color="white" chatPosition="center">
        {children}
        <View style={styles.buttons}>
          <OkButton
            isActive={canAnswer && !disabled}
            onPress={() => {
              if (onAnswer() !== false) setOwnLook('answered');
            }}
          />
          {onSkip && (
            <SkipButton
              disabled={disabled}
              onPress={() => {
                setOwnLook('skipped');
                onSkip();
              }}
            />
          )}
        </View>
      </ChatBubble>
    );
  }
  const isSkipped = shownLook === 'skipped';
  const isBelow = pencil === 'below' && !isSkipped;
  const isWhite = color === 'white';
  return (
    <ChatBubble color={color} chatPosition="right">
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
        {pencil === 'check' && (
          <View style={styles.check}>
            <CheckIcon color="#2AC769" size={26} />
          </View>
        )}
        {(pencil === 'beside' || pencil === 'below') && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={editLabel}
            onPress={() => {
              setOwnLook('open');
              onReopen?.();
            }}
            style={[styles.pencil, isBelow && styles.pencilBelow]}
          >
            <PencilIcon color={isWhite ? '#4F4F4F' : 'white'} size={20} />
          </TouchableOpacity>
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

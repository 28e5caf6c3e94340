import { useState, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ThemedText } from '@/ui/ThemedText';
import { ChatBubble } from './ChatBubble';
import { OkButton } from './OkButton';
import { PencilIcon } from './PencilIcon';
import { SkipButton } from './SkipButton';
import { editTexts } from './texts';

export type AnswerLook = 'open' | 'answered' | 'skipped';

interface Props {
  /** How the card looks at first; `lookOf` tells it from an earlier answer. */
  firstLook: AnswerLook;
  /** There is something to report. */
  canAnswer: boolean;
  disabled?: boolean;
  onAnswer: () => void;
  /** Empties the card and reports an empty answer. Without it the question can't be skipped. */
  onSkip?: () => void;
  skippedText?: string;
  /** What the answered card shows. */
  summary: ReactNode;
  /** Where the pencil of the answered card stands. */
  pencil?: 'beside' | 'below' | 'none';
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
  firstLook,
  canAnswer,
  disabled = false,
  onAnswer,
  onSkip,
  skippedText = '回答スキップ',
  summary,
  pencil = 'beside',
  children,
}: Props) {
  const editLabel = useScreenTexts(editTexts);
  const [look, setLook] = useState(firstLook);

  if (look === 'open') {
    return (
      <ChatBubble color="white" chatPosition="center">
        {children}
        <View style={styles.buttons}>
          <OkButton
            isActive={canAnswer && !disabled}
            onPress={() => {
              setLook('answered');
              onAnswer();
            }}
          />
          {onSkip && (
            <SkipButton
              disabled={disabled}
              onPress={() => {
                setLook('skipped');
                onSkip();
              }}
            />
          )}
        </View>
      </ChatBubble>
    );
  }
  const isSkipped = look === 'skipped';
  const isBelow = pencil === 'below' && !isSkipped;
  return (
    <ChatBubble color="primary" chatPosition="right">
      <View style={!isBelow && styles.row}>
        <View style={!isBelow && styles.summary}>
          {isSkipped ? (
            <ThemedText weight="bold" color="white" size="m2">
              {skippedText}
            </ThemedText>
          ) : (
            summary
          )}
        </View>
        {pencil !== 'none' && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={editLabel}
            onPress={() => setLook('open')}
            style={[styles.pencil, isBelow && styles.pencilBelow]}
          >
            <PencilIcon color="white" size={20} />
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
  pencil: { alignSelf: 'flex-end', padding: 12, margin: -12 },
  pencilBelow: { marginTop: -4 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DialogWindow } from './DialogWindow';
import { FuriText } from './FuriText';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props {
  /** What is asked, for screen readers */
  label: string;
  texts: { answer: string; cancel: string };
  /** Of the card, px */
  maxHeight?: number;
  isShowFuri?: boolean;
  /** Nothing can be answered yet. */
  disabled?: boolean;
  onAnswer: () => void;
  onCancel: () => void;
  children: ReactNode;
}

/** A card at the bottom of the screen with something to choose, over its two buttons. It is open while it is drawn. */
export function ChoiceSheet({
  label,
  texts,
  maxHeight,
  isShowFuri = false,
  disabled = false,
  onAnswer,
  onCancel,
  children,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <DialogWindow transparent animationType="fade" aria-label={label} onRequestClose={onCancel}>
      <View style={[styles.backdrop, { paddingBottom: bottom + 16 }]}>
        <View style={[styles.card, { maxHeight }]}>
          {children}
          <Touchable
            accessibilityLabel={texts.answer}
            disabled={disabled}
            onPress={onAnswer}
            style={[styles.button, styles.answer]}
          >
            <FuriText showFuri={isShowFuri} color={disabled ? 'gray4' : 'primary'} align="center">
              {texts.answer}
            </FuriText>
          </Touchable>
        </View>
        <Touchable onPress={onCancel} style={[styles.card, styles.button]}>
          <ThemedText color="gray2" align="center">
            {texts.cancel}
          </ThemedText>
        </Touchable>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'flex-end',
    gap: 8,
    padding: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.white,
    overflow: 'hidden',
  },
  button: { height: 56, justifyContent: 'center' },
  answer: { borderTopWidth: 1, borderColor: primaryTheme.color.gray6 },
});

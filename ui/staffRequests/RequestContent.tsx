import { useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import { FuriText } from '@/ui/FuriText';
import { primaryTheme } from '@/ui/theme';
import { RequestCard } from './RequestCard';
import type { RequestTexts } from './texts';

interface Props {
  text: string;
  onChangeText: (text: string) => void;
  texts: RequestTexts;
  showFuri: boolean;
  onNext: () => void;
  onSkip: () => void;
  onCancel: () => void;
}

/** What the teachers should know: written, then read again. */
export function RequestContent({ text, onChangeText, texts, showFuri, onNext, onSkip, onCancel }: Props) {
  const [isWriting, setWriting] = useState(!text);
  const card = { cancel: { label: texts.cancel, onPress: onCancel }, showFuri };

  if (!isWriting) {
    return (
      <RequestCard
        {...card}
        title={texts.confirmTitle}
        buttons={[
          { label: texts.edit, onPress: () => setWriting(true) },
          { label: texts.next, onPress: onNext },
        ]}
      >
        <FuriText color="gray2" showFuri={showFuri}>
          {text}
        </FuriText>
      </RequestCard>
    );
  }
  const placeholder = texts.inputPlaceholder.replace('_', Platform.OS === 'ios' ? '\n' : '');
  return (
    <RequestCard
      {...card}
      title={texts.title}
      buttons={[
        { label: texts.skip, onPress: onSkip },
        { label: 'OK', disabled: !text, disabledColor: 'gray10', onPress: () => setWriting(false) },
      ]}
    >
      <TextInput
        accessibilityLabel={placeholder}
        multiline
        numberOfLines={10}
        // It grows with its text: an iPhone then scrolls the card to the line that is written.
        scrollEnabled={false}
        maxLength={500}
        value={text}
        onChangeText={onChangeText}
        style={styles.input}
      />
      {!text && (
        <View style={styles.placeholder} aria-hidden>
          <FuriText color="gray3" showFuri={showFuri}>
            {placeholder}
          </FuriText>
        </View>
      )}
    </RequestCard>
  );
}

const styles = StyleSheet.create({
  input: {
    minHeight: 240,
    padding: 12,
    borderRadius: primaryTheme.cornerRadius.s,
    backgroundColor: primaryTheme.color.gray6,
    color: primaryTheme.color.gray2,
    outlineColor: primaryTheme.color.primary,
    fontFamily: primaryTheme.fontWeight.normal,
    fontSize: 16,
    lineHeight: 24,
    textAlignVertical: 'top',
  },
  placeholder: { position: 'absolute', top: 12, start: 12, end: 12, pointerEvents: 'none' },
});

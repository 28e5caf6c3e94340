import { useState } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps, type ViewProps } from 'react-native';
import { FuriText } from '@/ui/FuriText';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

interface Props
  extends
    ViewProps,
    Pick<
      TextInputProps,
      'onChangeText' | 'defaultValue' | 'value' | 'maxLength' | 'editable' | 'keyboardType'
    > {
  label?: string;
  disableLabel?: boolean;
  placeholder?: string;
  /** Marks a comment that must be given. */
  isCommentCompulsary?: boolean;
  /** Readings over the kanji of the hint. */
  isShowFuri?: boolean;
}

/** A comment box of four lines. */
export function FreeCommentInput({
  label,
  disableLabel = false,
  placeholder,
  onChangeText,
  defaultValue = '',
  value,
  isCommentCompulsary = false,
  maxLength,
  editable = true,
  keyboardType,
  isShowFuri = false,
  ...containerProps
}: Props) {
  // Callers hand the typed text back as the default; the box keeps the one it began with.
  const [initial] = useState(defaultValue);
  const [typed, setTyped] = useState(defaultValue);

  const onChangeTextInput = (text: string) => {
    onChangeText?.(text);
    setTyped(text);
  };
  return (
    <View {...containerProps}>
      {!disableLabel && !!label && (
        <ThemedText weight="bold" color="gray2" size="m1" style={styles.label}>
          {label}
        </ThemedText>
      )}
      <View>
        <TextInput
          accessibilityLabel={label || placeholder}
          multiline
          numberOfLines={4}
          {...(value === undefined ? { defaultValue: initial } : { value })}
          onChangeText={onChangeTextInput}
          maxLength={maxLength}
          editable={editable}
          keyboardType={keyboardType}
          style={[styles.box, isCommentCompulsary && styles.compulsory]}
        />
        {!(value ?? typed) && !!placeholder && (
          <View style={styles.hint} pointerEvents="none" aria-hidden>
            <FuriText text={placeholder} size="m1" furiSize="t1" color="gray4" showFuri={isShowFuri} />
          </View>
        )}
      </View>
    </View>
  );
}

const padding = 12;

const styles = StyleSheet.create({
  label: { marginBottom: 8 },
  box: {
    height: 93,
    padding,
    borderRadius: primaryTheme.cornerRadius.s,
    backgroundColor: primaryTheme.color.gray6,
    color: primaryTheme.color.gray2,
    fontFamily: primaryTheme.fontWeight.normal,
    fontSize: primaryTheme.fontSize.m2,
    lineHeight: 22,
    textAlignVertical: 'top',
    outlineColor: primaryTheme.color.primary,
  },
  compulsory: { borderWidth: 3, borderColor: '#e8381b', padding: padding - 3 },
  hint: { position: 'absolute', top: padding, left: padding, right: padding },
});

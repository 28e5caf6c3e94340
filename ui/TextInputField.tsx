import { useEffect, useRef } from 'react';
import {
  Platform,
  StyleSheet,
  TextInput,
  View,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { EyeOffIcon, EyeOpenIcon } from './EyeIcons';
import { FieldLabel } from './FieldLabel';
import type { IconType } from './IconSelector';
import { primaryTheme, type ColorToken, type FontSizeToken, type FontWeightToken } from './theme';
import { Touchable } from './Touchable';

export interface TextInputFieldProps extends Omit<TextInputProps, 'placeholderTextColor'> {
  label?: string;
  labelColor?: ColorToken;
  showRedRequirement?: boolean;
  trailingIcon?: IconType;
  onTrailingIconPress?: () => void;
  placeholderColor?: ColorToken;
  backgroundColor?: ColorToken;
  size?: FontSizeToken;
  /** The face of a plain field's text. */
  weight?: FontWeightToken;
  marginBottom?: number;
  /** A password is shown in clear. */
  isShowPassword?: boolean;
  /** Draws the eye in a password field; the screen flips `isShowPassword`. */
  onClickIsShowPassword?: () => void;
}

/**
 * A browser cuts off what hangs below an input's line, such as the tail of a "g": there the line takes some of the
 * padding, and the field stays as high.
 */
export const wholeLetters: TextStyle = Platform.OS === 'web' ? { lineHeight: 24, paddingVertical: 12 } : {};

export function TextInputField({
  label,
  labelColor,
  showRedRequirement = false,
  trailingIcon,
  onTrailingIconPress,
  placeholderColor = 'gray5',
  backgroundColor = 'gray6',
  size = 'm2',
  weight = 'normal',
  marginBottom = 16,
  secureTextEntry = false,
  isShowPassword = false,
  onClickIsShowPassword,
  autoFocus = false,
  style,
  ...entryProps
}: TextInputFieldProps) {
  const { editable = true, value, defaultValue = '' } = entryProps;
  const entry = useRef<TextInputInstance>(null);
  const fill = { backgroundColor: primaryTheme.color[backgroundColor] };
  const text: TextStyle = {
    fontSize: primaryTheme.fontSize[size],
    lineHeight: 20,
    color: primaryTheme.color[editable ? 'gray2' : 'gray4'],
    outlineColor: primaryTheme.color.primary,
    ...(!entryProps.multiline && wholeLetters),
  };

  // Phones show a changed starting text by themselves; a browser's input keeps what it has.
  useEffect(() => {
    if (Platform.OS !== 'web' || value !== undefined) return;
    const input = entry.current as unknown as HTMLInputElement;
    if (input.value !== defaultValue) input.value = defaultValue;
  }, [value, defaultValue]);

  // A browser's dialog notes first what has opened it: it leads back there.
  useEffect(() => {
    if (Platform.OS === 'web' && autoFocus) queueMicrotask(() => entry.current?.focus());
  }, [autoFocus]);

  const common: TextInputProps = {
    accessibilityLabel: label || entryProps.placeholder,
    autoFocus: autoFocus && Platform.OS !== 'web',
    ...entryProps,
    placeholderTextColor: primaryTheme.color[placeholderColor],
  };
  return (
    <View style={{ marginBottom }}>
      {!!label && (
        <FieldLabel
          color={labelColor}
          showRedRequirement={showRedRequirement}
          trailingIcon={trailingIcon}
          onTrailingIconPress={onTrailingIconPress}
        >
          {label}
        </FieldLabel>
      )}
      {secureTextEntry ? (
        <View style={[styles.row, fill]}>
          <TextInput
            {...common}
            ref={entry}
            // Android's keyboard would begin it with a capital.
            autoCapitalize="none"
            autoCorrect={false}
            secureTextEntry={!isShowPassword}
            style={[styles.box, styles.passwordEntry, fill, text, onClickIsShowPassword && underEye, style]}
          />
          {onClickIsShowPassword && <EyeButton isOpen={isShowPassword} onPress={onClickIsShowPassword} />}
        </View>
      ) : (
        <TextInput
          {...common}
          ref={entry}
          style={[styles.box, fill, text, { fontFamily: primaryTheme.fontWeight[weight] }, style]}
        />
      )}
    </View>
  );
}

function EyeButton({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel={IMLocalized('txt_password_is_show')}
      aria-checked={isOpen}
      onPress={() => onPress()}
      style={styles.eye}
    >
      {isOpen ? <EyeOpenIcon /> : <EyeOffIcon />}
    </Touchable>
  );
}

// A browser's ring goes around the eye, too: it stands over the end of the entry.
const underEye = Platform.OS === 'web' && { marginEnd: -48, paddingEnd: 62 };

const styles = StyleSheet.create({
  box: { padding: 14, borderRadius: primaryTheme.cornerRadius.m },
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: primaryTheme.cornerRadius.m },
  passwordEntry: { flex: 1, minWidth: 0 },
  eye: { width: 44, height: 44, marginRight: 4, alignItems: 'center', justifyContent: 'center' },
});

import { useRef, useState } from 'react';
import { StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';
import { digitsOf, plainText } from '@/app/helpers/typed';
import { IMLocalized } from '@/i18n/IMLocalized';
import { CallingCodePicker } from './CallingCodePicker';
import { FieldLabel } from './FieldLabel';
import { primaryTheme, type ColorToken } from './theme';

interface Props {
  /** Told the number in international form: "+", the calling code and the national number; nothing once it is emptied. */
  onChangeText: (international: string) => void;
  onChangeOnlyNumberText?: (national: string) => void;
  /** Told the calling code (digits, no "+") of a picked country, and the national number as it reads there. */
  onChangeCountryCode?: (callingCode: string, national: string) => void;
  label?: string;
  labelColor?: ColorToken;
  showRedRequirement?: boolean;
  defaultValue?: string;
  defaultCode?: string | null;
  /** The keyboard's own "done" was pressed. */
  onSubmitEditing?: () => void;
}

/**
 * The digits of the national number, all of them: a cut number is somebody else's. Left out are a calling code that was
 * pasted along, and the trunk "0" before ten digits or more.
 */
export function nationalNumber(typed: string, callingCode: string) {
  const digits = digitsOf(plainText(typed).replace(`+${callingCode}`, ''));
  return /^0.{10,}$/.test(digits) ? digits.slice(1) : digits;
}

/** Whether an international number can be whole: a Japanese one has eleven digits at home from 050 to 090, else ten. */
export const isWholeNumber = (international: string) =>
  /^\+810?[5-9]0/.test(international)
    ? /^\+81[5-9]0\d{8}$/.test(international)
    : /^\+(810?[1-9]\d{8}|(?!81)\d{9,})$/.test(international);

export function PhoneNumberInput({
  onChangeText,
  onChangeOnlyNumberText,
  onChangeCountryCode,
  label,
  labelColor = 'gray3',
  showRedRequirement = false,
  defaultValue = '',
  defaultCode,
  onSubmitEditing,
}: Props) {
  const { width, fontScale } = useWindowDimensions();
  const isTight = width / fontScale < 320;
  const callingCode = useRef(defaultCode ?? '81');
  const [typed, setTyped] = useState(defaultValue);
  /** Tells the whole number, and gives the national one. */
  const report = (text: string) => {
    const code = `+${callingCode.current}`;
    const national = nationalNumber(text, callingCode.current);
    // One with the calling code of another country, such as the phone itself fills in, is whole as it stands.
    const isForeign = /^\+(?=\d)/.test(plainText(text)) && !plainText(text).startsWith(code);
    onChangeText(isForeign ? `+${digitsOf(text)}` : national && code + national);
    return national;
  };
  const name = label || IMLocalized('txt_phoneNo');
  return (
    <View style={styles.field}>
      <FieldLabel color={labelColor} showRedRequirement={showRedRequirement}>
        {name}
      </FieldLabel>
      <View style={isTight && styles.tight}>
        <TextInput
          style={[styles.entry, isTight && styles.tightEntry]}
          accessibilityLabel={name}
          value={typed}
          onChangeText={(text) => {
            setTyped(text);
            const national = report(text);
            onChangeOnlyNumberText?.(national);
          }}
          placeholder="8012345678"
          placeholderTextColor={primaryTheme.color.gray5}
          keyboardType="numeric"
          autoComplete="tel-national"
          textContentType="telephoneNumber"
          onSubmitEditing={onSubmitEditing}
          contextMenuHidden
        />
        <View style={isTight ? styles.codeAbove : styles.code}>
          <CallingCodePicker
            defaultCode={defaultCode ?? '81'}
            onPick={(code) => {
              callingCode.current = code;
              // A form that keeps the whole number would otherwise send the code to the old country.
              const national = report(typed);
              onChangeCountryCode?.(code, national);
            }}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 16 },
  entry: {
    minHeight: 54,
    paddingVertical: 14,
    paddingEnd: 14,
    paddingStart: 115,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
    color: primaryTheme.color.gray2,
    outlineColor: primaryTheme.color.primary,
    fontFamily: primaryTheme.fontWeight.normal,
    fontSize: 16,
    lineHeight: 20,
  },
  // With the code before it the whole number would not be in sight.
  tight: { flexDirection: 'column-reverse' },
  tightEntry: { paddingStart: 14 },
  codeAbove: { height: 44, alignSelf: 'flex-start' },
  code: { position: 'absolute', top: 0, bottom: 0, start: 10 },
});

import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { plainText } from '@/app/helpers/typed';
import { IMLocalized } from '@/i18n/IMLocalized';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';

interface Props {
  value: string;
  /** Whether the code that stands there was refused */
  isWrong: boolean;
  /** Told the digits typed so far, four at the most. */
  onChangeText: (code: string) => void;
  onSubmitEditing?: () => void;
}

/**
 * Four boxes for a one-time code. They only show what is typed into the one field that lies under them: phones move a
 * focus late, and of digits that are typed fast into several fields some would be lost. The field has a caret, though
 * unseen: without one, Android lets nobody paste.
 */
export function OtpCodeInput({ value: code, isWrong, onChangeText, onSubmitEditing }: Props) {
  const [written, setWritten] = useState('');
  const [isFocused, setFocused] = useState(false);
  const active = isFocused ? Math.min(code.length, 3) : undefined;

  const change = (typed: string) => {
    setWritten(typed);
    const text = plainText(typed);
    const all = text.replace(/\D/g, '');
    // The whole message may have been copied, and pasted behind digits that were typed before it came.
    const added = text.startsWith(code) ? text.slice(code.length) : text;
    const pasted = added.match(/\d+/g)?.find(({ length }) => length === 4);
    // A finger that trembles adds digits. Only after a refusal they begin the next code.
    const kept = isWrong ? all.slice(4, 8) : code.length === 4 ? code : all.slice(0, 4);
    onChangeText(pasted ?? (all.length > 4 ? kept : all));
  };

  return (
    // Digits follow each other from the left in every script.
    <View style={[styles.row, { direction: 'ltr' }]}>
      <TextInput
        // Wide digits stay as they are: rewritten while an input method still composes them, they would double.
        value={plainText(written) === code ? written : code}
        onChangeText={change}
        onSubmitEditing={onSubmitEditing}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        accessibilityLabel={IMLocalized('str_title')}
        autoFocus
        // A refused code is typed over: behind it, the field would be rewritten while an input method composes the next.
        selectTextOnFocus={isWrong && code.length === 4}
        allowFontScaling={false}
        keyboardType="numeric"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        style={styles.entry}
      />
      {[0, 1, 2, 3].map((place) => (
        <View
          key={place}
          aria-hidden
          pointerEvents="none"
          style={[styles.box, place === active && styles.active]}
        >
          <ThemedText weight="bold" size="l0" color="gray2" lineHeight={28}>
            {code[place] ?? ' '}
          </ThemedText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 16 },
  box: {
    width: 50,
    alignItems: 'center',
    paddingVertical: 12,
    marginHorizontal: 4,
    borderRadius: primaryTheme.cornerRadius.m,
    borderWidth: 1,
    borderColor: primaryTheme.color.gray5,
    backgroundColor: primaryTheme.color.white,
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
  active: { outlineWidth: 2, outlineStyle: 'solid', outlineColor: primaryTheme.color.primary },
  entry: {
    position: 'absolute',
    inset: 0,
    padding: 0,
    // Under the first box, so close together that a touch always goes to their end
    paddingLeft: 5,
    letterSpacing: -7,
    // To an Arabic iPhone, what lies right of the digits is their beginning.
    writingDirection: 'ltr',
    fontSize: 16,
    // Safari draws any other style in its own colour.
    outlineStyle: 'solid',
    outlineColor: 'transparent',
  },
});

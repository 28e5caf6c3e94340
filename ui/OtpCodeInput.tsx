import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { plainText } from '@/app/helpers/typed';
import { IMLocalized } from '@/i18n/IMLocalized';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';

interface Props {
  /** Told the digits typed so far, four at the most. */
  onChangeText: (code: string) => void;
  onSubmitEditing?: () => void;
}

/**
 * Four boxes for a one-time code. They only show what is typed into the one field that lies over them: phones move a
 * focus late, and of digits that are typed fast into several fields some would be lost.
 */
export function OtpCodeInput({ onChangeText, onSubmitEditing }: Props) {
  const [code, setCode] = useState('');
  const [isFocused, setFocused] = useState(false);
  const active = isFocused ? Math.min(code.length, 3) : undefined;

  const change = (text: string) => {
    const numbers = plainText(text).match(/\d+/g) ?? [];
    // The whole message may have been copied.
    const digits = numbers.find(({ length }) => length === 4) ?? numbers.join('').slice(0, 4);
    setCode(digits);
    onChangeText(digits);
  };

  return (
    // Digits follow each other from the left in every script.
    <View style={[styles.row, { direction: 'ltr' }]}>
      {[0, 1, 2, 3].map((place) => (
        <View key={place} aria-hidden style={[styles.box, place === active && styles.active]}>
          <ThemedText weight="bold" size="l0" color="gray2" lineHeight={28}>
            {code[place] ?? ' '}
          </ThemedText>
        </View>
      ))}
      <View style={styles.window}>
        <TextInput
          value={code}
          onChangeText={change}
          onSubmitEditing={onSubmitEditing}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          accessibilityLabel={IMLocalized('str_title')}
          autoFocus
          caretHidden
          allowFontScaling={false}
          keyboardType="numeric"
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          // After a refusal, the next digit begins the code anew.
          selectTextOnFocus={code.length === 4}
          style={styles.entry}
        />
      </View>
    </View>
  );
}

/** The field's own text lies this far left of the boxes, out of sight: a touch on them always goes to its end. */
const aside = 44;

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
  window: { position: 'absolute', inset: 0, overflow: 'hidden' },
  entry: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -aside,
    right: 0,
    textAlign: 'left',
    fontSize: 16,
    outlineColor: 'transparent',
  },
});

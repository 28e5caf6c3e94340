import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View, type TextInputInstance } from 'react-native';
import { plainText } from '@/app/helpers/typed';
import { IMLocalized } from '@/i18n/IMLocalized';
import { primaryTheme } from './theme';

interface Props {
  /** Told the digits joined; fewer than four while boxes are empty. */
  onChangeText: (code: string) => void;
  onSubmitEditing?: () => void;
}

// One memory for all code inputs: only one of them is typed in.
let lastKey = '';
function isSecondBackspace(key: string) {
  const isSecond = key === 'Backspace' && lastKey === 'Backspace';
  lastKey = key;
  return isSecond;
}

/** Four boxes for a one-time code. A code filled in from the message or pasted spreads over them. */
export function OtpCodeInput({ onChangeText, onSubmitEditing }: Props) {
  const [digits, setDigits] = useState(['', '', '', '']);
  const boxes = useRef<(TextInputInstance | null)[]>([]);

  const change = (place: number, held: string, text: string) => {
    // The whole message may have been copied.
    const code = plainText(text).match(/\d{4}/)?.[0];
    // Phones move the focus a little late: whoever types fast writes the next digits into the same box.
    const goesOn = place < 3 && text.startsWith(digits.slice(place).join(''));
    // Typed beside the digit that stands in the box, any other new one takes its place.
    const typed = goesOn || text.length < 2 ? text : text.replace(held, '').slice(0, 1);
    const next = code
      ? [...code]
      : digits.map((old, index) => (index === place ? typed.charAt(0) : (typed[index - place] ?? old)));
    if (code) boxes.current[3]?.focus();
    else if (text) boxes.current[place + typed.length]?.focus();
    setDigits(next);
    onChangeText(plainText(next.join('')));
  };

  return (
    // Digits follow each other from the left in every script.
    <View style={[styles.row, { direction: 'ltr' }]}>
      {digits.map((held, place) => (
        <TextInput
          key={place}
          ref={(box) => {
            boxes.current[place] = box;
          }}
          value={held}
          onChangeText={(text) => change(place, held, text)}
          onKeyPress={(event) => {
            const { key } = event.nativeEvent;
            // The first one clears a box, the next goes to the box before it.
            if (isSecondBackspace(key)) boxes.current[place - 1]?.focus();
            // Over the same digit, nothing changes that onChangeText would tell of. Android also tells the key of a change.
            if (key !== held || !boxes.current[place]?.isFocused()) return;
            event.preventDefault();
            boxes.current[place + 1]?.focus();
          }}
          onSubmitEditing={onSubmitEditing}
          accessibilityLabel={`${IMLocalized('str_title')} ${place + 1}/4`}
          autoFocus={place === 0}
          keyboardType="numeric"
          textContentType="oneTimeCode"
          autoComplete={place === 0 ? 'one-time-code' : 'off'}
          selectTextOnFocus
          style={styles.box}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 16 },
  box: {
    width: 50,
    padding: 12,
    marginHorizontal: 4,
    borderRadius: primaryTheme.cornerRadius.m,
    borderWidth: 1,
    borderColor: primaryTheme.color.gray5,
    outlineColor: primaryTheme.color.primary,
    backgroundColor: primaryTheme.color.white,
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
    color: primaryTheme.color.gray2,
    fontFamily: primaryTheme.fontWeight.bold,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
  },
});

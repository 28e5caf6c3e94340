import { StyleSheet } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FormErrorText } from '@/ui/FormErrorText';
import { SizeBox } from '@/ui/SizeBox';
import { TextInputField, type TextInputFieldProps } from '@/ui/TextInputField';

interface Props extends Pick<TextInputFieldProps, 'defaultValue' | 'onSubmitEditing'> {
  onChangeText: (email: string) => void;
  error?: string;
}

/** The address of someone who signs in through an identity provider. */
export function EmailField({ error, onChangeText, ...entryProps }: Props) {
  return (
    <>
      <TextInputField
        label={IMLocalized('txt_email')}
        placeholder="*****@****"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        textContentType="emailAddress"
        backgroundColor="white"
        style={styles.entry}
        // Keyboards add a blank after an address that they complete.
        onChangeText={(typed) => onChangeText(typed.trim())}
        {...entryProps}
      />
      {!!error && <FormErrorText>{error}</FormErrorText>}
      <SizeBox height={8} />
    </>
  );
}

const styles = StyleSheet.create({ entry: { borderWidth: 1, borderColor: '#E0E0E0' } });

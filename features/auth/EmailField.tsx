import { StyleSheet } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { cleanEmail, emailEntry } from '@/ui/FormEmailField';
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
        {...emailEntry}
        backgroundColor="white"
        style={styles.entry}
        onChangeText={(typed) => onChangeText(cleanEmail(typed))}
        {...entryProps}
      />
      {!!error && <FormErrorText>{error}</FormErrorText>}
      <SizeBox height={8} />
    </>
  );
}

const styles = StyleSheet.create({ entry: { borderWidth: 1, borderColor: '#E0E0E0' } });

import { StyleSheet } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AuthScreen } from '@/ui/AuthScreen';
import { cleanEmail, emailEntry } from '@/ui/FormEmailField';
import { FormErrorText } from '@/ui/FormErrorText';
import { GradientButton } from '@/ui/GradientButton';
import { SizeBox } from '@/ui/SizeBox';
import { TextInputField } from '@/ui/TextInputField';

interface Props {
  description: string;
  defaultValue?: string;
  error?: string;
  isBusy?: boolean;
  onChangeText: (email: string) => void;
  onSubmit: () => void;
}

/** Asks for the address of someone who signs in through an identity provider. */
export function EmailPage({ description, defaultValue, error, isBusy, onChangeText, onSubmit }: Props) {
  return (
    <AuthScreen
      padding={32}
      head={{
        image: require('@/src/assets/images/auth/sso-user.png'),
        comment: IMLocalized('txt_pls_enter_email'),
        title: IMLocalized('txt_enter_email'),
        description,
      }}
    >
      <TextInputField
        label={IMLocalized('txt_email')}
        {...emailEntry}
        backgroundColor="white"
        style={styles.entry}
        defaultValue={defaultValue}
        onChangeText={(typed) => onChangeText(cleanEmail(typed))}
        onSubmitEditing={onSubmit}
      />
      {!!error && <FormErrorText>{error}</FormErrorText>}
      <SizeBox height={8} />
      <GradientButton size="xl" isLoading={isBusy} onPress={onSubmit}>
        {IMLocalized('txt_next')}
      </GradientButton>
    </AuthScreen>
  );
}

const styles = StyleSheet.create({ entry: { borderWidth: 1, borderColor: '#E0E0E0' } });

import { useState } from 'react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AuthScreen } from '@/ui/AuthScreen';
import { GradientButton } from '@/ui/GradientButton';
import { EmailField } from './EmailField';
import { useBusinessSignIn } from './useBusinessSignIn';

/** Asks for the business address that says where its owner signs in. */
export function ValidateSSOProviderDomain() {
  const [email, setEmail] = useState('');
  const { signIn, isBusy, error } = useBusinessSignIn();
  const submit = () => signIn(email);
  return (
    <AuthScreen
      padding={32}
      head={{
        image: require('@/src/assets/images/auth/sso-user.png'),
        comment: IMLocalized('txt_pls_enter_email'),
        title: IMLocalized('txt_enter_email'),
        description: IMLocalized('txt_enter_business_email'),
      }}
    >
      <EmailField error={error} onChangeText={setEmail} onSubmitEditing={submit} />
      <GradientButton size="xl" isLoading={isBusy} onPress={submit}>
        {IMLocalized('txt_next')}
      </GradientButton>
    </AuthScreen>
  );
}

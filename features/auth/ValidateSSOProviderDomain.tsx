import { useState } from 'react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { EmailPage } from './EmailPage';
import { useBusinessSignIn } from './useBusinessSignIn';

/** Asks for the business address that says where its owner signs in. */
export function ValidateSSOProviderDomain() {
  const [email, setEmail] = useState('');
  const { signIn, isBusy, error } = useBusinessSignIn();
  return (
    <EmailPage
      description={IMLocalized('txt_enter_business_email')}
      error={error}
      isBusy={isBusy}
      onChangeText={setEmail}
      onSubmit={() => signIn(email)}
    />
  );
}

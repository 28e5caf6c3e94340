import { useState } from 'react';
import { openRoute } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AuthScreen } from '@/ui/AuthScreen';
import { GradientButton } from '@/ui/GradientButton';
import { EmailField } from './EmailField';
import { useRegistration } from './store';

const emailPattern = /^[a-zA-Z0-9._%+-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}$/;

/** The e-mail address of a new user with a municipal identity; it may stay empty. */
export function CityOSEmail() {
  const { state, dispatch } = useRegistration();
  const [email, setEmail] = useState(state.email ?? '');
  const [error, setError] = useState('');

  const submit = () => {
    if (email && !emailPattern.test(email)) return setError(IMLocalized('str_enterEmail'));
    setError('');
    dispatch({ type: 'UPDATE_EMAIL_CITY_OS', email });
    openRoute('Auth/NameRegistration');
  };
  return (
    <AuthScreen
      padding={32}
      head={{
        image: require('@/src/assets/images/auth/sso-user.png'),
        comment: IMLocalized('txt_pls_enter_email'),
        title: IMLocalized('txt_enter_email'),
        description: IMLocalized('txt_enter_your_email'),
      }}
    >
      <EmailField defaultValue={state.email} error={error} onChangeText={setEmail} onSubmitEditing={submit} />
      <GradientButton size="xl" onPress={submit}>
        {IMLocalized('txt_next')}
      </GradientButton>
    </AuthScreen>
  );
}

import { useState } from 'react';
import { openRoute } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { EmailPage } from './EmailPage';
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
    <EmailPage
      description={IMLocalized('txt_enter_your_email')}
      defaultValue={state.email}
      error={error}
      onChangeText={setEmail}
      onSubmit={submit}
    />
  );
}

import { useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import { recordEvent } from '@/app/attributionEvents';
import { openRoute } from '@/app/navigation';
import { wordOf } from '@/app/reply';
import { useBusy } from '@/app/useBusy';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AuthScreen } from '@/ui/AuthScreen';
import { FormEmailField } from '@/ui/FormEmailField';
import { FormErrorText } from '@/ui/FormErrorText';
import { GradientButton } from '@/ui/GradientButton';
import { NewPasswordFields } from '@/ui/NewPasswordFields';
import { useNewPassword } from '@/ui/useNewPassword';
import { useRegistrationDispatch } from './store';

/** The last data of a new account, ahead of the terms. */
export function PasswordRegistration() {
  const [isBusy, run] = useBusy();
  const dispatch = useRegistrationDispatch();
  const { password, isComplete, validate, fields } = useNewPassword();
  const { control, formState, handleSubmit, setError, clearErrors } = useForm({
    defaultValues: { email: '' },
  });
  useUnsavedQuestion(formState.isDirty || password !== '', isBusy);
  /** Why the server doesn't take the address */
  const refusal = formState.errors.root?.message;

  const checkEmail = handleSubmit(({ email }) => {
    if (!validate()) return;
    return run(
      async () => wordOf({ data: await tavroRailsApi.loginNonSSO.validateDomainNonSSO({ email }) }),
      ({ status, message }) => {
        if (!status) return setError('root', { message: message || IMLocalized('str_emailValid') });
        dispatch({ type: 'UPDATE_PASSWORD', email, password });
        recordEvent('_ProfileInputSuccess');
        openRoute('Auth/TermAccept');
      },
    );
  }, validate);

  return (
    <AuthScreen
      head={{
        image: require('@/src/assets/images/auth/registration-password.png'),
        comment: '・・・',
        title: IMLocalized('txt_psswordSetting'),
        description: '',
      }}
    >
      <FormEmailField control={control} name="email" onEdit={() => clearErrors('root')} />
      <NewPasswordFields
        {...fields}
        label={IMLocalized('str_password')}
        confirmLabel={IMLocalized('txt_confirmPass')}
        placeholder="********"
      />
      {refusal && <FormErrorText>{refusal}</FormErrorText>}
      <GradientButton
        size="xl"
        color={isComplete ? 'primary' : 'disabled'}
        disabled={!isComplete}
        isLoading={isBusy}
        onPress={checkEmail}
      >
        {IMLocalized('txt_next')}
      </GradientButton>
    </AuthScreen>
  );
}

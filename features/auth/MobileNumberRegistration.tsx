import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import { recordEvent } from '@/app/attributionEvents';
import { openRoute } from '@/app/navigation';
import { wordOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AuthScreen } from '@/ui/AuthScreen';
import { GradientButton } from '@/ui/GradientButton';
import { MobileNumberField, type MobileNumberForm } from './MobileNumberField';
import { registrationNumberHead } from './registrationNumberHead';
import { showNumberRefusal } from './showNumberRefusal';
import { useRegistration } from './store';

/** The mobile number of a new account, for those who have chosen between private and company use. */
export function MobileNumberRegistration() {
  const auth = useAuth();
  const registration = useRegistration();
  const [isBusy, run] = useBusy();
  const { control, handleSubmit, setError } = useForm<MobileNumberForm>({
    defaultValues: { mobileNumber: '' },
  });
  useEffect(() => recordEvent('_RegistrationStart'), []);

  const submit = handleSubmit(({ mobileNumber }) =>
    run(
      async () =>
        wordOf(
          await tavroRailsApi.tempUserRegistrations.tempUserRegistrations({
            mobile_number: mobileNumber,
            login_user_type: 'new',
          }),
        ),
      ({ message, result }) => {
        if (!result) return showNumberRefusal(message);
        if (result.is_verified) {
          return setError('mobileNumber', { message: 'この電話番号は登録済みです' });
        }
        auth.dispatch({ type: 'UPDATE_MOBILE_NUMBER', mobileNumber });
        registration.dispatch({ type: 'UPDATE_MOBILE_NUMBER', mobileNumber });
        openRoute('Auth/OtpRegistration', { isRedirectForm: 'mobileLoginScreen' });
      },
    ),
  );

  return (
    <AuthScreen head={registrationNumberHead()}>
      <MobileNumberField control={control} onSubmit={submit} />
      <GradientButton size="xl" isLoading={isBusy} onPress={submit}>
        {IMLocalized('txt_smsAuth')}
      </GradientButton>
    </AuthScreen>
  );
}

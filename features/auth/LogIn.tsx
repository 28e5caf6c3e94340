import { useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { wordOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { AuthScreen } from '@/ui/AuthScreen';
import { GradientButton } from '@/ui/GradientButton';
import { SizeBox } from '@/ui/SizeBox';
import { MobileNumberField, type MobileNumberForm } from './MobileNumberField';
import { registrationNumberHead } from './registrationNumberHead';
import { showNumberRefusal } from './showNumberRefusal';
import { useRegistration } from './store';

/** Asks for the mobile number: of an account, or for a new one. */
export function LogIn({ route }: ScreenProps<'Auth/LogIn'>) {
  const isLogIn = route.params.screenName === 'LogIn';
  const auth = useAuth();
  const registration = useRegistration();
  const [isBusy, run] = useBusy();
  const { control, handleSubmit } = useForm<MobileNumberForm>({ defaultValues: { mobileNumber: '' } });

  const submit = handleSubmit(({ mobileNumber }) =>
    run(
      async () =>
        wordOf(
          await tavroRailsApi.tempUserRegistrations.tempUserRegistrations({
            mobile_number: mobileNumber,
            login_user_type: isLogIn ? 'exist' : 'new',
          }),
        ),
      ({ status, message, result }) => {
        const isVerified = result?.is_verified;
        if (isLogIn && (status !== 1 || isVerified === false)) {
          showAlert(IMLocalized('txt_loginFailureTitle'), IMLocalized('txt_loginFailureContent'));
        } else if (status !== 1) {
          showNumberRefusal(message);
        } else if (isLogIn && isVerified) {
          auth.dispatch({ type: 'UPDATE_MOBILE_NUMBER', mobileNumber });
          openRoute('Auth/PasswordInput');
        } else if (isVerified) {
          showNumberRefusal(IMLocalized('txt_registerPhoneFailureContent'));
        } else if (isVerified === false) {
          auth.dispatch({ type: 'UPDATE_MOBILE_NUMBER', mobileNumber });
          registration.dispatch({ type: 'UPDATE_MOBILE_NUMBER', mobileNumber });
          openRoute('Auth/OtpRegistration', { isRedirectForm: 'mobileLoginScreen' });
        }
      },
    ),
  );

  if (!isLogIn) {
    return (
      <AuthScreen padding={32} head={registrationNumberHead()}>
        <MobileNumberField control={control} onSubmit={submit} />
        <GradientButton size="xl" isLoading={isBusy} onPress={submit}>
          {IMLocalized('txt_smsAuth')}
        </GradientButton>
      </AuthScreen>
    );
  }
  return (
    <AuthScreen
      padding={32}
      head={{
        image: require('@/src/assets/images/auth/login-user.png'),
        comment: IMLocalized('txt_loginFailureContent'),
        title: IMLocalized('txt_phoneText'),
        description: IMLocalized('txt_enterPhoneNo'),
      }}
    >
      <MobileNumberField control={control} takesId onSubmit={submit} />
      <GradientButton size="xl" isLoading={isBusy} onPress={submit}>
        {IMLocalized('txt_next')}
      </GradientButton>
      <SizeBox height={16} />
      <GradientButton
        size="l"
        color="gray6"
        shadow={false}
        onPress={() => openRoute('Auth/ValidateSSOProviderDomain')}
      >
        {IMLocalized('txt_sso_here')}
      </GradientButton>
    </AuthScreen>
  );
}

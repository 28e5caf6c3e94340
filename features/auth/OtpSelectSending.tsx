import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { wordOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AuthScreen } from '@/ui/AuthScreen';
import { GradientButton } from '@/ui/GradientButton';
import { SizeBox } from '@/ui/SizeBox';
import { showResetRefusal } from './showResetRefusal';

/** Sends the code that allows a new password, the way the user wants it. */
export function OtpSelectSending() {
  const { mobileNumber } = useAuth().state;
  const [isSendingSms, runSms] = useBusy();
  const [isSendingMail, runMail] = useBusy();

  const changePasswordByPhoneNumber = () =>
    runSms(
      async () =>
        wordOf(await tavroRailsApi.users.postUserPassword({ mobile_number: mobileNumber, is_admin: false })),
      (answer) => {
        if (answer.status !== 1) return showResetRefusal(answer);
        openRoute('Auth/OtpRegistration', { isRedirectForm: 'fromPassword' });
      },
    );

  const changePasswordByMailAddress = () =>
    runMail(
      async () => wordOf(await tavroRailsApi.users.sendOneTimePasswords({ mobile_number: mobileNumber })),
      (answer) => {
        if (answer.status !== 1) return showResetRefusal(answer);
        openRoute('Auth/OtpRegistration', {
          isRedirectForm: 'fromPasswordByMail',
          email: answer.result?.email,
        });
      },
    );

  return (
    <AuthScreen
      padding={32}
      head={{
        image: require('@/src/assets/images/auth/password_forgot.png'),
        comment: IMLocalized('txt_passweordResetNote'),
        title: IMLocalized('txt_passweordReset'),
        description: '',
      }}
    >
      <GradientButton size="xl" isLoading={isSendingSms} onPress={changePasswordByPhoneNumber}>
        {IMLocalized('txt_sendToPhoneNumber')}
      </GradientButton>
      <SizeBox height={24} />
      <GradientButton size="xl" isLoading={isSendingMail} onPress={changePasswordByMailAddress}>
        {IMLocalized('txt_sendToMailAddress')}
      </GradientButton>
    </AuthScreen>
  );
}

import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { wordOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { NewPasswordPage } from '@/ui/NewPasswordPage';
import { useNewPassword } from '@/ui/useNewPassword';
import { showResetRefusal } from './showResetRefusal';
import { useRegistration } from './store';

/** Sets a new password once the code that was sent has been accepted, then leads back to the log-in. */
export function ForgetPassword() {
  const { mobileNumber } = useAuth().state;
  const { code } = useRegistration().state;
  const newPassword = useNewPassword();
  const [isBusy, run] = useBusy();

  const changePassword = async () => {
    const { password } = newPassword;
    const answer = wordOf(
      await tavroRailsApi.users.putUserPassword({
        mobile_number: mobileNumber,
        password,
        password_confirmation: password,
        reset_password_token: code,
      }),
    );
    const isChanged = answer.status === 1;
    if (isChanged) showAlert(IMLocalized('txt_changePassHeader'), IMLocalized('txt_changePasswordSuccess'));
    else showResetRefusal(answer);
    return isChanged;
  };
  const openLogIn = (isChanged: boolean) => isChanged && openRoute('Auth/LogIn', { screenName: 'LogIn' });

  return (
    <NewPasswordPage
      newPassword={newPassword}
      isBusy={isBusy}
      onSubmit={() => newPassword.validate() && run(changePassword, openLogIn)}
    />
  );
}

import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import { goBack } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useStartSession } from '@/features/auth/useStartSession';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { NewPasswordPage } from '@/ui/NewPasswordPage';
import { PasswordField } from '@/ui/PasswordField';
import { useNewPassword } from '@/ui/useNewPassword';

/** Replaces the password. The server ends the session with it, and the app goes on with the new one. */
export function PasswordSetting() {
  const { token } = useAuth().state;
  const { isFocused } = useNavigation();
  const startSession = useStartSession();
  const { control, handleSubmit } = useForm({ defaultValues: { password: '' } });
  const newPassword = useNewPassword();
  const [isBusy, run] = useBusy();

  const changePassword = async (current_password: string) => {
    const { data } = await tavroRailsApi.users.putUserPasswordChange(token, {
      current_password,
      password: newPassword.password,
      password_confirmation: newPassword.password,
    });
    if (data.status !== 1 || !data.result) return showAlert(data.message || IMLocalized('txt_server_title'));
    void startSession(data.result.user, { renews: token, screenName: 'ChangePassword', setsUser: false });
    await new Promise<void>((resolve) =>
      showAlert(data.message || IMLocalized('txt_changePasswordSuccess'), undefined, [
        { text: 'OK', onPress: resolve },
      ]),
    );
    if (isFocused()) goBack();
  };
  const submit = handleSubmit(({ password }) => {
    if (newPassword.validate()) void run(() => changePassword(password));
  }, newPassword.validate);

  return (
    <NewPasswordPage newPassword={newPassword} isBusy={isBusy} onSubmit={submit}>
      <PasswordField control={control} name="password" isShown={newPassword.isShown} />
    </NewPasswordPage>
  );
}

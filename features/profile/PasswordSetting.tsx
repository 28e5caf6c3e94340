import { useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import { ask } from '@/app/ask';
import { goBack } from '@/app/navigation';
import { accepted, resultOf } from '@/app/reply';
import { useStartSession } from '@/app/session/useStartSession';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { NewPasswordPage } from '@/ui/NewPasswordPage';
import { PasswordField } from '@/ui/PasswordField';
import { useNewPassword } from '@/ui/useNewPassword';

/** Replaces the password. The server ends the session with it, and the app goes on with the new one. */
export function PasswordSetting() {
  const { token, super_city } = useAuth().state;
  const startSession = useStartSession();
  const { control, handleSubmit } = useForm({ defaultValues: { password: '' } });
  const newPassword = useNewPassword();
  const [isBusy, run] = useBusy();

  const changePassword = async (current_password: string) => {
    const reply = await tavroRailsApi.users.putUserPasswordChange(token, {
      current_password,
      password: newPassword.password,
      password_confirmation: newPassword.password,
    });
    accepted(reply);
    void startSession(resultOf(reply).user, {
      renews: token,
      screenName: 'ChangePassword',
      super_city,
      setsUser: false,
    });
    await ask(reply.data.message || IMLocalized('txt_changePasswordSuccess'), undefined, [{ text: 'OK' }]);
  };
  const submit = handleSubmit(({ password }) => {
    if (newPassword.validate()) void run(() => changePassword(password), goBack);
  }, newPassword.validate);

  return (
    <NewPasswordPage newPassword={newPassword} isBusy={isBusy} onSubmit={submit}>
      <PasswordField control={control} name="password" isShown={newPassword.isShown} />
    </NewPasswordPage>
  );
}

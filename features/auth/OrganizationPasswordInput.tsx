import { useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useWhileOpen } from '@/app/useWhileOpen';
import { IMLocalized } from '@/i18n/IMLocalized';
import { GradientButton } from '@/ui/GradientButton';
import { OrganizationScreen } from '@/ui/OrganizationScreen';
import { PasswordField } from '@/ui/PasswordField';
import { useStartSession } from './useStartSession';

/** The password that belongs to a company's number or ID; the home follows at once. */
export function OrganizationPasswordInput() {
  const { mobileNumber } = useAuth().state;
  const startSession = useStartSession();
  const [isBusy, run] = useBusy();
  const whileOpen = useWhileOpen();
  const { control, handleSubmit, setError } = useForm({ defaultValues: { password: '' } });

  const submit = handleSubmit(({ password }) =>
    run(async () => {
      const { data } = await whileOpen(tavroRailsApi.users.signIn({ login: mobileNumber, password }));
      if (!data.status || !data.result) {
        return setError('password', { message: IMLocalized('error_login') });
      }
      void startSession(data.result.user, { whileWanted: whileOpen });
    }),
  );

  return (
    <OrganizationScreen title="パスワード" description="パスワードを入力してください。">
      <PasswordField
        control={control}
        name="password"
        label="パスワード"
        missing="パスワードを入力してください"
        tooShort="5文字以上48文字以下のパスワードを入力してください"
        maxLength={48}
        onSubmit={submit}
      />
      <GradientButton size="xl" isLoading={isBusy} onPress={submit}>
        ログイン
      </GradientButton>
    </OrganizationScreen>
  );
}

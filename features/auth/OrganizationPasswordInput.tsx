import { useStartSession } from '@/app/session/useStartSession';
import { GradientButton } from '@/ui/GradientButton';
import { OrganizationScreen } from '@/ui/OrganizationScreen';
import { PasswordField } from '@/ui/PasswordField';
import { usePasswordSignIn } from './usePasswordSignIn';

/** The password that belongs to a company's number or ID; the home follows at once. */
export function OrganizationPasswordInput() {
  const startSession = useStartSession();
  const { control, isBusy, submit } = usePasswordSignIn((user, isVeltoUser) =>
    startSession(user, { isVeltoUser }),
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

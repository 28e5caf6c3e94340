import { useState } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FormErrorText } from '@/ui/FormErrorText';
import { GradientButton } from '@/ui/GradientButton';
import { TextInputField } from '@/ui/TextInputField';
import { OrganizationScreen } from '@/ui/OrganizationScreen';
import { useStartSession } from './useStartSession';

/** The password that belongs to a company's number or ID; the home follows at once. */
export function OrganizationPasswordInput() {
  const { mobileNumber } = useAuth().state;
  const startSession = useStartSession();
  const [isBusy, run] = useBusy();
  const [isShown, setIsShown] = useState(false);
  const { control, handleSubmit, setError } = useForm({ defaultValues: { password: '' } });

  const submit = handleSubmit(({ password }) =>
    run(async () => {
      const { data } = await tavroRailsApi.users.signIn({ login: mobileNumber, password });
      if (!data.status || !data.result) {
        return setError('password', { message: IMLocalized('error_login') });
      }
      void startSession(data.result.user);
    }),
  );

  return (
    <OrganizationScreen title="パスワード" description="パスワードを入力してください。">
      <Controller
        control={control}
        name="password"
        rules={{
          required: 'パスワードを入力してください',
          pattern: { value: /.{5,48}/, message: '5文字以上48文字以下のパスワードを入力してください' },
        }}
        render={({ field, fieldState: { error } }) => (
          <>
            <TextInputField
              label="パスワード"
              secureTextEntry
              isShowPassword={isShown}
              onClickIsShowPassword={() => setIsShown(!isShown)}
              maxLength={48}
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete="current-password"
              textContentType="password"
              onChangeText={field.onChange}
            />
            {error && <FormErrorText>{error.message}</FormErrorText>}
          </>
        )}
      />
      <GradientButton size="xl" isLoading={isBusy} onPress={submit}>
        ログイン
      </GradientButton>
    </OrganizationScreen>
  );
}

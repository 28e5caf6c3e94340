import { useState } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { analytics } from '@/platform/analytics';
import { FormErrorText } from '@/ui/FormErrorText';
import { GradientButton } from '@/ui/GradientButton';
import { SizeBox } from '@/ui/SizeBox';
import { TextInputField } from '@/ui/TextInputField';
import { ThemedText } from '@/ui/ThemedText';
import { AuthScreen } from './AuthScreen';
import { keepSignInTime, openDefaultChannel } from './signInRecords';
import { useStartSession } from './useStartSession';

/** The password of the account whose number `LogIn` has found. */
export function PasswordInput() {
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
      const { user } = data.result;
      const authId = String(user.id);
      analytics.setUser(authId);
      await keepSignInTime();
      await openDefaultChannel(authId);
      void startSession(user, {
        screenName: 'PasswordScreen',
        company_id: user.company_id,
        isSSOUser: user.is_user_sso,
        super_city: user.super_city,
        flagNeedDisplayNotificationScreen: true,
        flagAuthIsProcessing: false,
      });
    }),
  );

  return (
    <AuthScreen
      padding={32}
      head={{
        image: require('@/src/assets/images/auth/login.png'),
        comment: IMLocalized('txt_passweordNote'),
        title: IMLocalized('txt_passweord'),
        description: IMLocalized('str_enterPassword'),
      }}
    >
      <Controller
        name="password"
        control={control}
        rules={{
          required: IMLocalized('str_enterPassword'),
          pattern: { value: /.{5,48}/, message: IMLocalized('str_passwordValid') },
        }}
        render={({ field, fieldState: { error } }) => (
          <>
            <TextInputField
              label={IMLocalized('str_password')}
              secureTextEntry
              isShowPassword={isShown}
              onClickIsShowPassword={() => setIsShown(!isShown)}
              maxLength={48}
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete="current-password"
              textContentType="password"
              returnKeyType="go"
              onChangeText={field.onChange}
              onSubmitEditing={submit}
            />
            {error && <FormErrorText>{error.message}</FormErrorText>}
            <SizeBox height={8} />
          </>
        )}
      />
      <GradientButton size="xl" isLoading={isBusy} onPress={submit}>
        {IMLocalized('txt_login')}
      </GradientButton>
      <ThemedText
        weight="bold"
        underline
        align="center"
        size="m1"
        color="gray4"
        onPress={() => openRoute('OtpSelectSending')}
        style={styles.forgotten}
      >
        {IMLocalized('txt_forgetPassword')}
      </ThemedText>
    </AuthScreen>
  );
}

// The room above the text belongs to what can be touched.
const styles = StyleSheet.create({ forgotten: { paddingTop: 20, paddingBottom: 16 } });

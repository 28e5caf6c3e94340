import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation';
import { useStartSession } from '@/app/session/useStartSession';
import { IMLocalized } from '@/i18n/IMLocalized';
import { analytics } from '@/platform/analytics';
import { AuthScreen } from '@/ui/AuthScreen';
import { GradientButton } from '@/ui/GradientButton';
import { PasswordField } from '@/ui/PasswordField';
import { SizeBox } from '@/ui/SizeBox';
import { ThemedText } from '@/ui/ThemedText';
import { keepSignInTime, openDefaultChannel } from './signInRecords';
import { usePasswordSignIn } from './usePasswordSignIn';

/** The password of the account whose number `LogIn` has found. */
export function PasswordInput() {
  const startSession = useStartSession();
  const { control, isBusy, submit } = usePasswordSignIn(async (user, isVeltoUser) => {
    const authId = String(user.id);
    analytics.setUser(authId);
    await keepSignInTime();
    await openDefaultChannel(authId);
    await startSession(user, {
      isVeltoUser,
      screenName: 'PasswordScreen',
      company_id: user.company_id,
      isSSOUser: user.is_user_sso,
      super_city: user.super_city,
      flagNeedDisplayNotificationScreen: true,
      flagAuthIsProcessing: false,
    });
  });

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
      <PasswordField control={control} name="password" maxLength={48} onSubmit={submit} />
      <SizeBox height={8} />
      <GradientButton size="xl" isLoading={isBusy} onPress={submit}>
        {IMLocalized('txt_login')}
      </GradientButton>
      <ThemedText
        weight="bold"
        underline
        align="center"
        size="m1"
        color="gray4"
        onPress={() => openRoute('Auth/OtpSelectSending')}
        style={styles.forgotten}
      >
        {IMLocalized('txt_forgetPassword')}
      </ThemedText>
    </AuthScreen>
  );
}

// The room above the text belongs to what can be touched.
const styles = StyleSheet.create({ forgotten: { paddingTop: 20, paddingBottom: 16 } });

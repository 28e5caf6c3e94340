import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { recordEvent } from '@/app/attributionEvents';
import type { ScreenProps } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FormField } from '@/ui/FormField';
import { GradientButton } from '@/ui/GradientButton';
import { OtpCodeInput } from '@/ui/OtpCodeInput';
import { ThemedText } from '@/ui/ThemedText';
import { AuthScreen } from './AuthScreen';
import { useOtpRegistration } from './useOtpRegistration';

/** The one-time code that proves a mobile number, or the account whose password is to be reset. */
export function OtpRegistration({ route }: ScreenProps<'OtpRegistration'>) {
  const purpose = route.params.isRedirectForm;
  const isSignUp = purpose === 'mobileLoginScreen';
  const isByMail = purpose === 'fromPasswordByMail';
  const { mobileNumber } = useAuth().state;
  const { isBusy, verify, resend, call } = useOtpRegistration(purpose);
  const secondsLeft = useCountdown(5);
  const { control, handleSubmit, setError } = useForm({ defaultValues: { code: '' } });
  useEffect(() => recordEvent('_OTPScreenOpen'), []);

  const submit = handleSubmit(async ({ code }) => {
    const refusal = await verify(code);
    if (refusal) setError('code', { message: refusal });
  });

  const sentTo = isByMail ? IMLocalized('str_description_by_mail') : `**${mobileNumber}**`;
  return (
    <AuthScreen
      head={{
        image: require('@/src/assets/images/auth/registration-otp.png'),
        comment: IMLocalized('str_comment'),
        title: IMLocalized('str_title'),
        description: sentTo + IMLocalized(isSignUp ? 'str_description' : 'str_description_change_pswd'),
      }}
    >
      <View style={styles.code}>
        <FormField
          name="code"
          control={control}
          rules={{
            required: IMLocalized('str_enterCode'),
            pattern: { value: /\d{4}/, message: IMLocalized('str_validCode') },
          }}
        >
          {({ onChange }) => <OtpCodeInput onChangeText={onChange} />}
        </FormField>
      </View>
      {secondsLeft > 0 ? (
        <ThemedText weight="bold" color="gray4" size="m1" align="center" style={styles.countdown}>
          {`${IMLocalized('txt_otpGet')} : ${secondsLeft}`}
        </ThemedText>
      ) : (
        <View style={styles.resend}>
          <ThemedText weight="bold" color="gray4" size="s3">
            {IMLocalized('txt_otpText')}
          </ThemedText>
          <Link onPress={resend}>{IMLocalized('txt_sendAgain')}</Link>
          {!isByMail && <Link onPress={call}>{IMLocalized('txt_onCall')}</Link>}
        </View>
      )}
      <GradientButton size="xl" isLoading={isBusy} onPress={submit} style={styles.submit}>
        {IMLocalized(isSignUp ? 'txt_userRegister' : 'txt_userChanger_pswd')}
      </GradientButton>
    </AuthScreen>
  );
}

function Link({ children, onPress }: { children: string; onPress: () => void }) {
  return (
    <ThemedText weight="bold" underline color="primary" size="m1" onPress={onPress} style={styles.link}>
      {children}
    </ThemedText>
  );
}

function useCountdown(from: number) {
  const [left, setLeft] = useState(from);
  useEffect(() => {
    if (left === 0) return;
    const tick = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(tick);
  }, [left]);
  return left;
}

const styles = StyleSheet.create({
  code: { alignItems: 'center', marginBottom: 8 },
  countdown: { marginTop: 25 },
  resend: { marginTop: 16 },
  // Tall enough for a finger
  link: { paddingVertical: 12, alignSelf: 'flex-start' },
  submit: { marginTop: 20 },
});

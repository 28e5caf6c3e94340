import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { recordEvent } from '@/app/attributionEvents';
import type { ScreenProps } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AuthScreen } from '@/ui/AuthScreen';
import { GradientButton } from '@/ui/GradientButton';
import { OtpCodeField } from '@/ui/OtpCodeField';
import { ResendLinks } from '@/ui/ResendLinks';
import { SizeBox } from '@/ui/SizeBox';
import { useOtpRegistration } from './useOtpRegistration';

/** The one-time code that proves a mobile number, or the account whose password is to be reset. */
export function OtpRegistration({ route }: ScreenProps<'Auth/OtpRegistration'>) {
  const purpose = route.params.isRedirectForm;
  const isSignUp = purpose === 'mobileLoginScreen';
  const isByMail = purpose === 'fromPasswordByMail';
  const { mobileNumber } = useAuth().state;
  const { isBusy, verify, resend, call } = useOtpRegistration(purpose);
  const { control, handleSubmit, resetField, setError } = useForm({ defaultValues: { code: '' } });
  useEffect(() => recordEvent('_OTPScreenOpen'), []);

  const submit = handleSubmit(({ code }) => verify(code, (message) => setError('code', { message })));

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
      <OtpCodeField control={control} invalid={IMLocalized('str_validCode')} onSubmit={submit} />
      <SizeBox height={8} />
      <ResendLinks onAsk={() => resetField('code')} onResend={resend} onCall={isByMail ? undefined : call} />
      <GradientButton size="xl" isLoading={isBusy} onPress={submit} style={styles.submit}>
        {IMLocalized(isSignUp ? 'txt_userRegister' : 'txt_userChanger_pswd')}
      </GradientButton>
    </AuthScreen>
  );
}

const styles = StyleSheet.create({
  submit: { marginTop: 20 },
});

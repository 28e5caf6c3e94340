import { useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import { returnToRoute, type ScreenProps } from '@/app/navigation';
import { accepted, wordOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { AuthScreen } from '@/ui/AuthScreen';
import { GradientButton } from '@/ui/GradientButton';
import { OtpCodeField } from '@/ui/OtpCodeField';
import { ResendLinks } from '@/ui/ResendLinks';
import { SizeBox } from '@/ui/SizeBox';

const { users, voiceCall } = tavroRailsApi;

/** The code that proves the new mobile number. */
export function MobileChangeOtpScreen({ route }: ScreenProps<'Profile/MobileChangeOtpScreen'>) {
  const { mobileNumber } = route.params;
  const { token } = useAuth().state;
  const { state, dispatch } = usePatients();
  const owner = state.patients.at(0);
  const [isBusy, run] = useBusy();
  const { control, handleSubmit, resetField, setError } = useForm({ defaultValues: { code: '' } });

  const submit = handleSubmit(({ code: otp }) =>
    run(
      async () => {
        const reply = await users.putVerifyOtpChangeMobile(token, { mobile_number: mobileNumber, otp });
        if (wordOf(reply).status === 0) return false;
        const { message } = accepted(reply);
        if (message) showAlert(message);
        if (owner) dispatch({ type: 'UPDATE', patients: [{ ...owner, mobile_number: mobileNumber }] });
        dispatch({ type: 'UPDATE_MOBILE_NUMBER', mobile_number: mobileNumber });
        return true;
      },
      (isChanged) =>
        isChanged ? returnToRoute('Profile/Setting') : setError('code', { message: 'OTPは無効です。' }),
    ),
  );
  const resend = async () => {
    accepted(await users.putChangeMobileResendOtp(token, { mobile_number: mobileNumber }));
    showAlert(`${mobileNumber} `, IMLocalized('str_optSend'));
  };
  const call = async () => {
    const { data } = await voiceCall.voiceCall({ mobile_number: mobileNumber, type: 'change_mobile' });
    showAlert(data.message || IMLocalized(data.status === 1 ? 'str_optSend' : 'txt_server_title'));
  };

  return (
    <AuthScreen
      head={{
        image: require('@/src/assets/images/auth/registration-otp.png'),
        comment: IMLocalized('str_comment'),
        title: IMLocalized('str_title'),
        description: `**${mobileNumber}** ${IMLocalized('str_description')}`,
      }}
    >
      <OtpCodeField control={control} invalid={IMLocalized('str_enterCode')} onSubmit={() => void submit()} />
      <SizeBox height={24} />
      <GradientButton size="xl" isLoading={isBusy} onPress={() => void submit()}>
        {IMLocalized('txt_userRegister')}
      </GradientButton>
      <ResendLinks centered onAsk={() => resetField('code')} onResend={resend} onCall={call} />
    </AuthScreen>
  );
}

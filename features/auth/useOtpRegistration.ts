import { tavroRailsApi } from '@/api/rails';
import { recordEvent } from '@/app/attributionEvents';
import { openRoute } from '@/app/navigation';
import { accepted, wordOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import type { CodePurpose } from './routes';
import { useRegistrationDispatch } from './store';

const { tempUserRegistrations, users, verifyPasswordToken, voiceCall } = tavroRailsApi;

const resendCode = {
  mobileLoginScreen: (mobile_number: string) => tempUserRegistrations.resendOtp({ mobile_number }),
  fromPassword: (mobile_number: string) => users.postUserPassword({ mobile_number, is_admin: false }),
  fromPasswordByMail: (mobile_number: string) => users.sendOneTimePasswords({ mobile_number }),
};

export function useOtpRegistration(purpose: CodePurpose) {
  const isSignUp = purpose === 'mobileLoginScreen';
  const { mobileNumber = '' } = useAuth().state;
  const dispatch = useRegistrationDispatch();
  const [isBusy, run] = useBusy();

  /** Checks the code and opens the next step; `onRefused` is told why the server refuses the code. */
  const verify = (code: string, onRefused: (reason: string) => void) =>
    run(
      async () => {
        const check = { mobile_number: mobileNumber, app_language_id: IMLocalized('txt_language') };
        return wordOf(
          await (isSignUp
            ? tempUserRegistrations.verifyOtp({ ...check, otp: code })
            : verifyPasswordToken.putVerifyPasswordToken({ ...check, reset_password_token: code })),
        );
      },
      ({ status, message }) => {
        if (status !== 1) return onRefused(message || IMLocalized('str_validCode'));
        dispatch({ type: 'UPDATE_CODE', code });
        if (isSignUp) recordEvent('_OTPSuccess');
        openRoute(isSignUp ? 'Auth/NameRegistration' : 'Auth/ForgetPassword');
      },
    );

  async function resend() {
    recordEvent('_OTPResend');
    accepted(await resendCode[purpose](mobileNumber));
    dispatch({ type: 'UPDATE_MOBILE_NUMBER', mobileNumber });
    const sentTo = purpose === 'fromPasswordByMail' ? IMLocalized('email_to') : mobileNumber;
    showAlert(`${sentTo}\n${IMLocalized('txt_sentCode')}`);
  }

  /** Has the code read out over the phone; the server words the confirmation as well as a refusal. */
  async function call() {
    recordEvent('_OTPOnCall');
    const type = purpose === 'fromPassword' ? 'password' : 'registration';
    const { data } = await voiceCall.voiceCall({ mobile_number: mobileNumber, type });
    showAlert(data.message || IMLocalized(data.status === 1 ? 'txt_sentCode' : 'txt_server_title'));
  }

  return { isBusy, verify, resend, call };
}

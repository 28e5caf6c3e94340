import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { recordEvent } from '@/app/attributionEvents';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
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
  const { isFocused } = useNavigation();
  const { mobileNumber = '' } = useAuth().state;
  const dispatch = useRegistrationDispatch();
  const [isBusy, setBusy] = useState(false);

  /** Checks the code and opens the next step; gives the server's message when it refuses the code. */
  async function verify(code: string): Promise<string | undefined> {
    const check = { mobile_number: mobileNumber, app_language_id: IMLocalized('txt_language') };
    setBusy(true);
    try {
      const { data } = isSignUp
        ? await tempUserRegistrations.verifyOtp({ ...check, otp: code })
        : await verifyPasswordToken.putVerifyPasswordToken({ ...check, reset_password_token: code });
      if (!isFocused()) return;
      if (data.status !== 1) return data.message || IMLocalized('str_validCode');

      dispatch({ type: 'UPDATE_CODE', code });
      if (isSignUp) recordEvent('_OTPSuccess');
      openRoute(isSignUp ? 'NameRegistration' : 'ForgetPassword');
    } catch (error) {
      showRequestError(error);
    } finally {
      setBusy(false);
    }
  }

  async function resend() {
    recordEvent('_OTPResend');
    try {
      accepted(await resendCode[purpose](mobileNumber));
      dispatch({ type: 'UPDATE_MOBILE_NUMBER', mobileNumber });
      setBusy(false);
      const sentTo = purpose === 'fromPasswordByMail' ? IMLocalized('email_to') : mobileNumber;
      showAlert(`${sentTo}\n${IMLocalized('txt_sentCode')}`);
    } catch (error) {
      showRequestError(error);
    }
  }

  /** Has the code read out over the phone; the server words the confirmation as well as a refusal. */
  async function call() {
    recordEvent('_OTPOnCall');
    try {
      const type = purpose === 'fromPassword' ? 'password' : 'registration';
      const { data } = await voiceCall.voiceCall({ mobile_number: mobileNumber, type });
      setBusy(false);
      showAlert(data.message || IMLocalized(data.status === 1 ? 'txt_sentCode' : 'txt_server_title'));
    } catch (error) {
      showRequestError(error);
    }
  }

  return { isBusy, verify, resend, call };
}

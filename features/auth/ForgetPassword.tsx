import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { NewPasswordFields } from '@/ui/NewPasswordFields';
import { PressableRow } from '@/ui/PressableRow';
import { TitleHeader } from '@/ui/TitleHeader';
import { useNewPassword } from '@/ui/useNewPassword';
import { showResetRefusal } from './showResetRefusal';
import { useRegistration } from './store';

/** Sets a new password once the code that was sent has been accepted, then leads back to the log-in. */
export function ForgetPassword() {
  const { mobileNumber } = useAuth().state;
  const { code } = useRegistration().state;
  const { password, isComplete, validate, fields } = useNewPassword();
  const [isBusy, run] = useBusy();

  const changePassword = async () => {
    const { data } = await tavroRailsApi.users.putUserPassword({
      mobile_number: mobileNumber,
      password,
      password_confirmation: password,
      reset_password_token: code,
    });
    if (data.status !== 1) return showResetRefusal(data);
    showAlert(IMLocalized('txt_changePassHeader'), IMLocalized('txt_changePasswordSuccess'));
    openRoute('LogIn', { screenName: 'LogIn' });
  };

  return (
    <View style={styles.page}>
      <TitleHeader back>{IMLocalized('txt_changePassHeader')}</TitleHeader>
      <HeroPage>
        <PressableRow>
          <NewPasswordFields
            {...fields}
            label={IMLocalized('str_newPass')}
            confirmLabel={IMLocalized('txt_newPassConfirm')}
          />
        </PressableRow>
        <GradientButton
          size="l"
          color={isComplete ? 'primary' : 'disabled'}
          disabled={!isComplete}
          isLoading={isBusy}
          onPress={() => validate() && run(changePassword)}
        >
          {IMLocalized('txt_submit')}
        </GradientButton>
      </HeroPage>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

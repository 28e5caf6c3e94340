import { useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FormField } from '@/ui/FormField';
import { PasswordField } from '@/ui/PasswordField';
import { isWholeNumber, PhoneNumberInput } from '@/ui/PhoneNumberInput';
import { AccountChangePage } from './AccountChangePage';

/** Asks for a new mobile number, to which a code is sent. */
export function MobileNumberSetting() {
  const { token } = useAuth().state;
  const owner = usePatients().state.patients.at(0);
  const [isBusy, run] = useBusy();
  const { control, formState, handleSubmit } = useForm({ defaultValues: { mobileNumber: '', password: '' } });

  const submit = handleSubmit(({ mobileNumber, password }) =>
    run(
      async () => {
        const change = { current_password: password, new_mobile_number: mobileNumber };
        accepted(await tavroRailsApi.users.postChangeMobile(token, change));
      },
      () => openRoute('Profile/MobileChangeOtpScreen', { mobileNumber }),
    ),
  );
  return (
    <AccountChangePage
      title={IMLocalized('txt_changeMobile')}
      label={IMLocalized('str_mobileNumber')}
      current={owner?.mobile_number}
      submitLabel={IMLocalized('txt_sendCode')}
      isFilled={formState.isDirty}
      isBusy={isBusy}
      onSubmit={() => void submit()}
    >
      <FormField
        control={control}
        name="mobileNumber"
        rules={{
          required: IMLocalized('str_pleaseEnterPhone'),
          validate: (number) => isWholeNumber(number) || IMLocalized('str_pleaseEnterValidPhone'),
        }}
      >
        {({ onChange }) => (
          <PhoneNumberInput label={IMLocalized('str_newMobileNo')} onChangeText={onChange} />
        )}
      </FormField>
      <PasswordField control={control} name="password" />
    </AccountChangePage>
  );
}

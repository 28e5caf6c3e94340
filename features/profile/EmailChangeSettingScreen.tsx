import { useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import { ask } from '@/app/ask';
import { goBack } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FormEmailField } from '@/ui/FormEmailField';
import { PasswordField } from '@/ui/PasswordField';
import { AccountChangePage } from './AccountChangePage';

/** Replaces the account's e-mail address. */
export function EmailChangeSettingScreen() {
  const { token } = useAuth().state;
  const { state, dispatch } = usePatients();
  const owner = state.patients.at(0);
  const [isBusy, run] = useBusy();
  const { control, formState, handleSubmit } = useForm({ defaultValues: { email: '', password: '' } });

  const submit = handleSubmit(({ email, password }) => {
    if (!owner) return;
    return run(async () => {
      const change = { current_password: password, email };
      const { message } = accepted(await tavroRailsApi.users.putUserChangeEmail(token, owner.id, change));
      dispatch({ type: 'UPDATE', patients: [{ ...owner, email }] });
      dispatch({ type: 'UPDATE_EMAIL', email });
      await ask(message || IMLocalized('txt_saveChanges'), undefined, [{ text: 'OK' }]);
    }, goBack);
  });
  return (
    <AccountChangePage
      title={IMLocalized('txt_emailHeader')}
      label={IMLocalized('str_currentEmail')}
      current={owner?.email}
      submitLabel={IMLocalized('txt_submit')}
      isFilled={formState.isDirty}
      isBusy={isBusy}
      onSubmit={() => void submit()}
    >
      <FormEmailField control={control} name="email" />
      <PasswordField control={control} name="password" />
    </AccountChangePage>
  );
}

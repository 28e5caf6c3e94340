import { useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import type { CurrentUser } from '@/api/rails/users';
import type { WhileWanted } from '@/app/load';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useWhileOpen } from '@/app/useWhileOpen';
import { IMLocalized } from '@/i18n/IMLocalized';

/** The form that signs in the number given before; a wrong password is told under its field. */
export function usePasswordSignIn(onSignedIn: (user: CurrentUser, whileOpen: WhileWanted) => unknown) {
  const { mobileNumber } = useAuth().state;
  const [isBusy, run] = useBusy();
  const whileOpen = useWhileOpen();
  const { control, handleSubmit, setError } = useForm({ defaultValues: { password: '' } });

  const submit = handleSubmit(({ password }) =>
    run(async () => {
      const { data } = await whileOpen(tavroRailsApi.users.signIn({ login: mobileNumber, password }));
      if (!data.status || !data.result) {
        return setError('password', { message: IMLocalized('error_login') });
      }
      await onSignedIn(data.result.user, whileOpen);
    }),
  );
  return { control, isBusy, submit };
}

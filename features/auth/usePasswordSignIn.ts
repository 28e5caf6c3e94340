import { useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import type { CurrentUser } from '@/api/rails/users';
import { wordOf } from '@/app/reply';
import { checkVeltoAccount } from '@/app/session/checkVeltoAccount';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';

/**
 * The form that signs in the number given before; a wrong password is told under its field. Whoever turns back before
 * the server has answered stays signed out.
 */
export function usePasswordSignIn(onSignedIn: (user: CurrentUser, isVeltoUser: boolean) => unknown) {
  const { mobileNumber } = useAuth().state;
  const [isBusy, run] = useBusy();
  const { control, handleSubmit, setError } = useForm({ defaultValues: { password: '' } });

  const submit = handleSubmit(({ password }) =>
    run(
      async () => {
        const { status, result } = wordOf(
          await tavroRailsApi.users.signIn({ login: mobileNumber, password }),
        );
        const user = status ? result?.user : undefined;
        const token = user?.authentication_token;
        return (
          user && { user, isVeltoUser: token ? await checkVeltoAccount(token).catch(() => false) : false }
        );
      },
      (found) =>
        found
          ? onSignedIn(found.user, found.isVeltoUser)
          : setError('password', { message: IMLocalized('error_login') }),
    ),
  );
  return { control, isBusy, submit };
}

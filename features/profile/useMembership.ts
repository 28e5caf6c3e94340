import { useNavigation } from '@react-navigation/native';
import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { organizationOf } from '@/app/session/organizationOf';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';

/** Gives the way to the membership screen, which shows what the server knows by then. */
export function useMembership() {
  const { token } = useAuth().state;
  const { state, dispatch } = usePatients();
  const owner = state.patients.at(0);
  const { isFocused } = useNavigation();
  const [, run] = useBusy();

  return () =>
    run(async () => {
      const { data } = await tavroRailsApi.users.checkUserStatus(token);
      if (owner && data.status !== 0 && data.result) {
        // A company that has ended the membership is no longer named.
        const organization = organizationOf(data.result);
        dispatch({ type: 'UPDATE', patients: [{ ...owner, organization }] });
        if (!organization || organization.status === 2) dispatch({ type: 'COMPANY_UPDATE', organization });
      }
      // Whoever chose something else meanwhile isn't led here on the way back.
      if (isFocused()) openRoute('Status');
    });
}

import { tavroRailsApi } from '@/api/rails';
import { accepted, Refusal, resultOf } from '@/app/reply';
import { failureText, showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';

/**
 * Gives the function that joins the account to the health service of a municipality by its code, and tells whether it
 * did. Why not, the user has read then.
 */
export function useEnrolInCity() {
  const { state, dispatch } = useAuth();
  const { token } = state;
  const { state: account, dispatch: patients } = usePatients();
  const { superCity, patient } = tavroRailsApi;

  const refreshMembers = async () => {
    const records = resultOf(await patient.patients(token));
    patients({
      type: 'UPDATE',
      patients: account.patients.flatMap((member) => {
        const record = records.find(({ id }) => id === member.id);
        return record ? [{ ...member, super_city: record.super_city }] : [];
      }),
    });
  };

  return async (code: string): Promise<boolean> => {
    try {
      const super_city = resultOf(await superCity.getSuperCityCode(token, code));
      accepted(await superCity.subscribeSuperCityForUser(token, code));
      // Enrolled it is, though the members may not show it before the next start.
      await refreshMembers().catch((error) => console.warn('members of the city:', failureText(error)));
      dispatch({ type: 'UPDATE_SUPER_CITY_CODE', super_city });
      return true;
    } catch (error) {
      if (error instanceof Refusal && !error.message) {
        showAlert(IMLocalized('txt_idValidation'), IMLocalized('txt_pleaseAddID'), [
          { text: IMLocalized('txt_OK') },
        ]);
      } else showRequestError(error);
      return false;
    }
  };
}

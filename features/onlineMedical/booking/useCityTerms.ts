import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { resultOf, wasAnswered } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { useWhileOpen } from '@/app/useWhileOpen';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';

/** The terms of the user's municipal service, asked for early so that they open at once. */
export function useCityTerms() {
  const { token, super_city } = useAuth().state;
  const whileOpen = useWhileOpen();
  const ask = async (cityId: number) =>
    resultOf(await tavroRailsApi.superCity.getTermBySuperCityId(token, cityId)).term_content ?? '';
  const { value } = useLoaded(super_city?.id, ask);
  const [askedAgain, setAskedAgain] = useState<string>();
  const terms = value ?? askedAgain;

  /** Calls back once there are terms to show. */
  const withTerms = async (show: () => void) => {
    if (terms !== undefined) return show();
    if (!super_city?.id) return;
    try {
      setAskedAgain(await whileOpen(ask(super_city.id)));
      show();
    } catch (error) {
      if (wasAnswered(error)) return showRequestError(error);
      showAlert(
        IMLocalized('txt_idValidation'),
        IMLocalized('txt_pleaseAddID'),
        [{ text: IMLocalized('txt_OK') }],
        { cancelable: false },
      );
    }
  };
  return { terms, withTerms };
}

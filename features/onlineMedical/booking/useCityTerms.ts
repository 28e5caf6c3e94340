import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { SessionEnded } from '@/api/client/SessionEnded';
import { tavroRailsApi } from '@/api/rails';
import { resultOf, wasAnswered } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';

/** The terms of the user's municipal service, asked for early so that they open at once. */
export function useCityTerms() {
  const { token, super_city } = useAuth().state;
  const { isFocused } = useNavigation();
  const [, run] = useBusy();
  const ask = async (cityId: number) =>
    resultOf(await tavroRailsApi.superCity.getTermBySuperCityId(token, cityId)).term_content ?? '';
  const { value } = useLoaded(super_city?.id, [], ask);
  const [askedAgain, setAskedAgain] = useState<string>();
  const terms = value ?? askedAgain;

  /** Calls back once there are terms to show. */
  const withTerms = async (show: () => void) => {
    if (terms !== undefined) return show();
    const cityId = super_city?.id;
    if (!cityId) return;
    await run(async () => {
      try {
        setAskedAgain(await ask(cityId));
      } catch (error) {
        if (wasAnswered(error) || error instanceof SessionEnded) throw error;
        return showAlert(IMLocalized('txt_idValidation'), IMLocalized('txt_pleaseAddID'), [
          { text: IMLocalized('txt_OK') },
        ]);
      }
      // Whoever opened another member's page meanwhile isn't asked on the way back.
      if (isFocused()) show();
    });
  };
  return { terms, withTerms };
}

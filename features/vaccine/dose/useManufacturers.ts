import { tavroRailsApi } from '@/api/rails';
import { resultOf } from '@/app/reply';
import { toItems } from '@/app/selectorItem';
import { useAuth } from '@/app/stores/auth';
import { useSelectors } from '@/app/stores/selectors';
import { useNeeded } from '@/app/useNeeded';
import { askedLanguage } from '@/i18n/language';

/** The makers that the form of a dose offers; those of an earlier opening stand there until they are read anew. */
export function useManufacturers() {
  const { token, isVeltoUser } = useAuth().state;
  const { state, dispatch } = useSelectors();
  const { failure, reload } = useNeeded(isVeltoUser ? undefined : token, [], async (token, whileWanted) => {
    const language = askedLanguage();
    const makers = resultOf(await whileWanted(tavroRailsApi.vaccine.getManufacturers(token, language)));
    const items = makers.map(({ manufacturer_id: id, manufacturer_name_text: name }) => ({ id, name }));
    dispatch({ type: 'UPDATE_MANUFACTURERS', items: toItems(items) });
  });
  return { makers: state.manufacturers, failure, reload };
}

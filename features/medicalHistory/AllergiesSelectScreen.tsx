import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useSelectors } from '@/app/stores/selectors';
import { CataloguePage } from './CataloguePage';

export function AllergiesSelectScreen() {
  const { state, dispatch } = useSelectors();
  return (
    <CataloguePage
      title="アレルギー検索"
      search={async (token, text) => ({
        rows: accepted(await tavroRailsApi.allergies.getAllergies(token, text)).result ?? [],
      })}
      initial={state.alergy}
      onChoose={(alergy) => {
        dispatch({ type: 'UPDATE_ALLERGY', alergy });
        openRoute('ProfileMedicalHistory');
      }}
    />
  );
}

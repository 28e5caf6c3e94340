import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useSelectors } from '@/app/stores/selectors';
import { CataloguePage } from './CataloguePage';
import { useHistoryChange } from './useHistoryChange';

export function AllergiesSelectScreen() {
  const { state } = useSelectors();
  const { setAllergies } = useHistoryChange();
  return (
    <CataloguePage
      title="アレルギー検索"
      search={async (token, text) => ({
        rows: accepted(await tavroRailsApi.allergies.getAllergies(token, text)).result ?? [],
      })}
      initial={state.alergy}
      onChoose={(alergy) => {
        setAllergies(alergy);
        openRoute('ProfileMedicalHistory');
      }}
    />
  );
}

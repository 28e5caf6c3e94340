import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { CataloguePage } from './CataloguePage';
import { useHistory } from './useHistory';

export function AllergiesSelectScreen() {
  const { allergies, setAllergies } = useHistory();
  return (
    <CataloguePage
      title="アレルギー検索"
      search={async (token, text) => ({
        rows: accepted(await tavroRailsApi.allergies.getAllergies(token, text)).result ?? [],
      })}
      initial={allergies}
      onChoose={(alergy) => {
        setAllergies(alergy);
        openRoute('Member/ProfileMedicalHistory');
      }}
    />
  );
}

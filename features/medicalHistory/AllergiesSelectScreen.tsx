import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { listOf } from '@/app/reply';
import { CataloguePage } from './CataloguePage';
import { useHistory } from './useHistory';

export function AllergiesSelectScreen() {
  const { allergies, setAllergies } = useHistory();
  return (
    <CataloguePage
      title="アレルギー検索"
      search={async (token, text) => ({
        rows: listOf(await tavroRailsApi.allergies.getAllergies(token, text)),
      })}
      initial={allergies}
      onChoose={(alergy) => {
        setAllergies(alergy);
        openRoute('Member/ProfileMedicalHistory');
      }}
    />
  );
}

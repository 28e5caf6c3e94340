import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { CataloguePage } from './CataloguePage';
import { useHistory } from './useHistory';

export function MedicineSelectScreen() {
  const { medicines, setMedicines } = useHistory();
  return (
    <CataloguePage
      title="処方薬検索"
      search={async (token, text, page) => {
        const { result = [], next_page } = accepted(
          await tavroRailsApi.patientMedicines.getPatientMedicines(token, page, text),
        );
        return { rows: result, next_page };
      }}
      initial={medicines}
      onChoose={(medicine) => {
        setMedicines(medicine);
        openRoute('Member/ProfileMedicalHistory');
      }}
    />
  );
}

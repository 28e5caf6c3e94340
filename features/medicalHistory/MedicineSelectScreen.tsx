import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useSelectors } from '@/app/stores/selectors';
import { CataloguePage } from './CataloguePage';
import { useHistoryChange } from './useHistoryChange';

export function MedicineSelectScreen() {
  const { state } = useSelectors();
  const { setMedicines } = useHistoryChange();
  return (
    <CataloguePage
      title="処方薬検索"
      search={async (token, text, page) => {
        const { result = [], next_page } = accepted(
          await tavroRailsApi.patientMedicines.getPatientMedicines(token, page, text),
        );
        return { rows: result, next_page };
      }}
      initial={state.medicine}
      onChoose={(medicine) => {
        setMedicines(medicine);
        openRoute('ProfileMedicalHistory');
      }}
    />
  );
}

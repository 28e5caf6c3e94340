import { tavroRailsApi } from '@/api/rails';
import { returnToRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { CataloguePage } from './CataloguePage';

/** Finds the name of an illness. */
export function AddMedicalSelectScreen() {
  return (
    <CataloguePage
      title="病名検索"
      single
      search={async (token, text, page) => {
        const { results = [], next_page } = accepted(
          await tavroRailsApi.illnesses.getIllnesses(token, page, text),
        );
        return { rows: results, next_page };
      }}
      onChoose={([illness]) => returnToRoute('Member/AddDiseaseSelectScreen', { name: illness?.name })}
    />
  );
}

import { returnToRoute, type ScreenProps } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { KeywordPage } from './KeywordPage';

export function DrugstoreSearchCondition({ route }: ScreenProps<'Location/DrugstoreSearchCondition'>) {
  const { keyword = '' } = route.params ?? {};
  return (
    <KeywordPage
      description={IMLocalized('txt_serach_drug_store')}
      keyword={keyword}
      onSearch={() =>
        returnToRoute('Location/SearchResult', { facilityType: 'drugstore', tab: 'drugstore', keyword })
      }
    />
  );
}

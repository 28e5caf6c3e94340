import { openRoute, type ScreenProps } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { KeywordPage } from './KeywordPage';

export function HospitalSearchKeyword({ route }: ScreenProps<'Location/HospitalSearchKeyword'>) {
  const { keyword = '', forFamilyDoctor } = route.params ?? {};
  return (
    <KeywordPage
      description={IMLocalized('txt_searchCreteria')}
      keyword={keyword}
      onSearch={() => openRoute('Location/HospitalSearchKeywordResult', { keyword, forFamilyDoctor })}
    />
  );
}

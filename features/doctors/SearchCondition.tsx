import type { DoctorSort } from '@/api/rails/doctors';
import { answerOpener, openRoute, type ScreenProps } from '@/app/navigation';
import type { SelectorItem } from '@/app/selectorItem';
import { IMLocalized } from '@/i18n/IMLocalized';
import { BottomFixedButton } from '@/ui/BottomFixedButton';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Screen } from '@/ui/Screen';
import { SearchConditionForm } from '@/ui/SearchConditionForm';
import { SearchConditionScroll } from '@/ui/SearchConditionScroll';

/** Where several are chosen there is no condition. */
const only = ([first, ...others]: readonly SelectorItem[]) => (others.length ? undefined : first?.value);

/** What the doctor should be like. `backTo` is the screen that waits for one. */
export function SearchCondition({ route: { params = {} } }: ScreenProps<'Doctor/SearchCondition'>) {
  const { specialties = [], genders = [], favorites = [], doctorSortTypes = [], backTo } = params;
  const search = () => {
    const gender = only(genders);
    openRoute('Doctor/SearchResult', {
      specialtyIds: specialties.map(({ value }) => parseInt(value, 10)),
      gender: gender === undefined ? undefined : Number(gender),
      favorite: favorites.length === 1,
      sort: only(doctorSortTypes) as DoctorSort | undefined,
      designationBackTo: backTo,
    });
  };
  return (
    <Screen
      background="gray6"
      header={<FloatingHeader back={!backTo} close={backTo ? () => answerOpener(backTo) : undefined} />}
    >
      <SearchConditionScroll>
        <SearchConditionForm
          title={IMLocalized('txt_searchDoctorSelector')}
          description={IMLocalized('txt_findRightDoctor')}
          conditionFields={[
            { fieldType: 'specialties', selected: specialties },
            { fieldType: 'genders', selected: genders },
            { fieldType: 'favorites', selected: favorites },
            { fieldType: 'doctorSortTypes', selected: doctorSortTypes },
          ]}
        />
      </SearchConditionScroll>
      <BottomFixedButton size="xl" onPress={search}>
        {IMLocalized('txt_search')}
      </BottomFixedButton>
    </Screen>
  );
}

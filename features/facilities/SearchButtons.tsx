import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { SlidersIcon } from '@/ui/icons/SlidersIcon';
import { ThemedText } from '@/ui/ThemedText';
import { convertQueryCondition } from './conditions';
import { PillButton } from './PillButton';
import type { FacilitySearch } from './routes';

interface Props {
  search: FacilitySearch;
  /** The buttons alone */
  isShort: boolean;
}

/** The ways to narrow a search, and what it was narrowed to. */
export function SearchButtons({ search, isShort }: Props) {
  const isHospital = search.tab !== 'drugstore';
  const summary = !isShort && convertQueryCondition(search);
  const searchByWord = () => {
    const { forFamilyDoctor } = search;
    if (forFamilyDoctor) openRoute('Location/HospitalSearchKeyword', { forFamilyDoctor });
    else
      openRoute(isHospital ? 'Location/HospitalSearchKeyword' : 'Location/DrugstoreSearchCondition', search);
  };
  return (
    <>
      <View style={styles.buttons}>
        <PillButton icon={SearchIcon} iconColor="#232323" color="gray1" onPress={searchByWord}>
          {IMLocalized('txt_keywordSearch')}
        </PillButton>
        {isHospital && (
          <PillButton
            icon={SlidersIcon}
            iconColor="#232323"
            color="gray1"
            onPress={() => openRoute('Location/HospitalSearchCondition', search)}
          >
            {IMLocalized('txt_searchCondition')}
          </PillButton>
        )}
      </View>
      {!!summary && (
        <ThemedText size="m1" color="gray3" style={styles.summary}>
          {summary}
        </ThemedText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 16, marginBottom: 16 },
  summary: { marginBottom: 12 },
});

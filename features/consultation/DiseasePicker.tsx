import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DiseaseItem } from '@/api/rails/diseases';
import { IMLocalized } from '@/i18n/IMLocalized';
import { Divider } from '@/ui/Divider';
import { Loading } from '@/ui/Loading';
import { PageSectionList } from '@/ui/PageSectionList';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { SearchInput } from '@/ui/SearchInput';
import { ThemedText } from '@/ui/ThemedText';
import { DiseaseSectionHeader } from './DiseaseSectionHeader';
import type { DiseaseSection } from './diseaseSections';
import { PatientHeader } from './PatientHeader';
import { useDiseaseSearch } from './useDiseaseSearch';

interface Props {
  title?: ReactElement;
  /** Nothing until they have been loaded */
  sections?: DiseaseSection[];
  loading?: ComponentProps<typeof Loading>;
  row: (entry: DiseaseItem) => ReactElement;
  onPick: (entry: DiseaseItem, isFromSearchDisease: boolean) => void;
}

/** The conditions to choose from, with a search over all there are. */
export function DiseasePicker({ title, sections, loading, row, onPick }: Props) {
  const { isSearching, hits, setText, ...search } = useDiseaseSearch();
  const shown = isSearching ? hits && [{ label: '', data: hits }] : sections;
  return (
    <Screen header={<PatientHeader />}>
      <PageSectionList
        keyboardShouldPersistTaps="handled"
        sections={shown?.some(({ data }) => data.length) ? shown : []}
        ListHeaderComponent={
          <>
            {title}
            <SearchInput
              placeholder={IMLocalized('txt_search_constion_placeholder')}
              onChangeText={setText}
            />
          </>
        }
        ListEmptyComponent={
          shown ? (
            <ThemedText color="gray4" align="center" style={styles.noMatch}>
              {'該当する病状は見つかりませんでした。\nフリー相談をおすすめします。'}
            </ThemedText>
          ) : (
            <Loading {...(isSearching ? search.loading : loading)} />
          )
        }
        renderSectionHeader={({ section: { label } }) =>
          label ? <DiseaseSectionHeader>{label}</DiseaseSectionHeader> : <View style={styles.unnamed} />
        }
        renderItem={({ item }) => (
          <>
            <PressableRow narrow onPress={() => onPick(item, isSearching)}>
              {row(item)}
            </PressableRow>
            <Divider />
          </>
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  unnamed: { height: 12 },
  noMatch: { marginTop: 48 },
});

import { ScrollView, StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { accepted } from '@/app/reply';
import type { SelectorItem } from '@/app/selectorItem';
import { useAuth } from '@/app/stores/auth';
import { useSelectors } from '@/app/stores/selectors';
import { usePages } from '@/app/usePages';
import { IMLocalized } from '@/i18n/IMLocalized';
import { device } from '@/platform/device';
import { DoctorCard } from '@/ui/DoctorCard';
import { PagedList } from '@/ui/PagedList';
import { Screen } from '@/ui/Screen';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';

type Params = ScreenProps<'Doctor/SearchResult'>['route']['params'];

/** The doctors who match the conditions, which stand above them. */
export function SearchResult({ route }: ScreenProps<'Doctor/SearchResult'>) {
  const { token } = useAuth().state;
  const { designationBackTo, ...conditions } = route.params;
  const pages = usePages(conditions, ['rating'], async ({ favorite, gender, specialtyIds, sort }, page) => {
    const { result = [], next_page } = accepted(
      await tavroRailsApi.doctor.doctorListDoctors(token, page, favorite, gender, specialtyIds, sort),
    );
    return { rows: result, next_page };
  });
  return (
    <Screen background="gray6" header={<TitleHeader back>{IMLocalized('txt_searchResult')}</TitleHeader>}>
      <PagedList
        pages={pages}
        empty={IMLocalized('txt_doctorNotFound')}
        column
        numColumns={2}
        ListHeaderComponent={<Conditions {...conditions} />}
        renderItem={({ item }) => (
          <View style={styles.half}>
            <DoctorCard
              content={item}
              onPress={() =>
                openRoute('Doctor/Profile', { id: item.id, isFavorite: item.is_fav, designationBackTo })
              }
            />
          </View>
        )}
      />
    </Screen>
  );
}

function Conditions({ specialtyIds, gender, favorite, sort }: Params) {
  const { specialties, genders, favorites, doctorSortTypes } = useSelectors().state;
  const labelOf = (items: readonly SelectorItem[], value: number | string) =>
    items.find((item) => item.value === String(value))?.label;
  const labels = [
    ...specialtyIds.map((id) => labelOf(specialties, id)),
    gender !== undefined && labelOf(genders, gender),
    favorite && favorites.at(0)?.label,
    sort && labelOf(doctorSortTypes, sort),
  ].filter(Boolean);
  if (!labels.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={device.hasMouse}
      contentContainerStyle={styles.chips}
    >
      {labels.map((label, place) => (
        <ThemedText key={place} weight="bold" size="m1" color="gray2" style={styles.chip}>
          {label}
        </ThemedText>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Begins where the cards do
  chips: { gap: 8, paddingBottom: 16, paddingHorizontal: 6 },
  chip: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: primaryTheme.color.white,
  },
  half: { width: '50%', padding: 6 },
});

import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { HospitalRecord } from '@/api/rails/hospitals';
import { hospitalItem } from '@/app/facility';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { listOf } from '@/app/reply';
import { usePages } from '@/app/usePages';
import { usePosition } from '@/app/usePosition';
import { IMLocalized } from '@/i18n/IMLocalized';
import { Divider } from '@/ui/Divider';
import { PagedList } from '@/ui/PagedList';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { FacilityRow } from './FacilityRow';
import { useChosenDoctors } from './useChosenDoctors';

/** The hospitals whose name holds a word, wherever they are. */
export function HospitalSearchKeywordResult({
  route: { params },
}: ScreenProps<'Location/HospitalSearchKeywordResult'>) {
  const { keyword, forFamilyDoctor } = params;
  const privateDoctors = useChosenDoctors(forFamilyDoctor);
  const { position } = usePosition();
  const pages = usePages(keyword, [], async (search, page) => {
    const reply = await tavroRailsApi.hospital.hospitals(undefined, undefined, search, page);
    return { rows: listOf(reply), next_page: reply.data.next_page };
  });

  const open = (hospital: HospitalRecord) =>
    forFamilyDoctor
      ? openRoute('FamilyDoctor/FamilyDoctorDetail', { privateDoctor: hospital, patientId: forFamilyDoctor })
      : openRoute('Location/HospitalDetail', { hospital });
  return (
    <Screen
      inlineHeader
      header={<TitleHeader back>{IMLocalized('txt_searchResult')}</TitleHeader>}
      background="gray6"
    >
      <View style={styles.card}>
        <PagedList
          pages={pages}
          empty={IMLocalized('txt_noHospital')}
          ItemSeparatorComponent={Divider}
          renderItem={({ item }) => (
            <FacilityRow
              location={hospitalItem(item, position, privateDoctors)}
              unit="km"
              onPress={() => open(item)}
            />
          )}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#fff',
  },
});

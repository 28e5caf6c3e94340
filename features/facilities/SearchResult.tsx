import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { FacilityItem, FacilityType } from '@/app/facility';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { around, tokyoStation } from '@/app/regions';
import { usePosition } from '@/app/usePosition';
import { IMLocalized } from '@/i18n/IMLocalized';
import { MapView, type MapHandle, type Region } from '@/platform/MapView';
import { Divider } from '@/ui/Divider';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Loading } from '@/ui/Loading';
import { MapMarker } from '@/ui/MapMarker';
import { Screen } from '@/ui/Screen';
import { TabButton } from '@/ui/TabButton';
import { TabButtonGroup } from '@/ui/TabButtonGroup';
import { ThemedText } from '@/ui/ThemedText';
import { noConditions } from './conditions';
import { DraggableSheet } from './DraggableSheet';
import { FacilityRow } from './FacilityRow';
import { MapButtons } from './MapButtons';
import { SearchButtons } from './SearchButtons';
import { useFacilitySearch } from './useFacilitySearch';
import { useSheet } from './useSheet';

const tabs = { hospital: 'txt_medicalIntitution', drugstore: 'txt_drugStore' } as const;

/** The hospitals or drugstores around a place, on a map and in a sheet over it. */
export function SearchResult({ route: { params = {} } }: ScreenProps<'Location/SearchResult'>) {
  const { facilityType = 'hospital', forFamilyDoctor, isFromFamilyDoctorOnline } = params;
  // Conditions that were given along with the opening don't hold, but for specialties and hours.
  const search = params.tab ? params : { ...params, ...noConditions, tab: facilityType };
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const showTab = (tab: FacilityType) => {
    if (tab === search.tab) return;
    navigation.setParams({ ...noConditions, tab } as object);
    setSelectedId(undefined);
  };

  const { position } = usePosition();
  const start = position === undefined ? undefined : position ? around(position) : tokyoStation;
  const [moved, setMoved] = useState<Region>();
  const [searched, setSearched] = useState<Region>();
  const [selectedId, setSelectedId] = useState<number>();
  const map = useRef<MapHandle>(null);

  const sheet = useSheet();
  const isGuessed = position === null && !searched;
  const { items, hospitals, failure, reload } = useFacilitySearch(search, searched ?? start, isGuessed);
  const selected = items?.find(({ id }) => id === selectedId);
  const isNewArea = !items || moved !== searched;

  const open = (item: FacilityItem) => {
    if (item.facilityType === 'drugstore') return openRoute('Location/DrugstoreDetail', { drugstore: item });
    const hospital = hospitals.find(({ id }) => id === item.id);
    if (!hospital) return;
    if (!forFamilyDoctor) return openRoute('Location/HospitalDetail', { hospital });
    openRoute('FamilyDoctor/FamilyDoctorDetail', {
      privateDoctor: hospital,
      patientId: forFamilyDoctor,
      isFromFamilyDoctorOnline,
    });
  };
  const place = isGuessed && (
    <ThemedText size="m1" color="gray2" style={styles.place}>
      {IMLocalized('txt_aroundTokyoStation')}
    </ThemedText>
  );
  const close = () =>
    openRoute(
      isFromFamilyDoctorOnline
        ? 'FamilyDoctor/FamilyDoctorOnlineApprove'
        : 'FamilyDoctor/FamilyDoctorManagement',
    );

  const header = (
    <FloatingHeader
      back={!forFamilyDoctor}
      close={forFamilyDoctor ? close : false}
      statusBarColor="white"
      midItems={
        forFamilyDoctor ? (
          <ThemedText
            weight="bold"
            color="primary"
            align="center"
            style={[styles.middle, styles.title]}
            accessibilityRole="header"
          >
            {IMLocalized('txt_medicalIntitutionSearch')}
          </ThemedText>
        ) : (
          <TabButtonGroup color="white" style={styles.middle}>
            {(['hospital', 'drugstore'] as const).map((type) => (
              <TabButton
                key={type}
                color="gray9"
                isActive={search.tab === type}
                onPress={() => showTab(type)}
              >
                {IMLocalized(tabs[type])}
              </TabButton>
            ))}
          </TabButtonGroup>
        )
      }
    />
  );
  return (
    <Screen header={header} background="gray6">
      <View style={styles.map}>
        {start && (
          <MapView
            ref={map}
            initialRegion={start}
            minZoom={14}
            maxZoom={16}
            showsPosition
            onPress={() => setSelectedId(undefined)}
            onMarkerPress={(identifier) => setSelectedId(Number(identifier))}
            onSettle={(region) => {
              setMoved(region);
              setSelectedId(undefined);
            }}
            style={styles.map}
          >
            {items?.map(({ id, title, facilityType, latitude, longitude }) => (
              <MapMarker
                key={`${facilityType} ${id}`}
                name={title}
                markerType={facilityType}
                isActive={id === selectedId}
                identifier={id}
                latitude={latitude}
                longitude={longitude}
              />
            ))}
          </MapView>
        )}
        {sheet.stop !== 'full' && (
          <MapButtons
            top={sheet.top}
            map={map}
            onFindArea={
              start && isNewArea && !selected
                ? () => {
                    setSearched(moved);
                    void reload();
                  }
                : undefined
            }
          />
        )}
        {selected ? (
          <View style={[styles.panel, { paddingBottom: bottom + 6 }]}>
            {place}
            <FacilityRow single location={selected} onPress={() => open(selected)} />
          </View>
        ) : (
          <DraggableSheet
            height={sheet.height}
            top={sheet.top}
            panHandlers={sheet.panHandlers}
            label={IMLocalized('txt_searchResult')}
            isFull={sheet.stop === 'full'}
            onPressBar={sheet.onPressBar}
          >
            {/* After a failure the way to try again needs the room. */}
            <SearchButtons search={search} isShort={!!failure} />
            {!failure && place}
            <Divider />
            {items ? (
              <FlatList
                data={sheet.stop === 'full' ? items : items.slice(0, 3)}
                scrollEnabled={sheet.stop === 'full'}
                contentContainerStyle={{ paddingBottom: bottom }}
                keyExtractor={({ id }) => String(id)}
                ItemSeparatorComponent={Divider}
                renderItem={({ item }) => <FacilityRow location={item} onPress={() => open(item)} />}
              />
            ) : (
              start && <Loading failure={failure} reload={reload} />
            )}
          </DraggableSheet>
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, marginHorizontal: 8 },
  title: { paddingVertical: 9, borderRadius: 21, backgroundColor: '#fff' },
  map: { flex: 1, overflow: 'hidden' },
  place: { marginTop: 4, marginBottom: 8 },
  panel: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingTop: 6,
    paddingHorizontal: 16,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    backgroundColor: '#fff',
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.1)',
  },
});

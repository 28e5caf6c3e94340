import { StyleSheet, View } from 'react-native';
import type { HospitalRecord } from '@/api/rails/hospitals';
import { openRoute } from '@/app/navigation';
import { around, tokyoStation } from '@/app/regions';
import { IMLocalized } from '@/i18n/IMLocalized';
import { MapView, type Position } from '@/platform/MapView';
import { DescriptionText } from '@/ui/DescriptionText';
import { MapMarker } from '@/ui/MapMarker';
import { SectionTitle } from '@/ui/SectionTitle';
import { ThemedText } from '@/ui/ThemedText';
import { LinkedCard } from '../cards/LinkedCard';

interface Props {
  currentLocation?: Position | null;
  hospitals: HospitalRecord[];
}

/** A picture of the surroundings that leads to the search on a real map. */
export function HospitalMapCard({ currentLocation, hospitals }: Props) {
  const region = currentLocation ? around(currentLocation) : tokyoStation;
  const title = IMLocalized('txt_findHospital');
  return (
    <LinkedCard title={title} onPress={() => openRoute('Location/SearchResult')}>
      <View style={styles.content}>
        <SectionTitle color="primary">{title}</SectionTitle>
        <DescriptionText>{IMLocalized('txt_findHospitalDescrition')}</DescriptionText>
        <MapView
          // The map reads its region once.
          key={`${region.latitude} ${region.longitude}`}
          initialRegion={region}
          isMovable={false}
          style={styles.map}
        >
          {hospitals.map(({ id, hospital_name, lat, lng }) => (
            <MapMarker
              key={id}
              name={hospital_name}
              markerType="hospital"
              isActive={false}
              identifier={id}
              latitude={lat}
              longitude={lng}
            />
          ))}
        </MapView>
        <View style={styles.pill}>
          <ThemedText color="primary" weight="bold">
            {IMLocalized('txt_medical')}
          </ThemedText>
        </View>
      </View>
    </LinkedCard>
  );
}

const styles = StyleSheet.create({
  content: { pointerEvents: 'none' },
  // Up to the edges of the card
  map: { height: 256, marginHorizontal: -16, marginBottom: -24 },
  pill: {
    position: 'absolute',
    end: 0,
    bottom: -8,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: '#fff',
  },
});

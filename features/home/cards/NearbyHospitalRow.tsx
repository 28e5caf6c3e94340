import { StyleSheet, View } from 'react-native';
import type { HospitalRecord } from '@/api/rails/hospitals';
import { distanceMetres, kilometres } from '@/app/helpers/distance';
import { isOpenNow } from '@/app/helpers/isOpenNow';
import { joinWithin } from '@/app/helpers/joinWithin';
import { openRoute } from '@/app/navigation';
import { useClock } from '@/app/useReturn';
import type { Position } from '@/platform/MapView';
import { settings } from '@/settings';
import { CardSurface } from '@/ui/CardSurface';
import { FadeInImage } from '@/ui/FadeInImage';
import { OpenStatusChip } from '@/ui/OpenStatusChip';
import { pictureUrl } from '@/ui/pictureUrl';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  hospital: HospitalRecord;
  currentLocation: Position;
}

export function NearbyHospitalRow({ hospital, currentLocation }: Props) {
  const { hospital_name, hospital_img, remarks, lat, lng } = hospital;
  const { businessday_start_time: start, businessday_end_time: end } = hospital;
  const isOpen = useClock(() => (start === '-' || end === '-' ? undefined : isOpenNow(start, end)));
  const metres = distanceMetres(currentLocation, { latitude: lat, longitude: lng });
  return (
    <CardSurface style={styles.row} onPress={() => openRoute('Location/HospitalDetail', { hospital })}>
      <FadeInImage
        source={{ uri: pictureUrl(hospital_img) ?? settings.hospitalPicture }}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <ThemedText color="primary">{hospital_name}</ThemedText>
        <ThemedText size="s3" color="gray4">
          {joinWithin(remarks?.split(',') ?? [], 18)}
        </ThemedText>
        <View style={styles.facts}>
          {isOpen !== undefined && (
            <OpenStatusChip open={isOpen}>{isOpen ? '営業中' : '営業終了'}</OpenStatusChip>
          )}
          {metres !== undefined && (
            <View style={styles.distance}>
              <ThemedText size="s3" weight="bold">
                {kilometres(metres)}km
              </ThemedText>
            </View>
          )}
        </View>
      </View>
    </CardSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginVertical: 8, padding: 12 },
  picture: { width: 66, height: 66, borderRadius: 12, backgroundColor: '#d5d5d5' },
  texts: { flex: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4, marginTop: 8 },
  distance: {
    justifyContent: 'center',
    minHeight: 26,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: 'rgba(189, 189, 189, 0.2)',
  },
});

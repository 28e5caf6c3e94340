import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HospitalRecord } from '@/api/rails/hospitals';
import { openRoute } from '@/app/navigation';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { IMLocalized } from '@/i18n/IMLocalized';
import type { Position } from '@/platform/MapView';
import { DescriptionText } from '@/ui/DescriptionText';
import { SectionTitle } from '@/ui/SectionTitle';
import { GradientPill } from './GradientPill';
import { LinkedCard } from './LinkedCard';
import { NearbyHospitalRow } from './NearbyHospitalRow';
import { useNearbyHospitals } from './useNearbyHospitals';

interface Props {
  currentLocation?: Position | null;
}

/** Other cards' news don't draw its rows again. */
export const NearbyHospitalsCard = memo(function NearbyHospitalsCard({ currentLocation }: Props) {
  return <HospitalsCard currentLocation={currentLocation} hospitals={useNearbyHospitals(currentLocation)} />;
});

/** The hospitals next to the user, and the way to all others. */
export function HospitalsCard({ currentLocation, hospitals }: Props & { hospitals: HospitalRecord[] }) {
  const reportOwner = useOwnerEvent();
  const title = IMLocalized('txt_moreHospital');

  const search = () => {
    reportOwner('_CheckForHospitalHomeCardClick');
    openRoute('Location/SearchResult');
  };
  return (
    <LinkedCard title={title} onPress={search}>
      <View style={styles.untouched}>
        <SectionTitle color="primary" size="l0">
          {title}
        </SectionTitle>
        <DescriptionText>{IMLocalized('txt_hospitalList')}</DescriptionText>
      </View>
      {currentLocation &&
        hospitals
          .slice(0, 5)
          .map((hospital) => (
            <NearbyHospitalRow key={hospital.id} hospital={hospital} currentLocation={currentLocation} />
          ))}
      <View style={[styles.untouched, styles.more]}>
        <GradientPill backgroundColor="primary" color="white">
          {IMLocalized('txt_see_more')}
        </GradientPill>
      </View>
    </LinkedCard>
  );
}

const styles = StyleSheet.create({
  // The card behind takes the touches.
  untouched: { pointerEvents: 'none' },
  more: { marginTop: 15 },
});

import { usePosition } from '@/app/usePosition';
import { useReturn } from '@/app/useReturn';
import { HospitalsCard } from '../cards/NearbyHospitalsCard';
import { useNearbyHospitals } from '../cards/useNearbyHospitals';
import { TabPage } from '../TabPage';
import { useIsSettled } from '../useIsSettled';
import { HospitalMapCard } from './HospitalMapCard';

/** The hospitals around the user. */
export function LocationTabScreen() {
  const { position, locate } = usePosition({ isWanted: useIsSettled() });
  useReturn(locate, position ? undefined : 0);
  const hospitals = useNearbyHospitals(position);
  return (
    <TabPage>
      <HospitalMapCard currentLocation={position} hospitals={hospitals} />
      <HospitalsCard currentLocation={position} hospitals={hospitals} />
    </TabPage>
  );
}

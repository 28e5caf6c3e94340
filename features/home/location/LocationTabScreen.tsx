import { usePosition } from '@/app/usePosition';
import { NearbyHospitalsCard } from '../cards/NearbyHospitalsCard';
import { TabPage } from '../TabPage';
import { useIsSettled } from '../useIsSettled';
import { HospitalMapCard } from './HospitalMapCard';

/** The hospitals around the user. */
export function LocationTabScreen() {
  const { position } = usePosition({ isWanted: useIsSettled() });
  return (
    <TabPage>
      <HospitalMapCard currentLocation={position} />
      <NearbyHospitalsCard currentLocation={position} />
    </TabPage>
  );
}

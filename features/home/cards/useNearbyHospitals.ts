import { tavroRailsApi } from '@/api/rails';
import type { HospitalRecord } from '@/api/rails/hospitals';
import { listOf } from '@/app/reply';
import { useNeeded } from '@/app/useNeeded';
import type { Position } from '@/platform/MapView';

const none: HospitalRecord[] = [];

/** Nearest first; none while the position isn't known. */
export function useNearbyHospitals(position: Position | null | undefined) {
  const { value = none } = useNeeded(position ?? undefined, [], async ({ latitude, longitude }) =>
    listOf(await tavroRailsApi.hospital.hospitalList(latitude, longitude)),
  );
  return value;
}

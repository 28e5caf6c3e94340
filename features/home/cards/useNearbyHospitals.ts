import { tavroRailsApi } from '@/api/rails';
import type { HospitalRecord } from '@/api/rails/hospitals';
import { answerOf } from '@/app/reply';
import { useNeeded } from '@/app/useNeeded';
import type { Position } from '@/platform/MapView';

const none: HospitalRecord[] = [];

/** Nearest first; none while the position isn't known. */
export function useNearbyHospitals(position: Position | null | undefined) {
  const { value = none } = useNeeded(
    position ?? undefined,
    async ({ latitude, longitude }) =>
      // Where there are none, this call may answer nothing at all.
      answerOf(await tavroRailsApi.hospital.hospitalList(latitude, longitude)).result ?? none,
  );
  return value;
}

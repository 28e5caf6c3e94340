import { useMemo } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { HospitalRecord } from '@/api/rails/hospitals';
import { drugstoreItem, hospitalItem } from '@/app/facility';
import { modelConverter } from '@/app/modelConverter';
import { listOf } from '@/app/reply';
import { useLoaded } from '@/app/useLoaded';
import type { Position } from '@/platform/MapView';
import type { FacilitySearch } from './routes';
import { useChosenDoctors } from './useChosenDoctors';

const noHospitals: HospitalRecord[] = [];

/**
 * The hospitals or drugstores around a point: no `items` before the reply is there. They have no distance where the
 * point `isGuessed`: the user may be far from it.
 */
export function useFacilitySearch(search: FacilitySearch, centre: Position | undefined, isGuessed: boolean) {
  const { tab, keyword = '', forFamilyDoctor } = search;
  const privateDoctors = useChosenDoctors(forFamilyDoctor);
  const hospitalConditions = tab === 'hospital' && {
    day: modelConverter.convertSingleWeekday(search.weekdays),
    time: search.hours?.[0]?.value,
    speciality: modelConverter.convertSpeciality(search.specialties),
    type: search.hospital_type,
  };

  const { value, isLoading, ...loading } = useLoaded(
    tab && centre && { centre, hospitalConditions },
    [],
    async ({ centre, hospitalConditions }) => {
      const { latitude, longitude } = centre;
      if (!hospitalConditions) {
        const { drugstoreListDrugstores } = tavroRailsApi.drugstore;
        return { centre, drugstores: listOf(await drugstoreListDrugstores(latitude, longitude)) };
      }
      const { day, time, speciality, type } = hospitalConditions;
      const { hospitalList } = tavroRailsApi.hospital;
      const reply = await hospitalList(latitude, longitude, undefined, day, time, speciality, type);
      return { centre, hospitals: listOf(reply) };
    },
  );

  const items = useMemo(() => {
    if (!value || isLoading) return;
    const { centre, hospitals, drugstores } = value;
    const from = isGuessed ? undefined : centre;
    return drugstores
      ? drugstores.map((one) => drugstoreItem(one, from)).filter(({ title }) => title?.includes(keyword))
      : hospitals.map((one) => hospitalItem(one, from, privateDoctors));
  }, [value, isLoading, isGuessed, keyword, privateDoctors]);
  return { items, hospitals: value?.hospitals ?? noHospitals, ...loading };
}

import type { DrugstoreRecord, HospitalRecord } from '@/api/rails/hospitals';
import { distanceMetres } from '@/app/helpers/distance';
import { isOpenNow } from '@/app/helpers/isOpenNow';
import { modelConverter } from '@/app/modelConverter';
import { openOutside } from '@/app/openPage';
import type { Position } from '@/platform/MapView';
import { settings } from '@/settings';

export type FacilityType = 'hospital' | 'drugstore';

/** A hospital or a drugstore as the lists and the map show it. */
export interface FacilityItem {
  id: number;
  facilityType: FacilityType;
  title: string;
  /** Its specialties in short */
  subtitle: string;
  /** Metres; left out while nobody knows from where */
  distance?: number;
  address?: string;
  tel?: string;
  latitude: number;
  longitude: number;
  businessday_start_time?: string;
  businessday_end_time?: string;
  /** A family doctor of the member whom one is chosen for */
  isPrivateDoctor?: boolean;
  store_img?: string;
  work_start_time?: string;
  work_end_time?: string;
}

const placeOf = (
  { lat: latitude, lng: longitude }: { lat: number; lng: number },
  from?: Position | null,
) => ({
  latitude,
  longitude,
  distance: from ? distanceMetres(from, { latitude, longitude }) : undefined,
});

export const hospitalItem = (
  hospital: HospitalRecord,
  from: Position | null | undefined,
  privateDoctors: readonly HospitalRecord[],
): FacilityItem => ({
  id: hospital.id,
  facilityType: 'hospital',
  title: hospital.hospital_name,
  subtitle: modelConverter.convertHospitalSpecialities(hospital),
  ...placeOf(hospital, from),
  address: hospital.address,
  tel: hospital.contact_number,
  businessday_start_time: hospital.businessday_start_time,
  businessday_end_time: hospital.businessday_end_time,
  isPrivateDoctor: privateDoctors.some(({ id }) => id === hospital.id),
});

/** What `FacilityInfo` tells of a hospital. */
export const hospitalInfo = (hospital: HospitalRecord) => ({
  name: hospital.hospital_name,
  address: hospital.address,
  tel: hospital.contact_number,
  website: hospital.web_link,
  remarks: hospital.remarks ?? '',
  hours: [hospital.businessday_start_time, hospital.businessday_end_time] as [string?, string?],
});

export const drugstoreItem = (drugstore: DrugstoreRecord, from: Position | undefined): FacilityItem => ({
  id: drugstore.id,
  facilityType: 'drugstore',
  title: drugstore.drug_store_name,
  subtitle: '',
  ...placeOf(drugstore, from),
  address: drugstore.address,
  tel: drugstore.contact_number,
  store_img: drugstore.store_img,
  work_start_time: drugstore.work_start_time,
  work_end_time: drugstore.work_end_time,
});

const isKnown = (time?: string) => !!time && time !== '-';

/** Whether a hospital is open now; undefined for one that doesn't tell its hours. */
export const isOpen = ({ businessday_start_time: start, businessday_end_time: end }: FacilityItem) =>
  isKnown(start) && isKnown(end) ? isOpenNow(start, end) : undefined;

/** The opening hours as the record gives them. */
export const hoursText = (start?: string, end?: string, between = ' ~') =>
  isKnown(start) && isKnown(end) ? start + between + end : '-';

export const phoneLink = (number: string) => `tel:${number}`;
export const mapLink = (name: string) => settings.mapSearch + encodeURIComponent(name);

export const call = (number: string) => void openOutside(phoneLink(number));
export const showOnMap = (name: string) => void openOutside(mapLink(name));

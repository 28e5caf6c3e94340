import { memo } from 'react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { Marker } from '@/platform/MapView';

interface Props {
  /** The facility's, for people who can't see where its marker stands */
  name: string;
  markerType: 'hospital' | 'drugstore';
  /** The selected place */
  isActive: boolean;
  /** The facility's id; the map reports it as text when the marker is pressed. */
  identifier: number;
  /** None where the server doesn't know the place: then nothing is drawn. */
  latitude?: number | null;
  longitude?: number | null;
}

const pictures = {
  hospital: [
    require('@/src/assets/images/locations/marker-hospital.png'),
    require('@/src/assets/images/locations/marker-hospital-active.png'),
  ],
  drugstore: [
    require('@/src/assets/images/locations/marker-drugstore.png'),
    require('@/src/assets/images/locations/marker-drugstore-active.png'),
  ],
} as const;

/** One facility on a map. Moving the map draws none of them again. */
export const MapMarker = memo(function MapMarker({
  name,
  markerType,
  isActive,
  identifier,
  latitude,
  longitude,
}: Props) {
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return null;
  return (
    <Marker
      latitude={latitude}
      longitude={longitude}
      identifier={String(identifier)}
      label={`${IMLocalized(markerType === 'hospital' ? 'txt_medicalIntitution' : 'txt_drugStore')} ${name}`}
      image={pictures[markerType][isActive ? 1 : 0]}
      order={identifier}
    />
  );
});

import { http } from '@/platform/http';
import { settings } from '@/settings';

export interface Place {
  city?: string;
  street?: string;
  region?: string;
  country?: string;
  postalCode?: string;
  name?: string;
}

interface GeocodingReply {
  status?: string;
  results: { address_components: { long_name: string; types: string[] }[] }[];
}

const fieldOfType: [type: string, field: keyof Place][] = [
  ['locality', 'city'],
  ['street_address', 'street'],
  ['administrative_area_level_1', 'region'],
  ['country', 'country'],
  ['postal_code', 'postalCode'],
  ['point_of_interest', 'name'],
];

/** The places at a position, with English names. */
export async function reverseGeocodeAsync(position: {
  latitude: number;
  longitude: number;
}): Promise<Place[]> {
  const { latitude, longitude } = position;
  if (typeof latitude !== 'number' || typeof longitude !== 'number') {
    throw new TypeError('Location should be an object with number properties `latitude` and `longitude`.');
  }
  const query = `key=${encodeURIComponent(settings.geocoding.key)}&latlng=${latitude},${longitude}&language=en`;
  const { data } = await http<GeocodingReply>({
    method: 'GET',
    url: `${settings.geocoding.url}?${query}`,
    responseType: 'json',
  });
  if (data.status === 'ZERO_RESULTS') return [];

  return data.results.map(({ address_components }) => {
    const place: Place = {};
    for (const { long_name, types } of address_components) {
      const match = fieldOfType.find(([type]) => types.includes(type));
      if (match) place[match[1]] = long_name;
    }
    return place;
  });
}

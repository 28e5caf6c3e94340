import { withoutBlanks } from '@/app/helpers/withoutBlanks';
import { http } from '@/platform/http';
import { settings } from '@/settings';

interface PostalReply {
  results?: { address1?: string; address2?: string; address3?: string }[] | null;
}

/** Prefecture, municipality and district of a postal code; nothing where the search knows none, or several. */
export async function findAddress(postalCode: string): Promise<string | undefined> {
  const { data } = await http<PostalReply>({
    method: 'GET',
    url: `${settings.postalCodeSearch}/api/search?zipcode=${encodeURIComponent(postalCode)}`,
    responseType: 'json',
  });
  const [place, ...others] = data?.results ?? [];
  if (!place || others.length) return undefined;
  return withoutBlanks([place.address1, place.address2, place.address3].join(''));
}

import type { PCRPatientInfo } from '@/api/rails/checkPCR';
import { countries } from '@/ui/countries';

export interface PhoneNumber {
  /** Without "+"; unknown for a number that was stored without one and has not been touched since */
  code?: string;
  national: string;
}

/** Takes a stored number apart. */
export function phoneNumberOf({ contact_no, country_code }: PCRPatientInfo): PhoneNumber {
  const number = contact_no ?? '';
  if (country_code)
    return { code: country_code.replace('+', ''), national: number.replace(country_code, '') };
  if (!number.startsWith('+')) return { national: number };
  const [code] = countries
    .map(({ callingCode }) => callingCode)
    .filter((callingCode) => number.startsWith(`+${callingCode}`))
    .sort((a, b) => b.length - a.length);
  return code ? { code, national: number.slice(code.length + 1) } : { national: number };
}

import { getCountryDataList, type TCountryCode } from 'countries-list';
import japanese from 'i18n-iso-countries/langs/ja.json';
import { plainText } from '@/app/helpers/typed';

export interface Country {
  /** Two letters, which may stand for several calling codes and so for several entries. */
  iso: TCountryCode;
  callingCode: string;
  name: { ja: string; en: string };
}

/** Uninhabited, or islands that go by their neighbour's name */
const omitted = ['AC', 'AQ', 'BV', 'GS', 'HM', 'TA', 'TF', 'UM'];

/** The countries that a shared calling code stands for first. */
const leading = ['US', 'RU', 'MA', 'FI', 'GP'];

const japaneseNames: Record<string, string | string[] | undefined> = japanese.countries;

export const countries: readonly Country[] = getCountryDataList()
  .filter(({ iso2 }) => !omitted.includes(iso2))
  .flatMap(({ iso2, name, phone }) =>
    phone.map((code) => ({
      iso: iso2,
      callingCode: String(code),
      name: { ja: [japaneseNames[iso2] ?? []].flat()[0] ?? name, en: name },
    })),
  );

export function countryOfCode(callingCode: string): Country | undefined {
  const sharing = countries.filter((country) => country.callingCode === callingCode);
  return sharing.find(({ iso }) => leading.includes(iso)) ?? sharing[0];
}

/** Japan first, then by name; `query` is part of a name in either language or the start of a calling code. */
export function searchCountries(query: string, language: 'ja' | 'en'): Country[] {
  const text = plainText(query).toLowerCase();
  const digits = text.replace(/^\+/, '');
  // Phones make a new one for each `localeCompare`: with all countries the app stood still meanwhile.
  const collator = new Intl.Collator(language);
  return countries
    .filter(
      ({ callingCode, name }) =>
        (digits && callingCode.startsWith(digits)) ||
        name.ja.includes(text) ||
        name.en.toLowerCase().includes(text),
    )
    .sort(
      (a, b) =>
        Number(b.iso === 'JP') - Number(a.iso === 'JP') ||
        collator.compare(a.name[language], b.name[language]),
    );
}

import type { SmokingRecord } from '@/api/rails/patientModel';
import type { SelectorItem } from '@/app/selectorItem';

/** The record first, in place of the one that had its id, then the others in reverse order. */
export const withRecord = <Item extends { id: number }>(records: readonly Item[], record: Item): Item[] => [
  record,
  ...records.filter(({ id }) => id !== record.id).reverse(),
];

export const newId = (records: readonly { id: number }[]) => Math.max(0, ...records.map(({ id }) => id)) + 1;

type Smoking = Pick<SmokingRecord, 'smoking_frequency' | 'smoking_history' | 'number_to_smoke_in_day'>;

/** The server may write "null" for nothing. */
export const isGiven = (value: string | number | null | undefined) => !!value && value !== 'null';

/** What a member's record says about smoking; nothing when it says nothing. */
export function smokingOf({ smoking_frequency, smoking_history, number_to_smoke_in_day }: Smoking) {
  const given = Object.entries({ smoking_frequency, smoking_history, number_to_smoke_in_day }).filter(
    ([, value]) => isGiven(value),
  );
  return given.length ? (Object.fromEntries(given) as Smoking) : undefined;
}

/** The same as fields of the member. */
export const smokingFields = (record?: SmokingRecord): Smoking => ({
  smoking_frequency: record?.smoking_frequency,
  smoking_history: record?.smoking_history,
  number_to_smoke_in_day: record?.number_to_smoke_in_day,
});

/** A stored answer as a picker's choice. */
export const stored = (text?: string | number | null): SelectorItem[] =>
  text ? [{ label: String(text), value: String(text) }] : [];

/** The entry of the offered list that a stored answer names, if there is one. */
export const listed = (items: readonly SelectorItem[], chosen: readonly SelectorItem[] = []) =>
  items.filter(({ label }) => label === chosen.at(0)?.label);

/** The same, where an answer that is no longer offered still stands. */
export function entryOf(items: readonly SelectorItem[], chosen: readonly SelectorItem[] = []) {
  const entry = listed(items, chosen);
  return entry.length ? entry : chosen;
}

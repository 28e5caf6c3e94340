/** One choice of a list or picker; `value` identifies it and is unique within its list. */
export interface SelectorItem {
  label: string;
  value: string;
}

/** The server's records as choices. */
export function toItems(records: { id: number; name: string }[]): SelectorItem[] {
  return records.map(({ id, name }) => ({ label: name, value: String(id) }));
}

/** One choice of a list or picker; `value` identifies it and is unique within its list. */
export interface SelectorItem {
  label: string;
  value: string;
}

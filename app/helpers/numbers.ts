const largeUnits = [
  { size: 1e12, word: '兆' },
  { size: 1e8, word: '億' },
  { size: 1e4, word: '万' },
  { size: 1, word: '' },
];

/** 12345 with one digit is "1.2万". */
export function nFormatter(value: number | null | undefined, digits: number): string {
  const unit = largeUnits.find(({ size }) => (value ?? 0) >= size);
  return unit && value ? Number((value / unit.size).toFixed(digits)) + unit.word : '0';
}

/** 12345 is "12.3K". */
export function abbreviateNumber(value: number): number | string {
  const steps = Math.min(Math.floor(Math.log10(Math.abs(value)) / 3), 4);
  return Math.abs(value) < 1000 ? value : (value / 1000 ** steps).toFixed(1) + ' KMBT'[steps];
}

/** Shuffles the list itself. */
export function shuffle<Item>(list: Item[]): Item[] {
  for (let last = list.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [list[last], list[other]] = [list[other]!, list[last]!];
  }
  return list;
}

/** Groups the digits by threes: 12345 is "12,345". */
export function withCommas(value: number | string): string {
  return String(value).replace(/\d(?=(\d{3})+(?!\d))/g, '$&,');
}

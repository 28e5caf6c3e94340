export const tsv = {
  /** Rows and fields as they stand: the format knows no quoting. */
  parse: (text: string): string[][] => text.split('\n').map((row) => row.split('\t')),
};

/** Writes a URL's query in the record's order; entries that are null or absent are left out. */
export const buildQueryString = (record: Record<string, string | number | boolean | null | undefined>) =>
  Object.entries(record)
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('&');

/** Reads a value as it stands in the address, still percent-encoded; null when it is missing or empty. */
export function getQueryParam(url: string, name: string) {
  const pairs = (url.split('?')[1] ?? '').split('&').map((pair) => pair.split('='));
  return pairs.find(([key]) => key === name)?.[1] || null;
}

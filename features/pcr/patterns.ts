/** Finds a text as it stands. */
export const literally = (text: string) => new RegExp(text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), 'g');

/** The server's search key as a pattern, or as plain text where it is no valid pattern or finds nothing. */
export function patternIn(text: string, key: string): RegExp {
  try {
    const pattern = new RegExp(key, 'g');
    if (text.search(pattern) >= 0) return pattern;
  } catch {
    // No pattern
  }
  return literally(key);
}

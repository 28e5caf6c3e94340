/** Finds a text as it stands. */
export const literally = (text: string) => new RegExp(text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), 'g');

/** The server's search keys are patterns; one that is none, or finds nothing, is looked for as it stands. */
export function patternIn(text: string, key: string): RegExp {
  try {
    const pattern = new RegExp(key, 'g');
    if (text.search(pattern) >= 0) return pattern;
  } catch {
    // No pattern
  }
  return literally(key);
}

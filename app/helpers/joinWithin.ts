/** Joins names with "、" while the text stays within `limit` characters; the first name always stands whole. */
export function joinWithin(names: readonly string[], limit: number, mark = ' 他'): string {
  let text = names[0] ?? '';
  for (const name of names.slice(1)) {
    const longer = `${text}、${name}`;
    if (longer.length > limit) return text + mark;
    text = longer;
  }
  return text;
}

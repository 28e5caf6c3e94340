/** By content: a server gives the entries of a list new ids at each save, and a form holds nothing as an empty text. */
const contentOf = (value: unknown) =>
  value && typeof value === 'object'
    ? JSON.stringify(
        Object.entries(value)
          .filter(([name]) => name !== 'id')
          .sort(),
      )
    : String(value ?? '');

const isSame = (one: unknown, other: unknown) =>
  Array.isArray(one) && Array.isArray(other)
    ? one.map(contentOf).join() === other.map(contentOf).join()
    : contentOf(one) === contentOf(other);

function without(list: readonly unknown[], others: readonly unknown[]) {
  const known = others.map(contentOf);
  return list.filter((item) => !known.includes(contentOf(item)));
}

function latestValue(began: unknown, edited: unknown, latest: unknown) {
  if (isSame(edited, began)) return latest;
  if (!Array.isArray(edited) || !Array.isArray(latest) || isSame(latest, began)) return edited;
  const before = Array.isArray(began) ? began : [];
  const added = without(edited, before);
  // What stands there already was added by a save whose answer got lost.
  return [...without(latest, [...without(before, edited), ...added]), ...added];
}

/**
 * What a form sends that holds more than was changed in it: other phones of the family change the same record, and what
 * nobody has touched here since it `began` goes out as the server has it now. Of a list, that is each entry.
 */
export function overLatest<Form extends object>(
  began: Partial<Form>,
  edited: Form,
  latest: Partial<Form>,
  /** Fields that say one thing, such as an address: whoever has changed one of them here means them all. */
  wholes: readonly (readonly (keyof Form)[])[] = [],
) {
  const merged: Partial<Form> = { ...latest };
  const isTouched = (name: keyof Form) => !isSame(edited[name], began[name]);
  const meant = wholes.filter((names) => names.some(isTouched)).flat();
  for (const name of Object.keys(edited) as (keyof Form)[]) {
    merged[name] = meant.includes(name)
      ? edited[name]
      : (latestValue(began[name], edited[name], latest[name]) as Form[keyof Form]);
  }
  return merged as Form;
}

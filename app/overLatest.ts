import { useRef } from 'react';

type Entry = Partial<Record<'id' | 'dis_name' | 'year' | 'month' | 'alcohol_type', unknown>>;

/**
 * What tells the entries of a list apart: past illnesses and drinks get new ids at each save, and somebody may have had
 * the same illness twice.
 */
const nameOf = ({ id, dis_name, year, month, alcohol_type }: Entry) =>
  dis_name ? [dis_name, year, month].join() : (alcohol_type ?? id);

/** By content; a form holds nothing as an empty text. */
const contentOf = (value: unknown) =>
  value && typeof value === 'object' ? JSON.stringify(Object.entries(value).sort()) : String(value ?? '');

/** A list as a record of its entries by name; a second one of the same name stands by itself. */
function byName(list: unknown) {
  const entries: Record<string, unknown> = {};
  for (const entry of Array.isArray(list) ? (list as Entry[]) : []) {
    let name = `#${nameOf(entry)}`;
    while (name in entries) name += '#';
    entries[name] = entry;
  }
  return entries;
}

/**
 * The record to save: what was changed in the form, and all else as the server has it now, since other phones of the
 * family change it, too. Lists are put together entry by entry.
 */
export function overLatest<Form extends object>(
  /** The form as it began, and each time it was sent without an answer: any of them may stand at the server. */
  before: readonly Partial<Form>[],
  edited: Partial<Form>,
  latest: Partial<Form>,
  /** Fields that belong together, such as an address: where one was changed here, all go out as they stand here. */
  wholes: readonly (readonly (keyof Form)[])[] = [],
) {
  const isTouched = (name: keyof Form) =>
    before.some((form) => contentOf(form[name]) !== contentOf(edited[name]));
  const meant = wholes.filter((names) => names.some(isTouched)).flat();

  const merged = { ...latest };
  for (const name of [...before, edited].flatMap(Object.keys) as (keyof Form)[]) {
    const [here, now] = [edited[name], latest[name]];
    if (Array.isArray(here) && Array.isArray(now)) {
      const entries = overLatest(
        before.map((form) => byName(form[name])),
        byName(here),
        byName(now),
      );
      merged[name] = Object.values(entries).filter(Boolean) as Form[keyof Form];
    } else if (meant.includes(name) || isTouched(name)) merged[name] = here as Form[keyof Form];
  }
  return merged as Form;
}

/** `overLatest` for a form that stays open when its save gets no answer. Another `began` starts afresh. */
export function useOverLatest<Form extends object>(wholes?: readonly (readonly (keyof Form)[])[]) {
  const before = useRef<Partial<Form>[]>([]);
  return (began: Partial<Form>, edited: Form, latest: Partial<Form>) => {
    if (before.current[0] !== began) before.current = [began];
    const merged = overLatest(before.current, edited, latest, wholes);
    before.current.push(edited);
    return merged;
  };
}

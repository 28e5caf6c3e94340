import { useRef } from 'react';

type Entry = Partial<Record<'id' | 'dis_name' | 'alcohol_type', unknown>>;

/** What tells the entries of a list apart: past illnesses and drinks get new ids at each save. */
const nameOf = ({ id, dis_name, alcohol_type }: Entry) => dis_name ?? alcohol_type ?? id;

/** What the forms say of them. A server may add more, such as the time at which it wrote an entry. */
const said = [
  ...['dis_name', 'year', 'month', 'current_situation'],
  ...['alcohol_type', 'quantity', 'drinking_frequency'],
];

/** By content; a form holds nothing as an empty text. */
function contentOf(value: unknown) {
  if (!value || typeof value !== 'object') return String(value ?? '');
  const { id, ...rest } = value as Entry;
  return nameOf(rest) ? JSON.stringify(value, said) : JSON.stringify(Object.entries(value).sort());
}

const isSame = (one: unknown, other: unknown) => contentOf(one) === contentOf(other);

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
 * What a form sends that holds more than was changed in it: other phones of the family change the same record, and what
 * nobody has touched here since it `began` goes out as the server has it now. Of a list, that is each entry.
 */
export function overLatest<Form extends object>(
  began: Partial<Form>,
  edited: Partial<Form>,
  latest: Partial<Form>,
  /** Fields that say one thing, such as an address: whoever has changed one of them here means them all. */
  wholes: readonly (readonly (keyof Form)[])[] = [],
  /** The form as it was sent before, without an answer: what stands at the server since is its own. */
  sent?: Partial<Form>,
) {
  const before = (name: keyof Form) => (sent && isSame(sent[name], latest[name]) ? sent : began)[name];
  const isTouched = (name: keyof Form) => !isSame(edited[name], before(name));
  const meant = wholes.filter((names) => names.some(isTouched)).flat();

  const merged = { ...latest };
  for (const name of Object.keys({ ...began, ...sent, ...edited }) as (keyof Form)[]) {
    const [here, now] = [edited[name], latest[name]];
    if (Array.isArray(here) && Array.isArray(now)) {
      const entries = overLatest(
        byName(began[name]),
        byName(here),
        byName(now),
        [],
        sent && byName(sent[name]),
      );
      merged[name] = Object.values(entries).filter(Boolean) as Form[keyof Form];
    } else if (meant.includes(name) || isTouched(name)) merged[name] = here as Form[keyof Form];
  }
  return merged as Form;
}

/** `overLatest` for a form that stays open where its save gets no answer. */
export function useOverLatest<Form extends object>(wholes?: readonly (readonly (keyof Form)[])[]) {
  const sent = useRef<Form>(undefined);
  return (began: Partial<Form>, edited: Form, latest: Partial<Form>) => {
    const merged = overLatest(began, edited, latest, wholes, sent.current);
    sent.current = edited;
    return merged;
  };
}

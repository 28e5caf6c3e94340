const contentOf = (value: unknown) =>
  JSON.stringify(value && typeof value === 'object' ? { ...value, id: undefined } : value);

/** A list with what was added and taken away here; the rest is as the server has it now. */
function latestList(began: readonly unknown[], edited: readonly unknown[], latest: readonly unknown[]) {
  const without = (list: readonly unknown[], others: readonly unknown[]) => {
    const known = others.map(contentOf);
    return list.filter((item) => !known.includes(contentOf(item)));
  };
  const added = without(edited, began);
  return [...without(latest, [...without(began, edited), ...added]), ...added];
}

/**
 * What a form sends that holds more than was changed in it: other phones of the family change the same record, and what
 * nobody has touched here since it `began` goes out as the server has it now.
 */
export function overLatest<Form extends object>(began: Partial<Form>, edited: Form, latest: Partial<Form>) {
  const merged: Partial<Form> = { ...edited, ...latest };
  for (const name of Object.keys(edited) as (keyof Form)[]) {
    if (JSON.stringify(edited[name]) === JSON.stringify(began[name])) merged[name] = latest[name];
    else if (Array.isArray(edited[name]) && Array.isArray(latest[name])) {
      const lists = [began[name] ?? [], edited[name], latest[name]] as unknown[][];
      merged[name] = latestList(lists[0]!, lists[1]!, lists[2]!) as Form[keyof Form];
    } else merged[name] = edited[name];
  }
  return merged as Form;
}

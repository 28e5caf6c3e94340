export type Nested = string | File | { [name: string]: Nested };

/**
 * Reads the names of form fields as the real servers do: `a[0]b[1][c]` is the member c of the second
 * b of the first a.
 */
export function nest(form: FormData): Record<string, Nested> {
  const root: Record<string, Nested> = Object.create(null);
  form.forEach((value, key) => {
    const path = key.match(/\w+/g) ?? [];
    const last = path.pop();
    if (!last) return;
    let place = root;
    for (const name of path) {
      const known = place[name];
      const next = typeof known === 'object' && !(known instanceof File) ? known : Object.create(null);
      place[name] = next;
      place = next;
    }
    place[last] = value;
  });
  return root;
}

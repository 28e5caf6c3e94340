import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Pictures stand in the seeds as paths; the real servers send whole addresses. */
export function reply(c: Context, body: object, http: ContentfulStatusCode = 200) {
  const { origin } = new URL(c.req.url);
  const text = JSON.stringify(body, (_key, value: unknown) =>
    typeof value === 'string' && value.startsWith('/pictures/') ? origin + value : value,
  );
  return c.body(text, http, { 'Content-Type': 'application/json' });
}

/** The main servers leave an empty list out. */
export const unlessEmpty = <Rows extends object>(rows: Rows) =>
  Array.isArray(rows) && !rows.length ? undefined : rows;

/** The reply of the main servers to a call that went well. `more` holds what stands beside `result`. */
export function ok(c: Context, result: object = {}, more: object = {}) {
  return reply(c, { status: 1, result: unlessEmpty(result), message: '', ...more });
}

/** The same for the calls whose reply is promised no `status`. */
export function plain(c: Context, result: object | null = {}, more: object = {}) {
  return reply(c, { result: result && unlessEmpty(result), ...more });
}

/** The real servers refuse with HTTP 200 and `status` 0; `message` is shown to the user. */
export function refuse(c: Context, message: string, http: ContentfulStatusCode = 200) {
  return reply(c, { status: 0, message }, http);
}

/** The JSON body of a request. Nothing in it is certain: callers check what they need. */
export async function bodyOf<T>(c: Context): Promise<Partial<T>> {
  const body: unknown = await c.req.json().catch(() => null);
  return typeof body === 'object' && body !== null ? (body as Partial<T>) : {};
}

/** The text fields of a form body; a body of another kind has none. */
export async function formOf(c: Context) {
  const form = await c.req.formData().catch(() => new FormData());
  return (name: string) => {
    const value = form.get(name);
    return typeof value === 'string' ? value : '';
  };
}

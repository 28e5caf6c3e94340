import type { MiddlewareHandler } from 'hono';
import type { Env } from './env';
import { remember } from './state';

type RecordedPart = { name: string } & ({ value: string } | { filename: string; type: string; size: number });

export interface RecordedRequest {
  method: string;
  /** As it was sent: with its query, and with doubled slashes. */
  path: string;
  headers: Record<string, string>;
  body?: unknown;
}

export const requestsIn = remember((): RecordedRequest[] => []);

export const record: MiddlewareHandler<Env> = async (c, next) => {
  requestsIn(c.var.state).push({
    method: c.req.method,
    path: c.env.incoming.url ?? c.req.path,
    headers: c.req.header(),
    body: await readBody(c.req),
  });
  await next();
};

async function readBody(request: Parameters<typeof record>[0]['req']): Promise<unknown> {
  if (request.header('content-type')?.startsWith('multipart/form-data')) {
    const parts: RecordedPart[] = [];
    // Some calls declare a form and send none.
    const form = await request.formData().catch(() => undefined);
    form?.forEach((value, name) => {
      parts.push(
        typeof value === 'string'
          ? { name, value }
          : { name, filename: value.name, type: value.type, size: value.size },
      );
    });
    return form && parts;
  }
  const text = await request.text();
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

import type { HttpRequest } from '@/platform/http';
import type { Call, QueryValue } from './call';
import { RequiredError } from './RequiredError';

type Options = Partial<Omit<HttpRequest, 'url' | 'data'>>;
/** Options of one call, laid over those of the call itself and of the settings. */
export type CallOptions = Options & { query?: Record<string, QueryValue | readonly QueryValue[]> };
export type Settings = { basePath?: string; baseOptions?: Options };
export type Description = { url: string; options: Omit<HttpRequest, 'url'> };

const JSON_TYPE = 'application/json';

export function checkNeeded(operation: string, need: Call['need'] = []) {
  for (const [field, value, message] of need) {
    if (value === undefined || value === null) {
      const text = `Required parameter ${field} was null or undefined when calling ${operation}.`;
      throw new RequiredError(field, message ?? text);
    }
  }
}

const RULES = {
  given: (value: unknown) => value !== undefined,
  set: (value: unknown) => value !== undefined && value !== null,
  truthy: Boolean,
};

/** Leaves only A-Z a-z 0-9 - _ . ~ as they are. */
const encode = (value: QueryValue) =>
  encodeURIComponent(value instanceof Date ? value.toISOString() : String(value ?? '')).replace(
    /[!'()*]/g,
    (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`,
  );

function queryText(call: Call, extra: CallOptions['query'] = {}) {
  const entries = (call.query ?? []).filter(([, value, rule]) => !rule || RULES[rule](value));
  // A Map: a key that comes again replaces the value and keeps its place.
  const query = new Map([...entries.map(([key, value]) => [key, value] as const), ...Object.entries(extra)]);
  const pairs = [...query].flatMap(([key, value]) =>
    [value].flat().map((one) => `${encode(key)}=${encode(one as QueryValue)}`),
  );
  return pairs.length ? `?${pairs.join('&')}` : '';
}

function bodyData(body: Call['body'], contentType?: string) {
  if (!body) return undefined;
  if ('form' in body) return body.form;
  if ('text' in body) return body.text;
  const json = body.json === undefined ? {} : body.json;
  return typeof json === 'string' && contentType !== JSON_TYPE ? json : JSON.stringify(json);
}

/** Turns a call into the request that goes out, but for its base URL. Sends nothing. */
export function describe(
  operation: string,
  call: Call,
  settings: Settings = {},
  { query, ...options }: CallOptions = {},
): Description {
  checkNeeded(operation, call.need);
  const headers: Record<string, string> = {};
  const merged = {
    ...(call.body && 'json' in call.body && { 'Content-Type': JSON_TYPE }),
    ...call.headers,
    ...settings.baseOptions?.headers,
    ...options.headers,
  };
  for (const [name, value] of Object.entries(merged)) {
    if (value !== undefined && value !== null) headers[name] = String(value);
  }
  const data = bodyData(call.body, headers['Content-Type']);
  return {
    url: call.path + queryText(call, query),
    options: {
      method: call.method,
      ...settings.baseOptions,
      ...options,
      headers,
      ...(data !== undefined && { data }),
    },
  };
}

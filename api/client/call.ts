import type { HttpResponse } from '@/platform/http';
import type { FiguresListed } from './asTyped';

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
/** What a call changes: what shows it tells whether one that got no answer was carried out. */
export type Outcome =
  | 'consultation'
  | 'cancellation'
  | 'purchase'
  | 'account'
  | 'password'
  | 'withdrawal'
  | 'member'
  | 'booking'
  | 'bookingCancellation'
  | 'dose'
  | 'check'
  | 'rating'
  | 'staffRequest'
  | 'inquiry'
  | 'feedback'
  | 'mobileNumber'
  | 'email'
  | 'code'
  | 'membership'
  | 'familyDoctor'
  | 'favorite'
  | 'wish'
  | 'notice'
  | 'answer';
export type QueryValue = string | number | boolean | Date | null | undefined;

/**
 * One server call with its arguments filled in. `Result` is what the caller gets: it stands in the type alone.
 */
export interface Call<Result = unknown> {
  method: Method;
  /** Goes out as it stands, a fixed "?..." included; `path` fills values in. */
  path: string;
  /** Arguments that may be neither absent nor null, in the order in which they are checked. */
  need?: [field: string, value: unknown, message?: string][];
  /** In the order of the URL. A list repeats its key. */
  query?: [key: string, value: QueryValue | readonly QueryValue[], rule?: QueryRule][];
  /** Absent and null values are not sent. */
  headers?: Record<string, unknown>;
  /** An absent `json` goes out as "{}". */
  body?: { json: unknown } | { form: FormData } | { text: string };
  /** Sent once, without the retries and the error log of `appio`. */
  direct?: boolean;
  /**
   * For what must not happen twice: sent once, since a lost reply may hide a success. The mark names what the
   * sender is told to look at before sending again (`app/showRequestError.ts`).
   */
  once?: Outcome;
  /** For what may arrive several times: the mark names what it changes, `true` where nothing shows it. */
  repeats?: Outcome | true;
  /** Answers the reply's body in place of the whole response. */
  bodyOnly?: boolean;
  readonly result?: Result;
}

/**
 * When a key goes into the query: always, when its value is "given" (null counts as given), "set" (neither absent
 * nor null) or "truthy". A value that is absent or null is written as an empty text.
 */
export type QueryRule = 'given' | 'set' | 'truthy';

type Rest = Omit<Call, 'method' | 'path' | 'bodyOnly' | 'result'>;
/** Whoever adds a call that writes decides what becomes of it when its answer gets lost. */
type Decided = Rest & ({ once: Outcome; repeats?: never } | { repeats: Outcome | true; once?: never });

const method =
  <Options extends [rest?: Rest] | [rest: Decided]>(name: Method) =>
  /** A reply with a number that `figures` lacks doesn't compile: servers may write it as text. */
  <Reply extends FiguresListed<Reply> = object>(
    path: string,
    ...[rest]: Options
  ): Call<HttpResponse<Reply>> => ({
    method: name,
    path,
    ...rest,
  });

export const get = method<[rest?: Rest]>('GET');
export const post = method<[rest: Decided]>('POST');
export const put = method<[rest: Decided]>('PUT');
export const patch = method<[rest: Decided]>('PATCH');
export const del = method<[rest: Decided]>('DELETE');

export const bodyOnly = <Reply>(call: Call<HttpResponse<Reply>>): Call<Reply> => ({
  ...(call as Call),
  result: undefined,
  bodyOnly: true,
});

/** path`/users/${id}`: a value cannot leave its place in the path. */
export const path = (pieces: TemplateStringsArray, ...values: QueryValue[]) =>
  String.raw({ raw: pieces }, ...values.map(segment));

/** A value for its place in a path. */
export function segment(value: QueryValue) {
  const text = String(value);
  // No escape helps here: browsers and servers take these for a way up.
  if (text === '.' || text === '..') throw new RangeError(`"${text}" is no value of a path`);
  return encodeURIComponent(text);
}

/** What the tables of the client groups share. Paths and keys are spelled as the servers spell them. */

import type { QueryValue } from '../client/call';

export type Token = string | null | undefined;
export type Id = number | string;

/** What the main and the sign-in API answer, refusals included. */
export interface ApiEnvelope<Result = unknown> {
  /** 1 success, 0 failure; several calls that read have none. */
  status?: number;
  result?: Result;
  /** Meant for the user. */
  message?: string;
  /** Of paged lists: the page to ask for next, 0 after the last. */
  next_page?: number;
}

/** The envelope of the few replies whose payload stands under `results`. */
export type ResultsEnvelope<Results> = Omit<ApiEnvelope, 'result'> & { results?: Results };

/** Today on the device's clock as "YYYY-MM-DD", in Latin digits whatever the display language. */
export function today() {
  const now = new Date();
  const two = (value: number) => String(value).padStart(2, '0');
  return `${now.getFullYear()}-${two(now.getMonth() + 1)}-${two(now.getDate())}`;
}

export const json = { 'Content-Type': 'application/json' };

/** A missing token goes out as "undefined" or "null": the servers answer that as an ended session. */
export const tokenAlways = (token: Token, more?: object) => ({ 'X-USER-TOKEN': String(token), ...more });

/** The token, and what goes with it, unless it is absent; null goes out as "null". */
export const tokenIfGiven = (token: Token, more?: object) =>
  token === undefined ? {} : tokenAlways(token, more);

/** The token, and what goes with it, unless it is absent or null. */
export const tokenIfSet = (token: Token, more?: object) => (token == null ? {} : tokenAlways(token, more));

/** Refuses an absent token but not null, which the account groups leave to the server. */
export const tokenGiven = (token: Token): [string, unknown][] => [
  ['authorization', token === null ? 'null' : token],
];

/** Takes these parameters into the query, but for those that are absent, empty or 0. */
export const truthy = <P extends object>(params: P, ...keys: (keyof P & string)[]) =>
  keys.map((key): [string, QueryValue, 'truthy'] => [key, params[key] as QueryValue, 'truthy']);

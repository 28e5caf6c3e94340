import type { MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Env } from './env';
import { remember } from './state';

/** What `POST /dev/fail` asks for. */
export interface Failure {
  path: string;
  method?: string;
  /** How many requests fail; all until the next reset when it is left out. */
  times?: number;
  status?: number;
  /** A text stands for a gateway's word. */
  body?: object | string;
}

export const failuresIn = remember((): Failure[] => []);

export const failOnDemand: MiddlewareHandler<Env> = async (c, next) => {
  const failure = failuresIn(c.var.state).find(
    ({ path, method, times }) =>
      times !== 0 && c.req.path.endsWith(path) && (!method || method.toUpperCase() === c.req.method),
  );
  if (!failure) return next();
  if (failure.times) failure.times -= 1;
  return c.json(failure.body ?? {}, (failure.status ?? 500) as ContentfulStatusCode);
};

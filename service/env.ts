import type { HttpBindings } from '@hono/node-server';
import type { State } from './state';

/** What every handler finds in its context. */
export interface Env {
  Bindings: HttpBindings;
  Variables: { state: State };
}

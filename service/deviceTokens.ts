import { Hono } from 'hono';
import type { Env } from './env';
import { bodyOf, ok } from './envelope';
import { signedIn } from './session';
import { remember } from './state';

/** Whom each device's push messages are meant for. */
export const deviceTokensIn = remember(() => new Map<string, string>());

export const deviceTokens = new Hono<Env>()
  .post('/devise_tokens', signedIn, async (c) => {
    const { token = '', tokenable_id = '' } = await bodyOf<{ token: string; tokenable_id: string }>(c);
    deviceTokensIn(c.var.state).set(token, tokenable_id);
    return ok(c);
  })
  .delete('/devise_tokens/destroy_token', signedIn, (c) => {
    deviceTokensIn(c.var.state).delete(c.req.query('token') ?? '');
    return ok(c);
  });

import { Hono } from 'hono';
import type { Env } from './env';
import { seedNotices } from './seeds/notices';
import { signedIn } from './session';
import { remember } from './state';

const noticesIn = remember(seedNotices);

export const notifications = new Hono<Env>().get('/user_notifications', signedIn, (c) => {
  const results = noticesIn(c.var.state)
    .filter(({ accountId }) => accountId === c.var.account.id)
    .map(({ accountId, ...shown }) => shown);
  return c.json({ status: 1, results, next_page: 0, total_notifications: results.length });
});

import { Hono } from 'hono';
import type { Env } from './env';
import { ok } from './envelope';
import { packDocument, packName, packZip } from './pack';
import { remember } from './state';

const maintenance = '/maintenance-check/1';

export const maintenanceIn = remember(() => ({ isStopped: false }));

/** What the app asks before anyone has signed in. */
export const start = new Hono<Env>()
  .get('/common_start_info.json', (c) => {
    const { origin } = new URL(c.req.url);
    return c.json({ start_file: `${origin}/pack/${packName}` });
  })
  .get(`/pack/${packName}`, (c) => {
    const { origin } = new URL(c.req.url);
    return c.body(packZip(origin), 200, { 'Content-Type': 'application/zip' });
  })
  .get('/pack/jp/docs/:name', async (c, next) => {
    const text = packDocument(`jp/docs/${c.req.param('name')}`);
    return text === undefined ? next() : c.html(text);
  })
  .get(`/dev${maintenance}`, (c) => c.json(maintenanceIn(c.var.state)))
  .get(`/prod${maintenance}`, (c) => c.json(maintenanceIn(c.var.state)))
  .post('/ulog/organization/:platform/:mode/:patientId/neterr', (c) => ok(c));

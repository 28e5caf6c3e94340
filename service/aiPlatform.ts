import { Hono } from 'hono';
import type { Env } from './env';
import { bodyOf } from './envelope';
import { companies } from './seeds/companies';
import { reservations } from './seeds/reservations';
import { accountOf } from './session';
import { remember } from './state';

const defaultSetting = {
  consultation_response: true,
  consultation_activity: true,
  body_temperature: true,
  /** No screen of the app shows it. */
  campaign: true,
};
const settingsIn = remember(() => new Map<number, object>());

/** The AI platform answers without an envelope and refuses with an HTTP status. */
export const aiPlatform = new Hono<Env>()
  .get('/v8/patient/auth', (c) => {
    const account = accountOf(c.var.state, c.req.header('authorization'));
    return account
      ? c.json({ patient_id: account.patients[0].id, auth_id: String(account.id) })
      : c.json({ message: 'Unauthorized' }, 401);
  })
  .get('/v8/patient/auth/status', (c) =>
    c.json(reservations[c.req.query('auth_id') ?? ''] ?? { reserved: false }),
  )
  .get('/v8/patients/:id/notification_setting', (c) => {
    const account = accountOf(c.var.state, c.req.header('authorization'));
    return account
      ? c.json(settingsIn(c.var.state).get(account.id) ?? defaultSetting)
      : c.json({ message: 'Unauthorized' }, 401);
  })
  .put('/v8/patients/:id/notification_setting', async (c) => {
    const account = accountOf(c.var.state, c.req.header('authorization'));
    if (!account) return c.json({ message: 'Unauthorized' }, 401);
    const { setting = {} } = await bodyOf<{ setting: object }>(c);
    settingsIn(c.var.state).set(account.id, setting);
    return c.json({});
  })
  .get('/v8/registration/organization_family/:code', (c) => {
    const company = companies.find(({ qrCode }) => qrCode === c.req.param('code'));
    return company ? c.json({ id: company.id, name: company.name }) : c.json({ message: 'Not found' }, 404);
  });

import { Hono } from 'hono';
import type { Env } from './env';
import { companies } from './seeds/companies';
import { signedIn } from './session';

/** The health-check server's side of the school checks. Its envelope says 200 where the main one says 1. */
export const schoolHealthCheck = new Hono<Env>()
  .get('/health_check_answers/status', signedIn, (c) => c.json({ status: 200, last_answered_at: [] }))
  .get('/health_check_questions/operation_settings', signedIn, (c) => {
    const ids = new Set(c.var.account.patients.map(({ company_id }) => company_id));
    const operation_settings = companies
      .filter(({ id, checks }) => checks && ids.has(id))
      .map(({ id, checks }) => ({ company_id: id, ...checks }));
    return c.json({ status: 200, operation_settings });
  });

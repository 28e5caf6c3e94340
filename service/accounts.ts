import { Hono } from 'hono';
import type { Env } from './app';
import { bodyOf, ok } from './envelope';
import { signedIn } from './session';

export const accounts = new Hono<Env>()
  .get('/patients', signedIn, (c) => ok(c, c.var.account.patients))
  .get('/check_user_status', signedIn, (c) => {
    const { company, points, isSharedTablet } = c.var.account;
    return ok(c, {
      company: company ?? {},
      designation: company?.designation ?? '',
      status: company?.status ?? 0,
      c_department: company?.c_department ?? null,
      company_ipad_user: isSharedTablet,
      available_referral_points_new: points,
    });
  })
  .get('/user_notifications', signedIn, (c) => {
    const results = c.var.state.notices.filter(({ accountId }) => accountId === c.var.account.id);
    return c.json({ status: 1, results, next_page: 0, total_notifications: results.length });
  })
  .post('/devise_tokens', signedIn, async (c) => {
    const { token = '', tokenable_id = '' } = await bodyOf<{ token: string; tokenable_id: string }>(c);
    const others = c.var.state.deviceTokens.filter((known) => known.token !== token);
    c.var.state.deviceTokens = [...others, { token, tokenable_id }];
    return ok(c);
  })
  .delete('/devise_tokens/destroy_token', signedIn, (c) => {
    const token = c.req.query('token');
    c.var.state.deviceTokens = c.var.state.deviceTokens.filter((known) => known.token !== token);
    return ok(c);
  });

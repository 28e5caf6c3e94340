import { Hono } from 'hono';
import type { Env } from './app';
import { bodyOf, ok } from './envelope';
import { signedIn } from './session';

export const accounts = new Hono<Env>()
  .get('/patients', signedIn, (c) => ok(c, c.var.account.patients))
  .get('/check_user_status', signedIn, (c) => {
    const { company, membership, points, isSharedTablet } = c.var.account;
    return ok(c, {
      company:
        company && membership
          ? {
              id: company.id,
              name: company.name,
              company_type_id: company.kind === 'school' ? 3 : 1,
              company_code: company.company_code,
              company_ipad_user: isSharedTablet,
              health_check: false,
              home_patient_consultation: false,
            }
          : {},
      designation: membership?.designation ?? '',
      status: membership?.status ?? 0,
      c_department: membership?.c_department ?? null,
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

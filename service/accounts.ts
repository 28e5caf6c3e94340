import { Hono } from 'hono';
import type { Env } from './app';
import { bodyOf, ok, refuse } from './envelope';
import { balanceOf } from './points';
import { signedIn } from './session';

export const accounts = new Hono<Env>()
  .get('/patients', signedIn, (c) => ok(c, c.var.account.patients))
  .post('/patients/:id/password_verification', signedIn, async (c) => {
    const { password } = await bodyOf<{ password: string }>(c);
    const expected = c.var.account.memberPasswords[Number(c.req.param('id'))];
    return expected && expected === password ? ok(c) : refuse(c, 'パスワードが間違っています。');
  })
  .get('/coupons/coupon_status_patient_list', signedIn, (c) =>
    ok(c, {
      patients: c.var.account.patients.map(({ id }) => ({
        id,
        coupon_unuse: 0,
        coupon_used: 0,
        coupon_expired: 0,
      })),
    }),
  )
  .get('/patients/get_patient_information', signedIn, (c) => {
    const patient = c.var.account.patients.find(({ id }) => id === Number(c.req.query('id')));
    return patient ? ok(c, patient) : refuse(c, 'ユーザーが見つかりません。');
  })
  .get('/check_user_status', signedIn, (c) => {
    const { company, membership, isSharedTablet } = c.var.account;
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
      available_referral_points_new: balanceOf(c.var.account),
      consultation: { company_user: 300 },
    });
  })
  .get('/users/:id/check_pending_consultation', signedIn, (c) => {
    const { account, state } = c.var;
    if (Number(c.req.param('id')) !== account.patients[0].id) return refuse(c, 'ユーザーが見つかりません。');
    const pending = state.consultations.some(
      ({ accountId, is_cancel, doctor_response }) =>
        accountId === account.id && !is_cancel && !Object.keys(doctor_response).length,
    );
    return ok(c, { pending });
  })
  .get('/user_notifications', signedIn, (c) => {
    const results = c.var.state.notices
      .filter(({ accountId }) => accountId === c.var.account.id)
      .map(({ accountId, ...shown }) => shown);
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

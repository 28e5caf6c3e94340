import { Hono } from 'hono';
import type { Env } from './env';
import { bodyOf, ok, plain, refuse } from './envelope';
import { emailTaken, findAccount, signedIn, usedEmail } from './session';
import { remember } from './state';

/** No message leaves this machine: every one-time code is this one. */
export const CODE = '1234';
export const wrongCode = '認証コードが正しくありません。もう一度ご確認ください。';
export const unknownNumber = 'この電話番号は登録されていません。';

export const badNumber = '電話番号の形式が正しくありません。';

export const isNumber = (text: string) => /^\+\d{7,15}$/.test(text);

export interface Code {
  mobile_number: string;
  otp: string;
  reset_password_token: string;
}

/** Mobile numbers that were sent a code; true once the right code came back. */
export const codesIn = remember(() => new Map<string, boolean>());

/** New numbers that were sent a code, with the account that each is meant for. */
export const numberChangesIn = remember(() => new Map<string, number>());

export const signIn = new Hono<Env>()
  .post('/temp_user_registrations', async (c) => {
    const { mobile_number, login_user_type } = await bodyOf<Code & { login_user_type: string }>(c);
    if (!mobile_number || !isNumber(mobile_number)) return refuse(c, badNumber);
    const is_verified = !!findAccount(c.var.state, mobile_number);
    if (!is_verified && login_user_type === 'new') codesIn(c.var.state).set(mobile_number, false);
    return ok(c, { is_verified });
  })
  .put('/temp_user_registrations/verify_otp', async (c) => {
    const { mobile_number = '', otp } = await bodyOf<Code>(c);
    if (!codesIn(c.var.state).has(mobile_number) || otp !== CODE) return refuse(c, wrongCode);
    codesIn(c.var.state).set(mobile_number, true);
    return ok(c);
  })
  .put('/temp_user_registrations/resend_otp', async (c) => {
    const { mobile_number = '' } = await bodyOf<Code>(c);
    return codesIn(c.var.state).has(mobile_number) ? ok(c) : refuse(c, unknownNumber);
  })
  .get('/voice_call', (c) => {
    const codes = c.req.query('type') === 'change_mobile' ? numberChangesIn : codesIn;
    // A "+" in a query that was not encoded arrives as a blank.
    return codes(c.var.state).has((c.req.query('mobile_number') ?? '').replace(/^ /, '+'))
      ? ok(c, {}, { message: '認証コードを自動音声でお伝えします。お電話をお待ちください。' })
      : refuse(c, unknownNumber);
  })

  .get('/verify_velto_user', signedIn, (c) => c.json({ status: c.var.account.isVelto ? 1 : 0 }))
  .get('/user_id_finders', signedIn, (c) => plain(c, { user_id: c.var.account.id }))

  .put('/verify_password_token', async (c) => {
    const { mobile_number = '', reset_password_token } = await bodyOf<Code>(c);
    if (!codesIn(c.var.state).has(mobile_number) || reset_password_token !== CODE)
      return refuse(c, wrongCode);
    codesIn(c.var.state).set(mobile_number, true);
    return ok(c);
  })
  .get('/validate_domain_non_sso', (c) => {
    const email = c.req.query('email') ?? '';
    if (!/^\S+@\S+$/.test(email)) return refuse(c, 'メールアドレスの形式が正しくありません。');
    return emailTaken(c.var.state, email) ? refuse(c, usedEmail) : ok(c);
  });

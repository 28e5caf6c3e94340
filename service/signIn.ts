import { Hono } from 'hono';
import type { Env } from './app';
import { bodyOf, ok, refuse } from './envelope';
import { findAccount, openSession, signedIn, userRecord } from './session';

/** No message leaves this machine: every one-time code is this one. */
const CODE = '1234';
const wrongCode = '認証コードが正しくありません。もう一度ご確認ください。';
const unknownNumber = 'この電話番号は登録されていません。';

interface Code {
  mobile_number: string;
  otp: string;
  reset_password_token: string;
}

interface NewPassword extends Code {
  patient_id: number;
  current_password: string;
  password: string;
  password_confirmation: string;
}

export const signIn = new Hono<Env>()
  .post('/temp_user_registrations', async (c) => {
    const { mobile_number, login_user_type } = await bodyOf<Code & { login_user_type: string }>(c);
    if (!mobile_number || !/^\+\d{7,15}$/.test(mobile_number)) {
      return refuse(c, '電話番号の形式が正しくありません。');
    }
    const is_verified = !!findAccount(c.var.state, mobile_number);
    if (!is_verified && login_user_type === 'new') c.var.state.codes.set(mobile_number, false);
    return ok(c, { is_verified });
  })
  .put('/temp_user_registrations/verify_otp', async (c) => {
    const { mobile_number = '', otp } = await bodyOf<Code>(c);
    if (!c.var.state.codes.has(mobile_number) || otp !== CODE) return refuse(c, wrongCode);
    c.var.state.codes.set(mobile_number, true);
    return ok(c);
  })
  .put('/temp_user_registrations/resend_otp', async (c) => {
    const { mobile_number = '' } = await bodyOf<Code>(c);
    return c.var.state.codes.has(mobile_number) ? ok(c) : refuse(c, unknownNumber);
  })
  .get('/voice_call', (c) =>
    // A "+" in a query that was not encoded arrives as a blank.
    c.var.state.codes.has((c.req.query('mobile_number') ?? '').replace(/^ /, '+'))
      ? ok(c, {}, { message: '認証コードを自動音声でお伝えします。お電話をお待ちください。' })
      : refuse(c, unknownNumber),
  )

  .post('/users/sign_in', async (c) => {
    const { login, password } = await bodyOf<{ login: string; password: string }>(c);
    const account = findAccount(c.var.state, login);
    return account?.password && account.password === password
      ? ok(c, { user: openSession(c.var.state, account) })
      : refuse(c, '電話番号またはパスワードが間違っています');
  })
  .get('/users', signedIn, (c) => ok(c, { user: userRecord(c.var.state, c.var.account, c.var.token) }))
  .delete('/users/sign_out', signedIn, (c) => {
    c.var.state.sessions.delete(c.var.token);
    return ok(c);
  })
  .get('/verify_velto_user', signedIn, (c) => c.json({ status: c.var.account.isVelto ? 1 : 0 }))
  .get('/user_id_finders', signedIn, (c) => ok(c, { user_id: c.var.account.id }))

  .post('/users/password', async (c) => {
    const { mobile_number = '', patient_id } = await bodyOf<NewPassword>(c);
    if (patient_id) {
      const known = c.var.state.accounts.some(({ patients }) => patients.some(({ id }) => id === patient_id));
      return known
        ? ok(c, {}, { message: 'パスワード再設定用のメールを送信しました。' })
        : refuse(c, 'ユーザーが見つかりません。');
    }
    if (!findAccount(c.var.state, mobile_number)) return refuse(c, unknownNumber);
    c.var.state.codes.set(mobile_number, false);
    return ok(c);
  })
  .post('/send_one_time_passwords', async (c) => {
    const { mobile_number = '' } = await bodyOf<Code>(c);
    const account = findAccount(c.var.state, mobile_number);
    if (!account) return refuse(c, unknownNumber);
    c.var.state.codes.set(mobile_number, false);
    return ok(c, { email: account.email });
  })
  .put('/verify_password_token', async (c) => {
    const { mobile_number = '', reset_password_token } = await bodyOf<Code>(c);
    if (!c.var.state.codes.has(mobile_number) || reset_password_token !== CODE) return refuse(c, wrongCode);
    c.var.state.codes.set(mobile_number, true);
    return ok(c);
  })
  .put('/users/password', async (c) => {
    const { mobile_number = '', reset_password_token, ...change } = await bodyOf<NewPassword>(c);
    const account = findAccount(c.var.state, mobile_number);
    if (!account || !c.var.state.codes.get(mobile_number) || reset_password_token !== CODE) {
      return refuse(c, wrongCode);
    }
    const fault = passwordFault(change);
    if (fault) return refuse(c, fault);
    account.password = change.password!;
    c.var.state.codes.delete(mobile_number);
    return ok(c);
  })
  .put('/users', signedIn, async (c) => {
    const change = await bodyOf<NewPassword>(c);
    const { account, state, token } = c.var;
    if (!account.password || change.current_password !== account.password) {
      return refuse(c, '現在のパスワードが間違っています。');
    }
    const fault = passwordFault(change);
    if (fault) return refuse(c, fault);
    account.password = change.password!;
    state.sessions.delete(token);
    return ok(c, { user: openSession(state, account) }, { message: 'パスワードを変更しました。' });
  });

export function passwordFault({ password = '', password_confirmation }: Partial<NewPassword>) {
  if (password !== password_confirmation) return 'パスワードが一致しません。';
  if (!/^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[!-~]{8,48}$/.test(password)) {
    return 'パスワードは8文字以上48文字以下で、大文字と小文字、数字を1つずつ含めてください。';
  }
  return undefined;
}

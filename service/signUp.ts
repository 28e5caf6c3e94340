import { Hono } from 'hono';
import type { Env } from './app';
import { formOf, ok, refuse } from './envelope';
import { newAccount, newPatient } from './seeds/accounts';
import { findAccount, openSession } from './session';
import { passwordFault } from './signIn';
import { nextId, type State } from './state';

export const usedEmail = 'こちらのメールアドレスは既に登録されています。';

export const signUp = new Hono<Env>()
  .get('/validate_domain_non_sso', (c) => {
    const email = c.req.query('email') ?? '';
    if (!/^\S+@\S+$/.test(email)) return refuse(c, 'メールアドレスの形式が正しくありません。');
    return emailTaken(c.var.state, email) ? refuse(c, usedEmail) : ok(c);
  })
  .post('/users', async (c) => {
    const field = await formOf(c);
    const { state } = c.var;
    const mobileNumber = field('mobile_number');
    if (!state.codes.get(mobileNumber)) return refuse(c, '電話番号の認証が完了していません。');
    if (findAccount(state, mobileNumber)) return refuse(c, 'この電話番号は既に登録されています。');
    if (!field('first_name') || !field('last_name') || !field('date_of_birth')) {
      return refuse(c, '入力内容をご確認ください。');
    }
    if (emailTaken(state, field('email'))) return refuse(c, usedEmail);
    const password = field('password');
    const fault = passwordFault({ password, password_confirmation: field('password_confirmation') });
    if (fault) return refuse(c, fault);

    const owner = newPatient(nextId(state), {
      first_name: field('first_name'),
      last_name: field('last_name'),
      gender: Number(field('gender')),
      date_of_birth: field('date_of_birth'),
      email: field('email'),
      mobile_number: mobileNumber,
    });
    const account = newAccount(nextId(state), [owner], { mobileNumber, password, email: field('email') });
    state.accounts.push(account);
    state.codes.delete(mobileNumber);
    return ok(c, { user: openSession(state, account) });
  });

export function emailTaken(state: State, email: string) {
  return state.accounts.some((account) => account.email.toLowerCase() === email.toLowerCase());
}

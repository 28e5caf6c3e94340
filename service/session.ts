import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { Env } from './app';
import { refuse } from './envelope';
import type { Account } from './seeds/accounts';
import { cities } from './seeds/cities';
import type { State } from './state';

export interface SignedIn extends Env {
  Variables: Env['Variables'] & { account: Account; token: string };
}

export function findAccount(state: State, mobileNumber: string | undefined) {
  // Accounts that sign in through an identity provider have no number, and none finds them.
  return state.accounts.find((account) => mobileNumber && account.mobileNumber === mobileNumber);
}

export function accountOf(state: State, token: string | undefined) {
  const id = state.sessions.get(token ?? '');
  return state.accounts.find((account) => account.id === id);
}

/** Lets a request through to its handler only with the token of an open session. */
export const signedIn = createMiddleware<SignedIn>(async (c, next) => {
  const token = c.req.header('x-user-token');
  const account = accountOf(c.var.state, token);
  if (!token || !account) {
    return refuse(c, 'セッションの有効期限が切れました。もう一度ログインしてください。');
  }
  c.set('account', account);
  c.set('token', token);
  await next();
});

/** The member of the account that the path names. */
export function patientOf(c: Context<SignedIn>) {
  return c.var.account.patients.find(({ id }) => id === Number(c.req.param('id')));
}

export function openSession(state: State, account: Account) {
  const token = randomUUID();
  state.sessions.set(token, account.id);
  return userRecord(state, account, token);
}

export function userRecord({ residents }: State, account: Account, token: string) {
  const { company } = account;
  return {
    id: account.id,
    authentication_token: token,
    email: account.email,
    patients: account.patients.map(({ id }) => ({ id })),
    is_user_sso: account.signsInThrough !== 'password',
    company_id: company?.id ?? null,
    company_detail: company && { company_code: company.company_code },
    super_city: null,
    sso_cities: cities.map(({ id, display_name }) => ({
      sso_city_id: id,
      sso_city_name: display_name,
      linked: residents.some(({ cityId, accountId }) => cityId === id && accountId === account.id),
    })),
  };
}

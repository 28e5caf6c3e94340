import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { Env } from './env';
import { refuse } from './envelope';
import { seedAccounts, type Account } from './seeds/accounts';
import { cities, seedResidents, superCityWith } from './seeds/cities';
import { seedFamilies } from './seeds/families';
import { remember, type State } from './state';

export interface SignedIn extends Env {
  Variables: Env['Variables'] & { account: Account; token: string };
}

export const accountsIn = remember(() => [...seedAccounts(), ...seedFamilies()]);
/** Session tokens and the id of the account that each belongs to. */
export const sessionsIn = remember(() => new Map<string, number>());
export const residentsIn = remember(seedResidents);

export function findAccount(state: State, mobileNumber: string | undefined) {
  // Accounts that sign in through an identity provider have no number, and none finds them.
  return accountsIn(state).find((account) => mobileNumber && account.mobileNumber === mobileNumber);
}

export function emailTaken(state: State, email: string) {
  return accountsIn(state).some((account) => account.email.toLowerCase() === email.toLowerCase());
}

export const usedEmail = 'こちらのメールアドレスは既に登録されています。';

export function accountOf(state: State, token: string | undefined) {
  const id = sessionsIn(state).get(token ?? '');
  return accountsIn(state).find((account) => account.id === id);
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

/** The member of the account that the path names, or the one of another id. */
export function patientOf(c: Context<SignedIn>, id = c.req.param('id')) {
  return c.var.account.patients.find((patient) => patient.id === Number(id));
}

export const unknownPatient = 'ユーザーが見つかりません。';

export function openSession(state: State, account: Account) {
  const token = randomUUID();
  sessionsIn(state).set(token, account.id);
  return userRecord(state, account, token);
}

export function userRecord(state: State, account: Account, token: string) {
  const { company } = account;
  return {
    id: account.id,
    authentication_token: token,
    email: account.email,
    patients: account.patients.map(({ id }) => ({ id })),
    is_user_sso: account.signsInThrough !== 'password',
    company_id: company?.id ?? null,
    company_detail: company && { company_code: company.company_code },
    super_city: superCityWith(account.super_city_id),
    sso_cities: cities.map(({ id, display_name }) => ({
      sso_city_id: id,
      sso_city_name: display_name,
      linked: residentsIn(state).some(({ cityId, accountId }) => cityId === id && accountId === account.id),
    })),
  };
}

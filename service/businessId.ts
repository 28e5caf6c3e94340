import { createHash, randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import type { Env } from './env';
import { formOf, ok, refuse } from './envelope';
import { identityPage, isAppAddress, withQuery } from './identityPage';
import { newAccount, newPatient } from './seeds/accounts';
import { companyOf, staff } from './seeds/companies';
import { accountsIn, emailTaken, openSession, usedEmail } from './session';
import { nextId, remember } from './state';

interface BusinessGrant {
  email: string;
  /** The PKCE challenge of a code; a token has none. */
  challenge?: string;
}

/** What the business providers' codes and tokens stand for. */
const businessGrantsIn = remember(() => new Map<string, BusinessGrant>());

/** Sign-in with a business address: the main server's side. */
export const businessId = new Hono<Env>()
  .get('/validate_domain', (c) => {
    const company = companyOf(c.req.query('email') ?? '');
    return company
      ? ok(c, { provider_name: company.provider })
      : refuse(c, '入力されたメールドメインはSSO対応されていません。');
  })
  .get('/check_user', (c) => {
    const email = emailOf(c);
    const company = companyOf(email ?? '');
    if (!email || !company) return refuse(c, '認証に失敗しました。もう一度お試しください。', 401);
    const provider = { company_id: company.id, company_type: company.kind };
    const account = accountsIn(c.var.state).find((one) => one.email === email);
    return account
      ? ok(c, { user: openSession(c.var.state, account), provider })
      : c.json({ status: 0, result: { provider } });
  })
  .post('/user_ssos', async (c) => {
    const email = emailOf(c);
    const company = companyOf(email ?? '');
    if (!email || !company) return refuse(c, '認証に失敗しました。もう一度お試しください。', 401);
    const { state } = c.var;
    if (emailTaken(state, email)) return refuse(c, usedEmail);
    const field = await formOf(c);
    const owner = newPatient(nextId(state), {
      first_name: field('first_name'),
      last_name: field('last_name'),
      gender: Number(field('gender')),
      date_of_birth: field('date_of_birth'),
      email,
    });
    const account = newAccount(nextId(state), [owner], {
      email,
      signsInThrough: 'business',
      isVelto: company.name === 'Velto',
      company,
    });
    accountsIn(state).push(account);
    return ok(c, { user: openSession(state, account) });
  });

function emailOf(c: Context<Env>) {
  const grant = businessGrantsIn(c.var.state).get(c.req.header('access-token') ?? '');
  return grant?.challenge === undefined ? grant?.email : undefined;
}

const endpoints = {
  google: { title: 'Google', authorize: '/google/o/oauth2/auth', token: '/google/o/oauth2/token' },
  microsoft: {
    title: 'Microsoft',
    authorize: '/microsoft/common/oauth2/v2.0/authorize',
    token: '/microsoft/common/oauth2/v2.0/token',
  },
};

/** The business providers' own pages: an authorization page and a token endpoint each. */
export const businessPages = new Hono<Env>().get('/google/.well-known/openid-configuration', (c) => {
  const issuer = `${new URL(c.req.url).origin}/id`;
  return c.json({
    issuer: `${issuer}/google`,
    authorization_endpoint: issuer + endpoints.google.authorize,
    token_endpoint: issuer + endpoints.google.token,
  });
});

for (const [provider, { title, authorize, token }] of Object.entries(endpoints)) {
  businessPages.get(authorize, (c) => {
    const { redirect_uri, state = '', code_challenge = '' } = c.req.query();
    if (!isAppAddress(redirect_uri)) return c.text('Unknown redirect address', 400);
    const buttons = staff
      .filter(({ email }) => companyOf(email)?.provider === provider)
      .map(({ name, email }) => {
        const code = randomUUID();
        businessGrantsIn(c.var.state).set(code, { email, challenge: code_challenge });
        return { label: name, note: email, callbackUrl: withQuery(redirect_uri, { state, code }) };
      });
    return identityPage(c, { title: `${title} アカウント`, text: 'アカウントを選んでください。', buttons });
  });

  businessPages.post(token, async (c) => {
    const field = await formOf(c);
    const businessGrants = businessGrantsIn(c.var.state);
    const grant = businessGrants.get(field('code'));
    businessGrants.delete(field('code'));
    const proof = createHash('sha256').update(field('code_verifier')).digest('base64url');
    if (grant?.challenge === undefined || (grant.challenge && grant.challenge !== proof)) {
      return c.json({ error: 'invalid_grant' }, 400);
    }
    const issued = randomUUID();
    businessGrants.set(issued, { email: grant.email });
    return c.json({ token_type: 'Bearer', access_token: issued, id_token: issued, expires_in: 3600 });
  });
}

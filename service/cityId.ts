import { randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import type { Env } from './env';
import { bodyOf, plain, refuse } from './envelope';
import { identityPage, isAppAddress, withQuery } from './identityPage';
import { newAccount, newPatient } from './seeds/accounts';
import { cities, type Resident } from './seeds/cities';
import { accountOf, accountsIn, emailTaken, openSession, residentsIn, usedEmail } from './session';
import { nextId, remember } from './state';

const expired = 'ログインの有効期限が切れました。もう一度お試しください。';

/** What a municipal provider's authorization code stands for. */
const cityGrantsIn = remember(() => new Map<string, { uniq_id: string; state: string }>());
/** Whom a round trip to a municipal provider has named, by its sign-in state. */
const cityTripsIn = remember(() => new Map<string, string>());

/** The sign-in server's side of a municipal identity. */
export const cityId = new Hono<Env>()
  .get('/sso_cities', (c) => plain(c, cities))
  .get('/sso_cities/:id/url', (c) => {
    const { origin } = new URL(c.req.url);
    return cities.some(({ id }) => id === Number(c.req.param('id')))
      ? plain(c, { type: c.req.query('type'), url: `${origin}/id/city/${c.req.param('id')}/authorize` })
      : refuse(c, '自治体が見つかりません。');
  })
  .post('/sso_cities/:id/auth', (c) => {
    const { state: asked = '', code = '' } = c.req.query();
    const grant = cityGrantsIn(c.var.state).get(code);
    const resident = residentsIn(c.var.state).find(({ uniq_id }) => uniq_id === grant?.uniq_id);
    if (!resident || asked.replace(/^(login|link):/, '') !== grant?.state) {
      return c.json({ status: 0, error: expired });
    }
    cityGrantsIn(c.var.state).delete(code);
    cityTripsIn(c.var.state).set(asked, resident.uniq_id);
    return outcome(c, asked, resident);
  })
  .get('/sso_cities/:id/users/retrieve', (c) => {
    const asked = c.req.query('state') ?? '';
    const uniq_id = cityTripsIn(c.var.state).get(asked);
    const resident = residentsIn(c.var.state).find((one) => one.uniq_id === uniq_id);
    return resident ? outcome(c, asked, resident) : refuse(c, expired);
  })
  .post('/users', async (c) => {
    const form = await bodyOf<Resident>(c);
    const { state } = c.var;
    const resident = residentsIn(state).find(({ uniq_id }) => uniq_id === form.uniq_id);
    if (!resident?.optedIn || resident.accountId) return refuse(c, 'この自治体IDでは登録できません。');
    const { first_name, last_name, date_of_birth, email = '' } = form;
    if (!first_name || !last_name || !date_of_birth) return refuse(c, '入力内容をご確認ください。');
    if (email && emailTaken(state, email)) {
      return refuse(c, usedEmail);
    }
    const super_city_id = cities.find(({ id }) => id === resident.cityId)?.super_city_id;
    const person = {
      first_name,
      last_name,
      date_of_birth,
      email,
      gender: Number(form.gender),
      super_city_id,
    };
    const account = newAccount(nextId(state), [newPatient(nextId(state), person)], {
      super_city_id,
      email,
      signsInThrough: 'city',
    });
    accountsIn(state).push(account);
    resident.accountId = account.id;
    return plain(c, { user: openSession(state, account) });
  });

function outcome(c: Context<Env>, asked: string, resident: Resident) {
  const { state } = c.var;
  const owner = accountsIn(state).find(({ id }) => id === resident.accountId);
  const user_status = owner ? 'created' : 'not_created';
  if (!resident.optedIn) {
    const optin_url = `${new URL(c.req.url).origin}/id/city/optin?uniq_id=${resident.uniq_id}`;
    return plain(c, { optin_url }, { state: 'not_opted_in', user_status });
  }
  if (asked.startsWith('link:')) {
    const account = accountOf(state, c.req.header('x-user-token'));
    if (!account) return c.json({ status: 0, error: expired, message: expired });
    if (owner && owner !== account) return plain(c, {}, { state: 'opted_in', user_status });
    resident.accountId = account.id;
    return plain(c, {}, { state: 'linked', user_status: 'linked' });
  }
  if (owner) {
    const { authentication_token } = openSession(state, owner);
    return plain(c, { authentication_token }, { state: 'opted_in', user_status });
  }
  const { cityId: sso_city_id, optedIn, accountId, ...person } = resident;
  const super_city_id = cities.find(({ id }) => id === sso_city_id)?.super_city_id;
  const identity = { ...person, sub: person.uniq_id, sso_city_id, super_city_id };
  return plain(c, identity, { state: 'opted_in', user_status });
}

/** The municipal provider's own pages. */
export const cityPages = new Hono<Env>()
  .get('/:id{\\d+}/authorize', (c) => {
    const { redirect_uri, state = '' } = c.req.query();
    const city = cities.find(({ id }) => id === Number(c.req.param('id')));
    if (!city || !isAppAddress(redirect_uri)) return c.text('Unknown city or redirect address', 400);
    const buttons = residentsIn(c.var.state)
      .filter(({ cityId }) => cityId === city.id)
      .map(({ uniq_id, last_name, first_name, email }) => {
        const code = randomUUID();
        cityGrantsIn(c.var.state).set(code, { uniq_id, state });
        const callbackUrl = withQuery(redirect_uri, { state, code });
        return { label: `${last_name} ${first_name}`, note: email, callbackUrl };
      });
    return identityPage(c, {
      title: `${city.display_name} 自治体ID`,
      text: 'ログインする方を選んでください。',
      buttons,
    });
  })
  .get('/optin', (c) => {
    const { uniq_id, redirectUrl } = c.req.query();
    const resident = residentsIn(c.var.state).find((one) => one.uniq_id === uniq_id);
    if (!resident || !isAppAddress(redirectUrl)) return c.text('Unknown resident or redirect address', 400);
    return identityPage(c, {
      title: '情報提供への同意',
      text: `${resident.last_name} ${resident.first_name} さんの氏名、生年月日、性別、メールアドレスをTavroに提供します。`,
      buttons: [
        { label: '同意してTavroに戻る', callbackUrl: redirectUrl, tellFirst: `optin?uniq_id=${uniq_id}` },
      ],
    });
  })
  .post('/optin', (c) => {
    const resident = residentsIn(c.var.state).find(({ uniq_id }) => uniq_id === c.req.query('uniq_id'));
    if (resident) resident.optedIn = true;
    return c.json({});
  });

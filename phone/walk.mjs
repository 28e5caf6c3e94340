import assert from 'node:assert/strict';
import fs from 'node:fs';
import vm from 'node:vm';
import { todayInJapan } from '../app/helpers/dates.ts';
import { startService } from '../service/startService.ts';
import { Phone } from './phone.mjs';

const folder = 'dist/phone/_expo/static/js';

/** Before the day's first appointment: only what has yet to begin can be booked. */
export const morning = new Date(`${todayInJapan()}T07:00:00+09:00`);

/**
 * Walks a road through the built apps of both systems, each with a phone and a local service of its own. The app's log
 * must stay empty.
 */
export async function walk(road, options) {
  try {
    await Promise.all(
      (process.env.PHONE ?? 'android ios').split(' ').map((system) => walkOn(system, road, options)),
    );
  } catch (error) {
    console.error(error);
    process.exit(1);
  }
  process.exit();
}

async function walkOn(system, road, options) {
  const [filename] = fs.readdirSync(`${folder}/${system}`);
  const bundle = new vm.Script(fs.readFileSync(`${folder}/${system}/${filename}`, 'utf8'), { filename });
  const service = await startService();
  const reach = (url) => url.replace('http://10.0.2.2:4010', service.url);
  if (options?.now) await setState(service, { now: options.now });
  const phone = new Phone({ system, bundle, reach, ...options });
  try {
    await road(phone, service);
    assert.deepEqual(phone.errors, []);
  } catch (cause) {
    throw new Error(`On ${system}`, { cause });
  }
}

/** Signs in with the demo account or another one; the home then asks for the position. */
export async function signIn(phone, mobileNumber = '09012345678', password = 'Tavro12345') {
  await phone.press('ログイン');
  await phone.type('電話番号', mobileNumber);
  await phone.press('次へ');
  await phone.type('パスワード', password);
  await phone.press('ログイン');
}

/** Leaves the account, of which no file may stay on the phone. */
export async function signOut(phone) {
  phone.navigation.navigate('Profile');
  await phone.press('ログアウト');
  await phone.answer('ログアウト');
  await phone.see('ログイン');
  assert.deepEqual([...phone.files], []);
}

/** As `POST /dev/state` of the service takes it. */
export const setState = (service, state) =>
  fetch(`${service.url}/dev/state`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(state),
  });

/** The bodies of the requests that changed something under a path with this ending, the oldest first. */
export async function sentTo(service, ending) {
  const requests = await (await fetch(`${service.url}/dev/requests`)).json();
  return requests
    .filter(({ method, path }) => method !== 'GET' && path.split('?')[0].endsWith(ending))
    .map(({ body }) => body);
}

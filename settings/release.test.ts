import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { foreignSettings, neededBy, settingFaults } from './release';

const read = (file: string) => readFileSync(join(__dirname, '..', file), 'utf8');
const shortName = (name: string) => name.replace('EXPO_PUBLIC_', '');

test('the guide lists every setting, and who needs it', () => {
  const used = ['settings/index.ts', 'app.config.ts', 'scripts/release.mjs'].flatMap((file) =>
    [...read(file).matchAll(/process\.env\.([A-Z_]+)/g)].map(([, name]) => name!),
  );
  const names = new Set([...used, ...Object.keys(neededBy)].filter((name) => name !== 'NODE_ENV'));
  const expected = [...names].map((name) => [shortName(name), neededBy[name] ?? 'none']);

  const listed = read('settings/README.md')
    .split('\n')
    .filter((line) => /^\|.*`/.test(line))
    .flatMap((line) => {
      const [, cell, , , needed] = line.split('|').map((text) => text.trim());
      const who = { yes: 'all', no: 'none' }[needed!] ?? needed;
      return [...cell!.matchAll(/`(\w+)`/g)].map(([, name]) => [name, who]);
    });
  expect(listed.sort()).toEqual(expected.sort());
});

const complete = Object.fromEntries(Object.keys(neededBy).map((name) => [name, 'https://host.example']));
const release = { ...complete, EXPO_PUBLIC_ATTRIBUTION_EVENTS: '{"sign_up": "abc"}', RELEASE_SYSTEM: 'ios' };
const noAndroid = { MAPS_KEY_ANDROID: '', ANDROID_KEYSTORE: '', EXPO_PUBLIC_MAP_TILES_URL: '' };

test.each<[string, Record<string, string | undefined>, string[]]>([
  ['a whole iOS release', { ...release, ...noAndroid, EXPO_PUBLIC_API_STAGING: '' }, []],
  ['no client of the municipal ID', { ...release, EXPO_PUBLIC_CITY_ID_CLIENT_PRODUCTION: '' }, ['CITY_ID']],
  ['a host without its scheme', { ...release, EXPO_PUBLIC_API_PRODUCTION: 'api.example' }, ['"api.example"']],
  ['an unencrypted host', { ...release, EXPO_PUBLIC_API_PRODUCTION: 'http://api.example' }, ['https://']],
  ['a server with a path', { ...release, EXPO_PUBLIC_API_PRODUCTION: 'https://api.example/v9' }, ['no path']],
  ['broken JSON', { ...release, EXPO_PUBLIC_ATTRIBUTION_EVENTS: "{'a': 'b'}" }, ['ATTRIBUTION_EVENTS']],
  ['an unknown channel', { ...release, EXPO_PUBLIC_RELEASE_CHANNEL: 'prod' }, ['"prod"']],
  ['a release for developers', { ...release, EXPO_PUBLIC_RELEASE_CHANNEL: 'development' }, ['"development"']],
  [
    'a staging release without its server',
    { ...release, EXPO_PUBLIC_RELEASE_CHANNEL: 'staging', EXPO_PUBLIC_API_STAGING: '' },
    ['API_STAGING'],
  ],
  ["a developer's build", { EXPO_PUBLIC_RELEASE_CHANNEL: 'development' }, []],
  ['a build for the local service', { EXPO_PUBLIC_SERVICE_URL: '' }, []],
])('the settings of %s', (_, env, faults) => {
  expect(settingFaults(env)).toEqual(faults.map((fault) => expect.stringContaining(fault)));
});

test('a release is given nothing that only others need', () => {
  const foreign = foreignSettings('web', 'production');
  expect(foreign).toEqual(
    expect.arrayContaining(['EXPO_PUBLIC_API_STAGING', 'EXPO_PUBLIC_PAYMENT_KEY_LIVE', 'ANDROID_KEYSTORE']),
  );
  expect(foreign).not.toContain('EXPO_PUBLIC_MAP_TILES_URL');
  expect(foreignSettings('android', 'staging')).not.toContain('EXPO_PUBLIC_API_STAGING');
  const rest = Object.fromEntries(Object.entries(release).filter(([name]) => !foreign.includes(name)));
  expect(settingFaults({ ...rest, RELEASE_SYSTEM: 'web' })).toEqual([]);
});

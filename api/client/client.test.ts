import { http, HttpError } from '@/platform/http';
import { appio } from './appio';
import { BaseAPI } from './BaseAPI';
import { bodyOnly, del, get, path, post, type Call } from './call';
import { onChange } from './changes';
import { describe as describeCall } from './describe';
import { factory } from './factory';

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), http: jest.fn() }));
const sent = jest.mocked(http);

beforeEach(() => {
  sent.mockReset().mockResolvedValue({ status: 200, headers: {}, data: { status: 1 } });
});

test.each<[string, Call, string]>([
  ['values stay in their place of the path', get(path`/a/${'b/c d'}/${0}?x`), '/a/b%2Fc%20d/0?x'],
  [
    'only what a rule lets through, in order',
    get('/a', {
      query: [
        ['always', undefined],
        ['given', undefined, 'given'],
        ['null', null, 'given'],
        ['set', null, 'set'],
        ['zero', 0, 'set'],
        ['truthy', 0, 'truthy'],
      ],
    }),
    '/a?always=&null=&zero=0',
  ],
  [
    'a list repeats its key, an empty one adds nothing',
    get('/a', {
      query: [
        ['ids[]', [3, 5]],
        ['none[]', []],
      ],
    }),
    '/a?ids%5B%5D=3&ids%5B%5D=5',
  ],
  [
    'text, dates and truth values',
    get('/a', {
      query: [
        ['search', "頭 & (it's)*!~"],
        ['at', new Date(0)],
        ['on', false],
      ],
    }),
    '/a?search=%E9%A0%AD%20%26%20%28it%27s%29%2A%21~&at=1970-01-01T00%3A00%3A00.000Z&on=false',
  ],
  ['no query, no question mark', get('/a', { query: [['b', undefined, 'given']] }), '/a'],
])('URL: %s', (_, call, url) => {
  expect(describeCall('a', call).url).toBe(url);
});

test('bodies: JSON with its type, an absent one as {}, text and forms as they are', () => {
  const form = new FormData();
  const options = (body: Call['body']) => describeCall('a', post('/a', { body, repeats: true })).options;
  expect(options({ json: { a: 1, b: undefined, c: null } })).toEqual({
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    data: '{"a":1,"c":null}',
  });
  expect(options({ json: undefined }).data).toBe('{}');
  expect(options({ json: null }).data).toBe('null');
  expect(options({ json: 'a' }).data).toBe('"a"');
  expect(options({ text: '' })).toEqual({ method: 'POST', headers: {}, data: '' });
  expect(options({ form })).toEqual({ method: 'POST', headers: {}, data: form });
  expect(options(undefined)).toEqual({ method: 'POST', headers: {} });
});

test('options of one call are laid over those of the settings, and these over the call', () => {
  const call = post('/a', {
    query: [['b', 1]],
    headers: { A: 1, B: 1, C: 1, D: null },
    body: { json: 'text' },
    repeats: true,
  });
  const settings = { baseOptions: { headers: { B: '2', C: '2' }, responseType: 'text' as const } };
  const options = {
    method: 'PUT',
    headers: { C: '3', 'Content-Type': 'text/plain' },
    query: { c: 'd', b: 2 },
  };
  expect(describeCall('a', call, settings, options)).toEqual({
    url: '/a?b=2&c=d',
    options: {
      method: 'PUT',
      headers: { A: '1', B: '2', C: '3', 'Content-Type': 'text/plain' },
      responseType: 'text',
      data: 'text',
    },
  });
});

const group = factory({
  read: (token: string | null | undefined, id?: number | null) =>
    get(path`users/${id}`, {
      need: [
        ['authorization', token],
        ['id', id, 'No id'],
      ],
    }),
  once: () => del('/once', { direct: true, repeats: true }),
  body: () => bodyOnly(get<{ status: number }>('/body')),
})({}, 'https://host/v9/');

test('a missing argument rejects, the first in order, and sends nothing', async () => {
  await expect(group.read(null)).rejects.toMatchObject({
    name: 'RequiredError',
    field: 'authorization',
    message: 'Required parameter authorization was null or undefined when calling read.',
  });
  await expect(group.read('', null)).rejects.toMatchObject({ field: 'id', message: 'No id' });
  expect(sent).not.toHaveBeenCalled();
});

test('base and path are joined as they stand; only direct calls go past appio', async () => {
  const retried = jest.spyOn(appio, 'request');
  await expect(group.read('t', 0)).resolves.toMatchObject({ status: 200, data: { status: 1 } });
  await expect(group.body()).resolves.toEqual({ status: 1 });
  expect(retried).toHaveBeenCalledTimes(2);
  await group.once();
  expect(retried).toHaveBeenCalledTimes(2);
  expect(sent.mock.calls.map(([{ url }]) => url)).toEqual([
    'https://host/v9/users/0',
    'https://host/v9//body',
    'https://host/v9//once',
  ]);
});

test('whatever comes of a call that writes, what shows it is read anew; one marked so is sent once', async () => {
  const { pay, save } = factory({
    pay: () => post('/pay', { once: 'purchase' }),
    save: () => post('/save', { repeats: 'member' }),
  })({}, 'https://host');
  const read = jest.fn();
  const stop = onChange(['purchase', 'member'], read);
  await pay();
  await save();
  expect(read).toHaveBeenCalledTimes(2);

  // The lists are read anew first: the sender is told to look there.
  const failure = (status: number) =>
    new HttpError({ method: 'POST', url: '' }, '', '', { status, headers: {}, data: {} });
  for (const lost of [new Error('Network Error'), failure(504)]) {
    sent.mockRejectedValueOnce(lost);
    await expect(pay()).rejects.toMatchObject({ name: 'Unanswered', outcome: 'purchase' });
  }
  expect(read).toHaveBeenCalledTimes(4);
  for (const known of [failure(422), new HttpError({ method: 'POST', url: '' }, '', 'ERR_UNSENT')]) {
    sent.mockRejectedValueOnce(known);
    await expect(pay()).rejects.toBe(known);
  }
  expect(read).toHaveBeenCalledTimes(6);
  expect(sent).toHaveBeenCalledTimes(6);
  stop();
});

test.each(['.', '..'])('"%s" cannot lead out of its place in a path', (value) => {
  expect(() => path`/users/${value}/x`).toThrow(RangeError);
});

test("the settings' base URL replaces that of a class, not that of a factory", async () => {
  class Api extends BaseAPI {
    base = this.basePath;
  }
  expect(new Api({ basePath: 'https://other' }, 'https://host').base).toBe('https://other');
  expect(new Api({ basePath: '' }, 'https://host').base).toBe('https://host');
  await factory({ a: () => get('/a') })({ basePath: 'https://other' }, 'https://host').a();
  expect(sent.mock.calls[0]![0].url).toBe('https://host/a');
});

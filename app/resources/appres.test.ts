import { strToU8, zipSync } from 'fflate';
import type { HttpRequest } from '@/platform/http';

const mockHttp = jest.fn();
jest.mock('@/platform/http', () => ({
  ...jest.requireActual('@/platform/http'),
  http: (request: HttpRequest) => mockHttp(request),
}));

const pack = (url: string, files: Record<string, string> = {}) => {
  const members = { 'info.json': JSON.stringify({ start_file: url }), ...files };
  return zipSync(Object.fromEntries(Object.entries(members).map(([name, text]) => [name, strToU8(text)])));
};

beforeEach(() => jest.useFakeTimers());

/** Starts the app's pack afresh, as a new process would, against the addresses that answer. */
async function start(answers: Record<string, unknown>) {
  jest.resetModules();
  const { appconf } = await import('@/api/client/appconf');
  const { appres } = await import('./appres');
  Object.assign(appconf, { url_common_start_info: 'info', retry_interval: [], url_ulog: '' });
  mockHttp.mockReset().mockImplementation(async ({ url }: HttpRequest) => {
    if (!(url in answers)) throw new Error('Network Error');
    return { status: 200, headers: {}, data: await answers[url] };
  });
  await appres.async_update_start_package();
  const asked = mockHttp.mock.calls.map(([{ url }]) => url);
  return { appres, appconf, asked };
}

const first = pack('v1', { 'jp/docs/privacy.html': '一', 'config.json': '{"mode_name":"one"}' });
const second = pack('v2', { 'jp/docs/privacy.html': '二' });

test('a pack is downloaded once, replaced by a newer one, and serves as long as that is out of reach', async () => {
  const steps: [answers: Record<string, unknown>, asked: string[], privacy: string | undefined][] = [
    [{}, ['info'], undefined],
    [{ info: { start_file: 'v1' }, v1: first }, ['info', 'v1'], '一'],
    [{ info: { start_file: 'v1' } }, ['info'], '一'],
    [{}, ['info'], '一'],
    [{ info: { start_file: 'v2' } }, ['info', 'v2'], '一'],
    [{ info: { start_file: 'v2' }, v2: second }, ['info', 'v2'], '二'],
    [{ info: { start_file: 'v2' } }, ['info'], '二'],
  ];
  for (const [answers, expected, privacy] of steps) {
    const { appres, asked } = await start(answers);
    expect(asked).toEqual(expected);
    expect(await appres.load_text('docs/privacy.html')).toBe(privacy);
  }
});

test('a silent network keeps nobody waiting who has a copy', async () => {
  await start({ info: { start_file: 'v1' }, v1: first });
  const opened = start({ info: new Promise(() => {}) });
  await jest.advanceTimersByTimeAsync(5000);
  const { appres } = await opened;
  expect(await appres.load_text('docs/privacy.html')).toBe('一');
});

test('the configuration is overlaid; a broken member stops none of the others', async () => {
  const broken = pack('v3', {
    'flags.json': '{',
    'config.json': '{"retry_interval":[7]}',
    'urltbl.tsv': 'jp/a\tfar\textra\njp/b\n\tfar',
  });
  const { appres, appconf } = await start({ info: { start_file: 'v3' }, v3: broken, far: { a: 1 } });
  expect(appconf.retry_interval).toEqual([7]);
  expect(await appres.load_text('a')).toBeUndefined();
  expect(await appres.load_obj('a')).toEqual({ a: 1 });
});

test('a full device store does not stop the start', async () => {
  const store = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('QuotaExceededError');
  });
  const { appres } = await start({ info: { start_file: 'v4' }, v4: pack('v4', { 'jp/a': '四' }) });
  expect(await appres.load_text('a')).toBe('四');
  store.mockRestore();
});

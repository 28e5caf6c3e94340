import { http, HttpError, type HttpRequest } from '@/platform/http';
import { appconf } from './appconf';
import { appio } from './appio';
import { set_patientId } from './netErrorLog';

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), http: jest.fn() }));
const send = jest.mocked(http);

const answer = { status: 200, headers: {}, data: 'late' };
const failure = (request: HttpRequest) =>
  new HttpError(request, 'Request failed', 'ERR_BAD_RESPONSE', { status: 500, headers: {}, data: {} });

beforeEach(() => {
  jest.useFakeTimers();
  send.mockReset();
  Object.assign(appconf, { retry_interval: [100, 200], url_ulog: 'https://log', send_debug_info: true });
});

test('a request is repeated after each delay until it succeeds', async () => {
  const request = { method: 'POST', url: 'https://host/a' };
  send.mockRejectedValueOnce(failure(request)).mockResolvedValueOnce(answer);
  const reply = appio.request(request);
  await jest.advanceTimersByTimeAsync(99);
  expect(send).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(await reply).toBe(answer);
  await jest.runAllTimersAsync();
  expect(send).toHaveBeenCalledTimes(2);
});

test('requests that fail for good are logged together, without the secrets of their addresses', async () => {
  set_patientId(123);
  const urls = ['https://host/auth?code=c1&auth_id=12&page=2&search=%E7%97%94', 'https://host/b'];
  send.mockImplementation(async (request) => {
    if (request.url.startsWith('https://host')) throw failure(request);
    return answer;
  });
  const requests = Promise.allSettled(urls.map((url) => appio.request({ method: 'GET', url })));
  await jest.advanceTimersByTimeAsync(300);
  expect((await requests).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect(send).toHaveBeenCalledTimes(6);

  await jest.advanceTimersByTimeAsync(5000);
  expect(send).toHaveBeenCalledTimes(7);
  const log = send.mock.lastCall![0];
  expect(log.url).toBe('https://log/organization/android/rel/123/neterr');
  const masked = 'https://host/auth?code=***&auth_id=***&page=2&search=***';
  const error = { message: 'Request failed', code: 'ERR_BAD_RESPONSE', method: 'GET', status: 500 };
  expect(JSON.parse(log.data as string)).toEqual([
    { url: masked, error: { ...error, url: masked } },
    { url: urls[1], error: { ...error, url: urls[1] } },
  ]);
});

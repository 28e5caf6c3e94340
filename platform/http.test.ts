import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { inspect } from 'node:util';
import { http, isUploading } from './http';

type Received = { url?: string; type?: string; body: string };
const received: Received[] = [];

const server = createServer(async (request, response) => {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Headers', 'content-type');
  if (request.method === 'OPTIONS') {
    response.statusCode = request.url === '/unasked' ? 405 : 200;
    return response.end();
  }
  received.push({ url: request.url, type: request.headers['content-type'], body: await text(request) });
  if (request.url?.includes('silent')) return;
  response.statusCode = request.url?.includes('refused') ? 422 : 200;
  response.end(request.url?.includes('page') ? '<p>' : '{"status":0}');
});

async function text(request: IncomingMessage) {
  let body = '';
  for await (const chunk of request) body += chunk;
  return body;
}

let base: string;
beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

test('addresses and bodies reach the server as they were given', async () => {
  const form = new FormData();
  form.append('patient[name]', '山田 花子');
  const path = '/v9//points?conten&id[]=1&name=%E5%B1%B1+x';

  await http({ method: 'GET', url: base + path });
  await http({
    method: 'POST',
    url: base,
    data: 'a=1&b=',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
  });
  await http({ method: 'POST', url: base, data: form, headers: { 'Content-Type': 'multipart/form-data' } });
  await http({ method: 'POST', url: base });
  await http({ method: 'POST', url: `${base}/unasked`, data: form });

  expect(received[0]).toEqual({ url: path, type: undefined, body: '' });
  expect(received[1]).toMatchObject({ type: 'application/x-www-form-urlencoded', body: 'a=1&b=' });
  const boundary = received[2]!.type?.match(/^multipart\/form-data; ?boundary=(.+)$/)?.[1];
  expect(received[2]!.body).toContain(`${boundary}\r\nContent-Disposition: form-data; name="patient[name]"`);
  expect(received[3]).toMatchObject({ type: undefined, body: '' });
});

test('a failure tells the request and the answer', async () => {
  const refused = `${base}/refused`;
  await expect(http({ method: 'GET', url: refused })).rejects.toMatchObject({
    method: 'GET',
    url: refused,
    response: { status: 422, data: { status: 0 } },
  });
  const page = { method: 'GET', url: `${base}/page` };
  await expect(http({ ...page, responseType: 'json' })).rejects.toThrow();
  await expect(http(page)).rejects.toMatchObject({ code: 'ERR_BAD_RESPONSE', response: undefined });
  expect(await http({ ...page, responseType: 'text' })).toMatchObject({ status: 200, data: '<p>' });
});

test('a printed failure keeps address and answer to itself', async () => {
  const error = await http({ method: 'GET', url: `${base}/refused?search=secret` }).catch((e: unknown) => e);
  expect(inspect(error)).toContain('422');
  expect(inspect(error)).not.toMatch(/secret|data:/);
});

test('a server that takes the connection and stays silent is given up, a form only once it no longer moves on', async () => {
  const property = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout')!;
  jest.spyOn(XMLHttpRequest.prototype, 'timeout', 'set').mockImplementation(function (this: XMLHttpRequest) {
    property.set!.call(this, 50);
  });
  const silent = { method: 'POST', url: `${base}/silent` };
  const givenUp = { code: 'ECONNABORTED', response: undefined };
  await expect(http(silent)).rejects.toMatchObject(givenUp);

  jest.useFakeTimers();
  const sent = jest.spyOn(XMLHttpRequest.prototype, 'send');
  const onEnd = jest.fn();
  const form = http({ ...silent, headers: {}, data: new FormData() }).catch(onEnd);
  const { upload } = sent.mock.contexts[0] as XMLHttpRequest;
  for (let part = 0; part < 3; part++) {
    await jest.advanceTimersByTimeAsync(50_000);
    upload.dispatchEvent(new ProgressEvent('progress'));
  }
  // At 128 kbit/s a photo that the system has taken needs almost two minutes more.
  upload.dispatchEvent(new ProgressEvent('progress', { loaded: 1_500_000 }));
  await jest.advanceTimersByTimeAsync(110_000);
  expect(onEnd).not.toHaveBeenCalled();
  expect(isUploading()).toBe(true);
  await jest.advanceTimersByTimeAsync(100_000);
  await form;
  expect(onEnd).toHaveBeenCalledWith(expect.objectContaining(givenUp));
  expect(isUploading()).toBe(false);
  jest.useRealTimers();
});

test('what has never left is told apart from what may have arrived', async () => {
  const codeAfter = async (reason: string) => {
    jest.spyOn(XMLHttpRequest.prototype, 'responseText', 'get').mockReturnValueOnce(reason);
    jest.spyOn(XMLHttpRequest.prototype, 'send').mockImplementationOnce(function (this: XMLHttpRequest) {
      this.dispatchEvent(new ProgressEvent('error'));
    });
    return http({ method: 'POST', url: base }).catch(({ code }: { code?: string }) => code);
  };
  // As Android tells it
  expect(await codeAfter('timeout')).toBe('ECONNABORTED');
  expect(await codeAfter('unsent')).toBe('ERR_UNSENT');
  expect(await codeAfter('unexpected end of stream')).toBe('ERR_NETWORK');
  // As browsers do
  expect(await codeAfter('')).toBe('ERR_NETWORK');
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValueOnce(false).mockReturnValueOnce(false);
  expect(await codeAfter('')).toBe('ERR_UNSENT');
  // Too late for a browser without a network
  jest.spyOn(Date, 'now').mockReturnValueOnce(0);
  expect(await codeAfter('')).toBe('ERR_NETWORK');
});

import { spawn, type ChildProcess, type SpawnOptions } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { connect, createServer, type AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';

/** What the walks need of the browsers that Playwright doesn't drive as Debian has them. */
export interface Browser {
  open: (url: string) => Promise<void>;
  /** Runs a function in the page, whose last argument takes the answer; the browser waits for it up to 30 s. */
  run: <Args extends unknown[], Answer>(
    script: (...args: [...Args, done: (answer: Answer) => void]) => void,
    ...args: Args
  ) => Promise<Answer>;
  click: (element: PageElement) => Promise<void>;
  type: (element: PageElement, text: string) => Promise<void>;
  close: () => Promise<void>;
}
export type PageElement = Record<string, string>;

type Send = (command: keyof typeof commands, parameters: object, element?: string) => Promise<unknown>;

/** By the name that Firefox has for each command, the path under which WebKit takes the same. */
const commands = {
  NewSession: '',
  Navigate: '/url',
  ExecuteAsyncScript: '/execute/async',
  ElementClick: '/element/{id}/click',
  ElementSendKeys: '/element/{id}/value',
};

const idOf = (element: PageElement) => Object.values(element)[0];

const browserWith = (send: Send, close: Browser['close']): Browser => ({
  open: async (url) => void (await send('Navigate', { url })),
  run: (script, ...args) =>
    send('ExecuteAsyncScript', { script: `(${script}).apply(null, arguments)`, args }) as Promise<never>,
  click: async (element) => void (await send('ElementClick', {}, idOf(element))),
  type: async (element, text) => void (await send('ElementSendKeys', { text }, idOf(element))),
  close,
});

/** Starts a program that ends with the walks at the latest. */
function start(command: string, args: string[], options: SpawnOptions) {
  const program = spawn(command, args, { stdio: 'ignore', ...options });
  process.once('exit', () => program.kill());
  return program;
}

async function stop(program: ChildProcess) {
  const ended = once(program, 'exit');
  if (program.kill()) await ended;
}

/** Calls again until something answers. */
async function until<Answer>(ask: () => Answer | Promise<Answer>): Promise<Answer> {
  for (const end = Date.now() + 30_000; ; await new Promise((resolve) => setTimeout(resolve, 50))) {
    try {
      return await ask();
    } catch (error) {
      if (Date.now() > end) throw error;
    }
  }
}

/** Firefox takes its commands over a socket, each after its length. */
export async function openFirefox(): Promise<Browser> {
  const profile = mkdtempSync(path.join(tmpdir(), 'firefox-'));
  writeFileSync(path.join(profile, 'user.js'), 'user_pref("marionette.port", 0);');
  const firefox = start('firefox-esr', ['--headless', '--marionette', '--no-remote', '--profile', profile], {
    // It refuses a home that belongs to somebody else.
    env: { ...process.env, HOME: profile, MOZ_HEADLESS_WIDTH: '390', MOZ_HEADLESS_HEIGHT: '844' },
  });
  const port = await until(() => {
    const [written] = readFileSync(path.join(profile, 'MarionetteActivePort'), 'utf8').match(/\d+/) ?? [];
    if (!written) throw new Error('Firefox names no port');
    return Number(written);
  });
  const socket = connect(port, '127.0.0.1');
  let received = Buffer.alloc(0);
  let answer = (_message: unknown) => {};
  socket.on('data', (data) => {
    received = Buffer.concat([received, data]);
    const start = received.indexOf(':') + 1;
    const end = start + parseInt(received.toString('latin1', 0, start), 10);
    if (!start || received.length < end) return;
    const message = JSON.parse(received.toString('utf8', start, end));
    received = received.subarray(end);
    answer(message);
  });
  const next = () => new Promise<unknown>((resolve) => (answer = resolve));
  await next();
  const send: Send = async (command, parameters, id) => {
    const reply = next();
    const message = JSON.stringify([0, 0, `WebDriver:${command}`, { ...parameters, id }]);
    socket.write(`${Buffer.byteLength(message)}:${message}`);
    const [, , error, result] = (await reply) as [1, 0, { message: string } | null, { value: unknown }];
    if (error) throw new Error(error.message);
    return result.value;
  };
  await send('NewSession', {});
  return browserWith(send, async () => {
    socket.destroy();
    await stop(firefox);
    rmSync(profile, { recursive: true, force: true });
  });
}

/** The engine of Safari takes its commands over HTTP, and needs a screen: here one that nobody sees. */
export async function openWebKit(): Promise<Browser> {
  const screen = start('Xvfb', ['-displayfd', '1', '-screen', '0', '390x844x24'], {
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  const [display] = await once(screen.stdout!, 'data');
  const port = await freePort();
  const driver = start('WebKitWebDriver', [`--port=${port}`], {
    env: {
      ...process.env,
      DISPLAY: `:${String(display).trim()}`,
      // Its sandbox refuses to run for root.
      ...(process.getuid?.() === 0 && { WEBKIT_DISABLE_SANDBOX_THIS_IS_DANGEROUS: '1' }),
    },
  });
  const post = async (path: string, body: object) => {
    const reply = await fetch(`http://127.0.0.1:${port}/session${path}`, {
      method: 'POST',
      body: JSON.stringify(body),
    });
    const { value } = await reply.json();
    if (!reply.ok) throw new Error(value.message);
    return value;
  };
  const { sessionId } = await until(() => post('', { capabilities: {} }));
  await post(`/${sessionId}/window/rect`, { x: 0, y: 0, width: 390, height: 844 });
  const send: Send = (command, parameters, id = '') =>
    post(`/${sessionId}${commands[command].replace('{id}', id)}`, parameters);
  return browserWith(send, async () => {
    await fetch(`http://127.0.0.1:${port}/session/${sessionId}`, { method: 'DELETE' });
    await stop(driver);
    await stop(screen);
  });
}

async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  return port;
}

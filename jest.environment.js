const { createServer } = require('node:net');
const { TestEnvironment } = require('jest-environment-jsdom');

const missingInJsdom = [
  'fetch',
  'Headers',
  'Request',
  'Response',
  'ReadableStream',
  'TransformStream',
  'WritableStream',
  'CompressionStream',
  'TextDecoder',
  'TextEncoder',
  // jsdom has them, but Node.js takes for a request only signals of its own.
  'AbortController',
  'AbortSignal',
];

// A worker that frees its memory piece by piece takes so long to end that Jest reports it as stuck.
process.once('beforeExit', () => process.exit());

/** Keeps a free port from every other process until the local service takes it. */
function holdPort() {
  return new Promise((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => resolve(server));
  });
}

/** A browser beside which the local service can run (`service/localService.ts`), with an address for it. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    for (const name of missingInJsdom) this.global[name] = globalThis[name];
    // jsdom's own has no digests.
    Object.defineProperty(this.global, 'crypto', { value: globalThis.crypto });
    this.global.URL.canParse = URL.canParse;
    // jsdom forgets the time limit of a request that failed: it runs on until somebody aborts it.
    const sent = (this.sent = []);
    const { prototype } = this.global.XMLHttpRequest;
    const { send } = prototype;
    prototype.send = function (...body) {
      sent.push(this);
      return send.apply(this, body);
    };
    this.port = await holdPort();
    this.global.process.env.EXPO_PUBLIC_SERVICE_URL = `http://localhost:${this.port.address().port}`;
    this.global.releasePort = () => new Promise((resolve) => this.port.close(resolve));
  }
  async teardown() {
    this.port.close();
    // What the app begins once a test file has ended would keep the process alive.
    this.global.setTimeout = () => 0;
    this.global.setInterval = () => 0;
    this.sent.forEach((request) => request.abort());
    await super.teardown();
  }
};

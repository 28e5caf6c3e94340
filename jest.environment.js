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
];

function freePort() {
  return new Promise((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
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
    this.global.process.env.EXPO_PUBLIC_SERVICE_URL = `http://localhost:${await freePort()}`;
  }
  async teardown() {
    // What the app begins once a test file has ended would keep the process alive.
    this.global.setTimeout = () => 0;
    this.global.setInterval = () => 0;
    this.sent.forEach((request) => request.abort());
    await super.teardown();
  }
};

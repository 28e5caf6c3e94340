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
    this.global.process.env.EXPO_PUBLIC_SERVICE_URL = `http://localhost:${await freePort()}`;
  }
};

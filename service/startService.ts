import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createAdaptorServer } from '@hono/node-server';
import { createApp } from './app';
import type { State } from './state';

export interface RunningService {
  url: string;
  stop: () => Promise<void>;
}

/** Port 0 takes any free one, so that several instances run side by side, each with its own state. */
export function startService({
  port = 0,
  state,
}: { port?: number; state?: State } = {}): Promise<RunningService> {
  const server = createAdaptorServer({ fetch: createApp(state).fetch }) as Server;
  // A test that pauses finds its connection still open.
  server.keepAliveTimeout = 60_000;
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => {
      resolve({
        url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
        stop: () =>
          new Promise((stopped) => {
            server.close(() => stopped());
            server.closeAllConnections();
          }),
      });
    });
  });
}

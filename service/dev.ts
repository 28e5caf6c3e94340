import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { Env } from './app';
import { bodyOf } from './envelope';
import type { Failure } from './fail';
import { balanceOf, movePoints } from './points';
import { findAccount } from './session';
import { seed } from './state';

/** Calls for walks and for trying things by hand. They are not recorded. */
export function devCalls() {
  const listeners = new Set<(message: string) => void>();

  return new Hono<Env>()
    .post('/reset', (c) => {
      Object.assign(c.var.state, seed());
      return c.json({});
    })
    .get('/requests', (c) => c.json(c.var.state.requests))
    .post('/fail', async (c) => {
      const failure = await bodyOf<Failure>(c);
      if (!failure.path) return c.json({ message: 'path is missing' }, 400);
      c.var.state.failures.push({ ...failure, path: failure.path });
      return c.json({});
    })
    .post('/state', async (c) => {
      const { stopped, points, expired } = await bodyOf<{
        stopped: boolean;
        points: number;
        expired: boolean;
      }>(c);
      const state = c.var.state;
      if (stopped !== undefined) state.stopped = stopped;
      if (points !== undefined) {
        const demo = findAccount(state, '+819012345678')!;
        movePoints(demo, points - balanceOf(demo), '調整');
      }
      if (expired) state.sessions.clear();
      return c.json({});
    })
    .get('/events', (c) => c.json(c.var.state.events))
    .post('/events', async (c) => {
      c.var.state.events.push(await bodyOf(c));
      return c.json({});
    })
    .post('/push', async (c) => {
      const message = JSON.stringify(await bodyOf(c));
      listeners.forEach((send) => send(message));
      return c.json({ delivered: listeners.size });
    })
    .get('/push/stream', (c) =>
      streamSSE(c, async (stream) => {
        const send = (data: string) => void stream.writeSSE({ data });
        listeners.add(send);
        // A first comment line tells the browser at once that the stream is open.
        await stream.write(':\n\n');
        await new Promise<void>((closed) => stream.onAbort(closed));
        listeners.delete(send);
      }),
    );
}

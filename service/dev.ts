import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import { enterTestResults } from './checkPCR';
import { answerNewest } from './consultations';
import { redeemCoupon } from './coupons';
import type { Env } from './env';
import { bodyOf } from './envelope';
import { failuresIn, type Failure } from './fail';
import { clockIn } from './japanTime';
import { saveCard } from './onlineCare';
import { balanceOf, movePoints } from './points';
import { requestsIn } from './record';
import { findAccount, sessionsIn } from './session';
import { maintenanceIn } from './start';
import { remember, type State } from './state';

const eventsIn = remember((): object[] => []);

const demoNumber = '+819012345678';

/** What `POST /dev/state` changes, by the names in its body. */
const switches: Record<string, (state: State, value: unknown) => void> = {
  stopped: (state, value) => void (maintenanceIn(state).isStopped = !!value),
  points: (state, value) => {
    const demo = findAccount(state, demoNumber)!;
    movePoints(demo, Number(value) - balanceOf(demo), '調整');
  },
  membership: (state, value) => {
    const { membership } = findAccount(state, demoNumber)!;
    if (membership) membership.status = Number(value);
  },
  answer: (state) => answerNewest(state),
  expired: (state) => sessionsIn(state).clear(),
  now: (state, value) => void (clockIn(state).ahead = Date.parse(String(value)) - Date.now()),
  testResult: (state, value) => enterTestResults(state, Number(value)),
};

/** Calls for walks and for trying things by hand. They are not recorded. */
export function devCalls() {
  const listeners = new Set<(message: string) => void>();

  return new Hono<Env>()
    .post('/reset', (c) => {
      c.var.state.clear();
      return c.json({});
    })
    .get('/requests', (c) => c.json(requestsIn(c.var.state)))
    .post('/fail', async (c) => {
      const failure = await bodyOf<Failure>(c);
      if (!failure.path) return c.json({ message: 'path is missing' }, 400);
      failuresIn(c.var.state).push({ ...failure, path: failure.path });
      return c.json({});
    })
    .post('/state', async (c) => {
      for (const [name, value] of Object.entries(await bodyOf(c))) {
        const change = switches[name];
        if (!change) return c.json({ message: `There is no switch "${name}"` }, 400);
        change(c.var.state, value);
      }
      return c.json({});
    })
    .post('/cards', async (c) => {
      const { setupIntent } = await bodyOf<{ setupIntent: string }>(c);
      return saveCard(c.var.state, setupIntent)
        ? c.json({})
        : c.json({ message: 'There is no such setupIntent' }, 400);
    })
    .get('/events', (c) => c.json(eventsIn(c.var.state)))
    .post('/events', async (c) => {
      eventsIn(c.var.state).push(await bodyOf(c));
      return c.json({});
    })
    .post('/push', async (c) => {
      const data = await bodyOf<{ type: string; coupon_id: string }>(c);
      if (data.type === 'Coupon_Used') redeemCoupon(c.var.state, Number(data.coupon_id));
      const message = JSON.stringify(data);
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

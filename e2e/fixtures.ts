import { expect, test as base, type Page } from '@playwright/test';
import type { Failure } from '../service/fail';
import type { RecordedRequest } from '../service/record';
import { startService, type RunningService } from '../service/startService';
import { openSession, type Credentials } from './openSession';

export { expect };

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** For the page and the service it is today's early morning in Japan, before the first appointment and within the schools' hours. */
export async function beginDay(page: Page) {
  const today = new Intl.DateTimeFormat('sv-SE', { timeZone: 'Asia/Tokyo' }).format();
  const time = `${today}T07:00:00+09:00`;
  await page.clock.install({ time });
  await page.request.post('/dev/state', { data: { now: time } });
}

interface Helpers {
  /** Opens the app with a session of the demo account or of another one, past the sign-in screens. */
  signIn: (credentials?: Credentials) => Promise<void>;
  /** The requests since the test began; with an ending ("/consultations"), those whose path ends so. */
  requests: (ending?: string) => Promise<RecordedRequest[]>;
  /** Lets the next `times` matching requests fail; every one when `times` is left out. */
  fail: (failure: Failure) => Promise<void>;
  /** Delivers a push message to the open app, waiting until the app listens. */
  push: (message: Record<string, string>) => Promise<void>;
  /** Changes the service's state, as `POST /dev/state` does. */
  setState: (change: object) => Promise<void>;
}

/**
 * Each worker has a service of its own, which serves the web app of `npm run build:web`.
 * It is reset before each test, and `page` stands on the app's first screen.
 */
export const test = base.extend<Helpers, { service: RunningService }>({
  service: [
    // eslint-disable-next-line no-empty-pattern -- Playwright reads the names of the fixtures from it
    async ({}, provide) => {
      const service = await startService();
      await provide(service);
      await service.stop();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ service }, provide) => provide(service.url),
  page: async ({ page, request }, provide) => {
    await request.post('/dev/reset');
    const reply = await page.goto('/');
    expect(reply?.ok(), 'The web app is not built yet: npm run build:web').toBe(true);
    await provide(page);
  },
  signIn: async ({ page }, provide) => provide((credentials) => openSession(page, { credentials })),
  requests: async ({ request }, provide) =>
    provide(async (ending = '') => {
      const all: RecordedRequest[] = await (await request.get('/dev/requests')).json();
      return all.filter(({ path }) => path.replace(/\?.*/, '').endsWith(ending));
    }),
  fail: async ({ request }, provide) =>
    provide(async (data) => void expect(await request.post('/dev/fail', { data })).toBeOK()),
  push: async ({ request }, provide) =>
    provide(async (data) => {
      await expect(async () => {
        const reply = await request.post('/dev/push', { data });
        expect((await reply.json()).delivered).toBeGreaterThan(0);
      }).toPass();
    }),
  setState: async ({ request }, provide) =>
    provide(async (data) => void expect(await request.post('/dev/state', { data })).toBeOK()),
});

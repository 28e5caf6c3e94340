import type { Browser } from '@playwright/test';
import { slowPage } from './slowPage';

export interface Visit {
  /** Until the first screen can be read, ms */
  time: number;
  /** The script that came until then, as transferred, bytes */
  script: number;
}

/** A first visit to one of the built apps. */
export async function visit(browser: Browser, url: string, path: string, text: string): Promise<Visit> {
  const page = await slowPage(browser, url);
  const started = performance.now();
  await page.goto(path, { waitUntil: 'commit' });
  await page.getByText(text).first().waitFor();
  const time = performance.now() - started;
  const script = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name }) => new URL(name).pathname.endsWith('.js'))
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
  );
  await page.context().close();
  return { time, script };
}

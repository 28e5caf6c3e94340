// Measures how long a first visit takes until the first screen can be used, and how much script it loads:
// our app, as it is released, beside an empty one, in turns, on a slow phone's processor.
import { chromium, type Browser } from '@playwright/test';
import { installedChromium } from '../e2e/installedChromium';
import { startService } from '../service/startService';

const ROUNDS = 9;
const PROCESSOR_SLOWDOWN = 4;
const apps = {
  tavro: { path: '/release', ready: 'text=ログイン' },
  empty: { path: '/empty', ready: 'text=Ready' },
};

async function visit(browser: Browser, url: string, ready: string) {
  const context = await browser.newContext({ locale: 'ja-JP', viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: PROCESSOR_SLOWDOWN });
  const started = performance.now();
  await page.goto(url, { waitUntil: 'commit' });
  await page.locator(ready).first().waitFor();
  const time = performance.now() - started;
  const script = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name }) => new URL(name).pathname.endsWith('.js'))
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
  );
  await context.close();
  return { time, script };
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

async function main() {
  const service = await startService();
  const browser = await chromium.launch({ executablePath: installedChromium() });
  const visits: Record<string, { time: number; script: number }[]> = { tavro: [], empty: [] };
  for (let round = 0; round < ROUNDS; round++) {
    for (const [name, { path, ready }] of Object.entries(apps)) {
      visits[name].push(await visit(browser, service.url + path, ready));
    }
  }
  await browser.close();
  await service.stop();

  const [tavro, empty] = [visits.tavro, visits.empty].map((all) => ({
    time: median(all.map(({ time }) => time)),
    script: all[0].script,
  }));
  const row = (name: string, { time, script }: typeof tavro) =>
    console.log(
      `${name.padEnd(12)}${time.toFixed(0).padStart(6)} ms${(script / 1024).toFixed(0).padStart(6)} KB`,
    );
  console.log('First screen, median of', ROUNDS, 'first visits; script as transferred');
  row('Tavro', tavro);
  row('empty app', empty);
  console.log(
    `ratio${(tavro.time / empty.time).toFixed(2).padStart(13)}${(tavro.script / empty.script).toFixed(2).padStart(9)}`,
  );
}

void main();

// Measures our app, as it is released, on a slow phone's processor: how long a first visit takes until the first screen
// can be used and how much script it loads, both beside an empty app in turns; how long the home takes on a later visit;
// and how soon a tap shows its screen.
import { chromium } from '@playwright/test';
import { installedChromium } from '../e2e/installed';
import { startService } from '../service/startService';
import { visit, visitHomeAgain, type Visit } from './firstScreen';
import { firstScriptModules } from './firstScript';
import { tapThrough } from './taps';

const VISITS = 15;
const HOME_VISITS = 9;
const WALKS = 9;
const SHOWN_MODULES = 12;

/**
 * The test tool asks where in the script each request comes from. By itself the browser would read the script once more
 * for the answer, in the middle of the start.
 */
const browserArguments = ['--js-flags=--no-enable-lazy-source-positions'];

/** The middle value, and how far apart the middle half lies: on a busy machine that is far. */
function spread(values: number[]) {
  const sorted = values.toSorted((a, b) => a - b);
  const at = (part: number) => sorted[Math.floor(part * sorted.length)]!;
  const [low, middle, high] = [at(0.25), at(0.5), at(0.75)];
  return { middle, text: `${middle.toFixed(0).padStart(6)} ms  (${low.toFixed(0)} to ${high.toFixed(0)})` };
}
const kilobytes = (bytes: number) => `${(bytes / 1024).toFixed(0).padStart(6)} KB`;

async function showTimes(rounds: number, measure: () => Promise<Record<string, number>>) {
  const all = [];
  for (let round = 0; round < rounds; round++) all.push(await measure());
  for (const name of Object.keys(all[0]!)) {
    console.log(`${spread(all.map((times) => times[name]!)).text.padEnd(28)}${name}`);
  }
}

async function main() {
  const service = await startService();
  const browser = await chromium.launch({ executablePath: installedChromium(), args: browserArguments });

  const ours: Visit[] = [];
  const empty: Visit[] = [];
  for (let round = 0; round < VISITS; round++) {
    ours.push(await visit(browser, service.url, '/release', 'ログイン'));
    empty.push(await visit(browser, service.url, '/empty', 'Ready'));
  }
  const timeOf = (visits: Visit[]) => spread(visits.map(({ time }) => time));
  const [ourTime, emptyTime] = [timeOf(ours), timeOf(empty)];
  const [ourScript, emptyScript] = [ours[0]!.script, empty[0]!.script];
  console.log(`First screen, median of ${VISITS} first visits (its middle half); script as transferred`);
  console.log(`  Tavro     ${kilobytes(ourScript)}${ourTime.text}`);
  console.log(`  empty app ${kilobytes(emptyScript)}${emptyTime.text}`);
  console.log(
    `  ratio     ${(ourScript / emptyScript).toFixed(2).padStart(6)}${(ourTime.middle / emptyTime.middle).toFixed(2).padStart(9)}`,
  );

  console.log('\nLargest modules of the first script, each compressed alone');
  for (const { path, size } of firstScriptModules('release').slice(0, SHOWN_MODULES)) {
    console.log(`  ${(size / 1024).toFixed(1).padStart(5)} KB  ${path}`);
  }

  console.log(
    `\nThe home of somebody signed in, on a later visit by a mobile network, median of ${HOME_VISITS} (its middle half)`,
  );
  await showTimes(HOME_VISITS, () => visitHomeAgain(browser, service.url));

  console.log(`\nFrom a tap to the next screen's text, median of ${WALKS} (its middle half)`);
  await showTimes(WALKS, () => tapThrough(browser, service.url));

  await browser.close();
  await service.stop();
}

void main();

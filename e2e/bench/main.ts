// How quick the app is, measured in one run and printed as a table. It judges nothing. `--record` keeps what the bundle
// is made of, for later runs to compare theirs with.
import { chromium, type Page } from 'playwright-core';

import { createBackend } from '../../backend/app.ts';
import { buildBrowserApp } from '../../scripts/lib/build.mjs';
import { findChromium } from '../../scripts/lib/chromium.mjs';
import { run } from '../../scripts/lib/run.mjs';
import { measureBundle } from './bundle.ts';
import { measureHeap, measureKeys, measurePress, measureScroll, measureStart, median, type Start } from './measure.ts';

const STARTS = 7;
const ROUND_TRIPS = 10;
const PRESSES = 5;
const ROWS = 1000;
/** Osaka, whose stays fill a thousand rows. */
const LONG_LIST = 'orvane://list/jp/osaka-prefecture/city/osaka-prefecture';
const HOME = 'destination-select-btn';
const STAY = 'stay-page';

const table: { what: string; measured: string; aim: string }[] = [];
const report = (what: string, measured: string, aim: string) => table.push({ what, measured, aim });
const ms = (value: number) => `${value.toFixed(0)} ms`;
const percent = (part: number) => `${(100 * part).toFixed(1)} %`;

/**
 * The keys are the names that the command line takes, and their order is the order of a full run.
 * The browsers are looked up when a part runs, so the table may stand above the lines that launch
 * them.
 */
const PARTS: { [name: string]: () => Promise<void> } = {
  start: measureStarts,
  press: () => visit('dist/web', LONG_LIST, measurePresses),
  list: () => visit('dist/web', LONG_LIST, measureList),
  form: () => visit('dist/web', 'orvane://view/1001', measureForm),
  memory: () => visit('dist/web', undefined, measureMemory, interpreter),
  bundle: reportBundle,
};

const RECORD = '--record';
const isRecorded = process.argv.includes(RECORD);
const chosen = process.argv.slice(2).filter((name) => name !== RECORD);
/**
 * Checked before the build, so a mistyped name costs no time. hasOwn also refuses names like
 * toString, which an object inherits.
 */
const unknown = chosen.filter((name) => !Object.hasOwn(PARTS, name));
if (unknown.length > 0) {
  console.error(`There is no ${unknown.join(', ')}; choose among ${Object.keys(PARTS).join(', ')}, or none for all.`);
  process.exit(1);
}

ensureBuilt(await buildBrowserApp());
const executablePath = findChromium();
const browser = await chromium.launch({ executablePath });
// Machine code that the browser makes while it runs counts as memory too, but the app can't give it back.
const interpreter = await chromium.launch({ executablePath, args: ['--js-flags=--no-opt --no-maglev --no-sparkplug'] });
// One part after another, as parts that ran together would slow each other. The table is printed
// after the last, so a part that throws leaves none.
for (const name of chosen.length > 0 ? chosen : Object.keys(PARTS)) await PARTS[name]!();
await Promise.all([browser.close(), interpreter.close()]);
for (const { what, measured, aim } of table) console.log(`${what.padEnd(40)} ${measured.padEnd(50)} aim: ${aim}`);
process.exit(0);

function ensureBuilt({ code, output }: { code: number; output: string }): void {
  if (code !== 0) throw new Error(output);
}

/**
 * Gives the work a backend of its own on a free port, which port 0 asks for, and a new browser
 * context, so nothing cached or stored by an earlier visit helps a later one.
 */
async function visit(
  dist: string,
  link: string | undefined,
  work: (page: Page, origin: string) => Promise<void>,
  inBrowser = browser,
) {
  const { app } = createBackend({ dist });
  const origin = await app.listen({ port: 0, host: '127.0.0.1' });
  const context = await inBrowser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    hasTouch: true,
  });
  const page = await context.newPage();
  // Without a link the page stays blank and the work loads it: measureStart must add its script
  // before the first load, and measureMemory goes to the origin itself.
  if (link !== undefined) await page.goto(`${origin}/?link=${encodeURIComponent(link)}`);
  await work(page, origin);
  await context.close();
  await app.close();
}

async function measureStarts() {
  ensureBuilt(
    await run('expo', ['export', '--platform', 'web', '--output-dir', 'dist/bench-empty'], {
      quiet: true,
      env: { CI: '1', ROOT_COMPONENT: 'e2e/bench/EmptyApp.tsx' },
    }),
  );
  const app: Start[] = [];
  const empty: Start[] = [];
  // In turn, so that a busy moment of the machine slows both.
  for (let round = 0; round < STARTS; round += 1) {
    await visit('dist/web', undefined, async (page, origin) => {
      app.push(await measureStart(page, origin, HOME));
    });
    await visit('dist/bench-empty', undefined, async (page, origin) => {
      empty.push(await measureStart(page, origin, 'empty-app'));
    });
  }
  // Each app gets its own median, and then the two are divided: 900 ms against 300 ms reads "900
  // ms, 3.00 × an empty app".
  const compare = (part: keyof Start) => {
    const [ours, least] = [app, empty].map((starts) => median(starts.map((start) => start[part])));
    return `${ms(ours!)}, ${(ours! / least!).toFixed(2)} × an empty app`;
  };
  report('start to the home screen', compare('whole'), 'at most 4.5 ×');
  report('the same, once the script is read', compare('run'), 'at most 6.5 ×');
}

async function measurePresses(page: Page) {
  const times: number[] = [];
  const row = await firstRow(page);
  for (let press = 0; press < PRESSES; press += 1) {
    times.push(await measurePress(page, row, STAY));
    await page.goBack();
    await page.getByTestId(row).filter({ visible: true }).waitFor();
  }
  // The first time stands apart as well, since the stay's screen may have to load its code then.
  report('press on a row to the next screen', `${ms(median(times))}, the first ${ms(times[0]!)}`, '100 ms');
}

/**
 * Returns the test id and not the locator, because measurePress looks for the row inside the page,
 * where a locator can't go. The pattern takes bare numbers, so ids with something after the number
 * are passed over.
 */
async function firstRow(page: Page): Promise<string> {
  const row = page
    .getByTestId(/^bnb-card-\d+$/)
    .filter({ visible: true })
    .first();
  await row.waitFor();
  return (await row.getAttribute('data-testid'))!;
}

async function measureList(page: Page) {
  // measureScroll looks for the list once, without waiting, so a row must be there before it
  // starts.
  await firstRow(page);
  const { frames, steady, blank, rows } = await measureScroll(page, 'stay-list', 'bnb-card-', ROWS);
  report(
    `list of ${rows} rows at 5,000 px/s`,
    `${percent(steady)} of ${frames} frames in 18 ms, ${percent(blank)} blank`,
    '95 %, no blank area',
  );
}

async function measureForm(page: Page) {
  await page.getByTestId('room-more-12').click();
  await page.getByTestId('rateplan-12-121').getByTestId('plan-book-btn').click();
  // A digit in the total means that the price has arrived, so its loading does not fall into the
  // key times.
  await page.getByTestId('check-total-price').getByText(/\d/).waitFor();
  const times = await measureKeys(page, 'contact-email', 'somebody.new@example.test');
  report('key press to letter in the checkout', `${ms(median(times))}, at worst ${ms(Math.max(...times))}`, '16 ms');
}

async function measureMemory(page: Page, origin: string) {
  await page.goto(origin);
  const sizes: number[] = [];
  for (let trip = 0; trip < ROUND_TRIPS; trip += 1) {
    await page.getByTestId(HOME).filter({ visible: true }).waitFor();
    // The link goes in as an event, since a navigation would load a new page and empty the heap
    // that is to be measured.
    await page.evaluate((detail) => void window.dispatchEvent(new CustomEvent('orvane:link', { detail })), LONG_LIST);
    await page
      .getByTestId(await firstRow(page))
      .filter({ visible: true })
      .click();
    await page.getByTestId(STAY).filter({ visible: true }).waitFor();
    await page.goBack();
    await page.getByTestId('stay-list').filter({ visible: true }).waitFor();
    await page.goBack();
    await page.getByTestId(HOME).filter({ visible: true }).waitFor();
    // Read on the home screen after each trip, so that the sizes compare like with like.
    sizes.push(await measureHeap(page));
  }
  // The first trip loads the code of the screens, which stays.
  const growth = percent(sizes.at(-1)! / sizes[1]! - 1);
  report('memory after ten round trips', `${growth} over the second trip's`, '10 %');
}

async function reportBundle() {
  const { bytes, grown } = await measureBundle(isRecorded);
  // 20,480 more characters of source read as +20 KiB.
  const growth = grown.map(([part, more]) => `${part} +${(more / 1024).toFixed(0)} KiB`).join(', ');
  report('Android bundle', `${(bytes / 1024 / 1024).toFixed(1)} MiB`, 'counted, with what grew');
  report('grown since the recorded bundle', growth || 'nothing', '');
}

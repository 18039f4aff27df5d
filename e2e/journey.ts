import { mkdir } from 'node:fs/promises';
import type { AddressInfo } from 'node:net';
import { after, test } from 'node:test';
import { type Browser, chromium, type Locator, type Page } from 'playwright-core';

import { createBackend } from '../backend/app.ts';
import { findChromium } from '../scripts/lib/chromium.mjs';
import { type Steering, steer } from './steering.ts';

const RESULTS = 'e2e/results';

export interface Guest {
  page: Page;
  backend: Steering;
  /** The element of this test id that shows: covered screens stay in the page. */
  shown(testId: string | RegExp): Locator;
  /** Starts the app, or starts it again; `link` is the link that launched it. */
  start(link?: string): Promise<void>;
  /** A link that reaches the running app. */
  openLink(url: string): Promise<void>;
  /** A notification that the guest taps while the app runs. */
  openPush(data: Record<string, string>): Promise<void>;
  /** The calls to analytics, error reporting, the system opener and the like. */
  calls(service?: string): Promise<{ service: string; name: string; args: unknown[] }[]>;
}

interface Options {
  locale?: 'zh-TW' | 'en-US' | 'ja-JP' | 'ko-KR';
  /** An ISO time: the back end's clock and the browser's alike. */
  now?: string;
}

let browser: Browser | undefined;
after(() => browser?.close());

/** A guest's way through the app in a real browser, with a back end and sample data of its own. */
export function journey(name: string, options: Options, walk: (guest: Guest) => Promise<void>): void {
  test(name, { timeout: 240_000 }, () => walkInBrowser(name, options, walk));
}

async function walkInBrowser(name: string, options: Options, walk: (guest: Guest) => Promise<void>): Promise<void> {
  browser ??= await chromium.launch({ executablePath: findChromium() });
  const now = options.now ? Date.parse(options.now) : undefined;
  // METRO names a running bundler, to walk through the app as it is being written.
  const { app } = createBackend({
    now,
    ...(process.env.METRO ? { metro: process.env.METRO } : { dist: 'dist/web' }),
  });
  await app.listen({ port: 0, host: '127.0.0.1' });
  const origin = `http://127.0.0.1:${(app.server.address() as AddressInfo).port}`;
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: options.locale ?? 'zh-TW',
    timezoneId: 'Asia/Taipei',
    reducedMotion: 'reduce',
    hasTouch: true,
  });
  const page = await context.newPage();
  const crashes: Error[] = [];
  page.on('pageerror', (error) => crashes.push(error));
  try {
    if (now !== undefined) await page.clock.install({ time: now });
    await walk({ page, backend: steer(origin), ...drive(page, origin) });
    if (crashes[0]) throw crashes[0];
  } catch (error) {
    await mkdir(RESULTS, { recursive: true });
    await page.screenshot({ path: `${RESULTS}/${name.replace(/\W+/g, '-')}.png` }).catch(() => {});
    throw error;
  } finally {
    await context.close();
    await app.close();
  }
}

function drive(page: Page, origin: string): Omit<Guest, 'page' | 'backend'> {
  return {
    shown: (testId) => page.getByTestId(testId).filter({ visible: true }),
    start: async (link) => {
      await page.goto(link ? `${origin}/?link=${encodeURIComponent(link)}` : origin);
    },
    openLink: (url) =>
      page.evaluate((detail) => void window.dispatchEvent(new CustomEvent('orvane:link', { detail })), url),
    openPush: (data) =>
      page.evaluate((detail) => void window.dispatchEvent(new CustomEvent('orvane:push', { detail })), { data }),
    calls: (service) =>
      page.evaluate((wanted) => {
        const { calls } = (window as unknown as { orvane: { calls: Awaited<ReturnType<Guest['calls']>> } }).orvane;
        return calls.filter((call) => wanted === undefined || call.service === wanted);
      }, service),
  };
}

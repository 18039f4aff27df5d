import type { Page } from 'playwright-core';

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;

export interface Start {
  /** Milliseconds from the page's first request to the frame that first shows a test id. */
  whole: number;
  /** The part that a phone pays too: without fetching and reading the script. */
  run: number;
}

export async function measureStart(page: Page, origin: string, testId: string): Promise<Start> {
  await page.addInitScript(() => {
    window.addEventListener('DOMContentLoaded', () => {
      const look = () => {
        for (const { dataset } of document.querySelectorAll<HTMLElement>('[data-testid]')) {
          const mark = `drawn:${dataset.testid}`;
          if (performance.getEntriesByName(mark).length === 0) performance.mark(mark);
        }
        requestAnimationFrame(look);
      };
      look();
    });
  });
  await page.goto(origin);
  await page.getByTestId(testId).first().waitFor();
  return page.evaluate((mark) => {
    const whole = performance.getEntriesByName(mark)[0]!.startTime;
    // The bundler's first statement notes the time.
    const { __BUNDLE_START_TIME__: begin } = window as unknown as { __BUNDLE_START_TIME__: number };
    return { whole, run: performance.timeOrigin + whole - begin };
  }, `drawn:${testId}`);
}

/** Milliseconds from a press to the end of the first frame that shows what it opens. */
export async function measurePress(page: Page, pressed: string, opened: string): Promise<number> {
  const frame = page.evaluate(
    ([pressed, opened]) =>
      new Promise<number>((resolve) => {
        const shows = () =>
          [...document.querySelectorAll<HTMLElement>(`[data-testid="${opened}"]`)].some((one) => one.checkVisibility());
        const begin = ({ target, timeStamp }: MouseEvent) => {
          if (!(target as HTMLElement).closest(`[data-testid="${pressed}"]`)) return;
          document.removeEventListener('click', begin, true);
          const look = () =>
            requestAnimationFrame(() => {
              if (!shows()) {
                look();
                return;
              }
              const { port1, port2 } = new MessageChannel();
              port1.onmessage = () => resolve(performance.now() - timeStamp);
              port2.postMessage(null);
            });
          look();
        };
        document.addEventListener('click', begin, true);
      }),
    [pressed, opened] as const,
  );
  await page.getByTestId(pressed).filter({ visible: true }).first().click();
  return frame;
}

export interface Scroll {
  frames: number;
  /** The share of frames that came within 18 ms. */
  steady: number;
  /** The share of frames in which part of the list was blank. */
  blank: number;
  rows: number;
}

/** Scrolls a list at 5,000 px/s until `rows` different rows have shown. */
export function measureScroll(page: Page, list: string, row: string, rows: number): Promise<Scroll> {
  return page.evaluate(
    ({ list, row, rows }) =>
      new Promise<Scroll>((resolve) => {
        const root = document.querySelector<HTMLElement>(`[data-testid="${list}"]`)!;
        const scroller = [root, ...root.querySelectorAll<HTMLElement>('*')].find(
          (one) => one.scrollHeight > one.clientHeight + 100 && getComputedStyle(one).overflowY !== 'visible',
        )!;
        const { left, top, width, height } = scroller.getBoundingClientRect();
        const seen = new Set<string>();
        const times: number[] = [];
        let blank = 0;
        let previous = performance.now();
        let idle = 0;
        const step = (now: number) => {
          const elapsed = now - previous;
          previous = now;
          const room = scroller.scrollHeight - scroller.clientHeight - scroller.scrollTop;
          // While the next page is on its way there is nothing to scroll, and so nothing to measure.
          idle = room > 1 ? 0 : idle + elapsed;
          if (room > 1) {
            times.push(elapsed);
            const shown = [0.1, 0.5, 0.9].map((part) =>
              document
                .elementsFromPoint(left + width / 2, top + height * part)
                .map((one) => one.closest<HTMLElement>(`[data-testid^="${row}"]`)?.dataset.testid)
                .find(Boolean),
            );
            for (const id of shown) if (id) seen.add(id);
            if (shown.every((id) => id === undefined)) blank += 1;
            scroller.scrollTop += Math.min(5 * elapsed, room);
          }
          if (seen.size < rows && idle < 5000) {
            requestAnimationFrame(step);
            return;
          }
          const frames = times.length;
          const steady = times.filter((time) => time <= 18).length / frames;
          resolve({ frames, steady, blank: blank / frames, rows: seen.size });
        };
        requestAnimationFrame(step);
      }),
    { list, row, rows },
  );
}

/** Milliseconds from a pressed key to the end of the frame that shows its letter. */
export async function measureKeys(page: Page, field: string, text: string): Promise<number[]> {
  await page.evaluate(() => {
    const times: number[] = [];
    Object.assign(window, { keyTimes: times });
    const begin = ({ timeStamp }: KeyboardEvent) =>
      requestAnimationFrame(() => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => times.push(performance.now() - timeStamp);
        port2.postMessage(null);
      });
    document.addEventListener('keydown', begin, true);
  });
  await page.getByTestId(field).filter({ visible: true }).pressSequentially(text, { delay: 60 });
  return page.evaluate(() => (window as unknown as { keyTimes: number[] }).keyTimes);
}

/** The memory that the page still holds once all that it let go is collected. */
export async function measureHeap(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.enable');
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
}

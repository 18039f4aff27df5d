import assert from 'node:assert/strict';

import { journey } from './journey.ts';
import { pressInSheet } from './pressInSheet.ts';

const REVIEWS = '/web-api/v1/bnbs/1001/reviews';

journey('the photos of a stay open without a pointer too', {}, async ({ shown, start }) => {
  await start('orvane://view/1004');
  await shown('photo-0').press('Enter');
  await shown('photo-gallery').waitFor({ state: 'detached' });
});

journey('the photos of a stay, one by one', { locale: 'en-US' }, async ({ page, shown, start }) => {
  await start('orvane://view/1001');
  await shown('photo-play').waitFor();
  assert.equal(await shown('photo-counter').innerText(), '1 / 3');

  const touch = await page.context().newCDPSession(page);
  /** The finger's reports carry times of their own: those of a slow machine would tell of a finger at rest. */
  const swipe = async (x: number, y: number, from: number) => {
    const start = Date.now();
    const report = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', step: number) =>
      touch.send('Input.dispatchMouseEvent', {
        type,
        x: 200 + (x * step) / 8,
        y: from + (y * step) / 8,
        button: 'left',
        clickCount: 1,
        timestamp: (start + step * 16) / 1000,
      });
    await report('mousePressed', 0);
    for (let step = 1; step <= 8; step += 1) await report('mouseMoved', step);
    await report('mouseReleased', 8);
  };
  await swipe(-180, 0, 200);
  await shown('photo-counter').getByText('2 / 3').waitFor();
  // Between the buttons at the top as well.
  await shown('photo-1').click({ position: { x: 195, y: 30 } });

  await shown('photo-tile-2').click();
  await shown('photo-position').getByText('3 / 3').waitFor();
  await shown('photo-preview').getByText('Breakfast').waitFor();
  await swipe(180, 0, 400);
  await shown('photo-position').getByText('2 / 3').waitFor();
  await swipe(0, 200, 400);
  await shown('photo-position').waitFor({ state: 'detached' });
  await shown('photo-tile-0').waitFor();
});

journey('all reviews of a stay, also after a failure', { locale: 'en-US' }, async ({ page, backend, shown, start }) => {
  await start('orvane://view/1001');
  await shown('all-reviews').click();
  const list = shown('review-list');
  const toEnd = async () => {
    await list.evaluate((area) => area.scrollBy(0, -99_999));
    await page.waitForTimeout(200);
    await list.evaluate((area) => area.scrollBy(0, 99_999));
  };

  await backend.next({ path: REVIEWS, status: 400, body: {} });
  await toEnd();
  await page.getByText('Sorry, an error has occurred').waitFor();
  await page.getByText('OK', { exact: true }).click();
  while ((await shown('review').count()) < 25) await toEnd();
  await toEnd();
  const requests = await backend.log(REVIEWS);
  assert.deepEqual(
    requests.map(({ query, status }) => [query.offset, status]),
    [
      ['0', 200],
      ['10', 400],
      ['10', 200],
      ['20', 200],
    ],
  );

  await shown('review-more').first().click();
  // The back key closes the sheet, not the screen below it.
  const report = page.getByText('Report', { exact: true });
  await report.waitFor();
  await page.goBack();
  await report.waitFor({ state: 'hidden' });

  await shown('review-more').first().click();
  await pressInSheet(page, 'Report');
  await page.getByRole('dialog').getByText('Report', { exact: true }).click();
  await page.getByText('Report sent').waitFor();
  assert.equal((await backend.log('/web-api/v1/member/report')).length, 1);
});

/*
 * Checks the mouse in a window wide enough that the app runs inside a frame. A drag has to move
 * the content without opening what lies under it, and a double click has to act once, except on
 * the plus button. The presses are made by hand with the mouse where the click count or the path
 * matters. The fixed waits give a wrong press time to show its effect.
 */
import assert from 'node:assert/strict';

import { journey } from './journey.ts';

journey('in a wide window the mouse pulls lists and rows, and presses a card', {}, async ({ page, start }) => {
  await page.setViewportSize({ width: 1400, height: 900 });
  await start();
  const app = page.frameLocator('iframe');
  const home = app.getByTestId('home-scroll');
  const card = app.getByTestId('home-special-0').getByRole('button').first();
  const { x, y } = (await card.boundingBox())!;

  // One pull goes mostly sideways and one mostly upwards, each a little off its line.
  for (const [right, down] of [
    [-100, 10],
    [5, -60],
  ] as const) {
    await page.mouse.move(x + 150, y + 50);
    await page.mouse.down();
    await page.mouse.move(x + 150 + right, y + 50 + down, { steps: 5 });
    await page.mouse.up();
    // Long enough for the card to open.
    await page.waitForTimeout(1000);
    assert.ok(await home.isVisible());
  }
  const pulled = (await card.boundingBox())!;
  // Only the main direction of each pull counts: the 10 down and the 5 to the right have left no
  // trace.
  assert.deepEqual([pulled.x, pulled.y], [x - 100, y - 60]);

  await card.click();
  await home.waitFor({ state: 'hidden' });
});

const now = '2031-03-03T04:00:00Z';

journey('a double click is one press, but two on "+"', { locale: 'en-US', now }, async ({ page, start }) => {
  await page.setViewportSize({ width: 1400, height: 900 });
  await start('orvane://view/1001');
  const app = page.frameLocator('iframe');
  await app.getByTestId('all-reviews').click();
  const reviews = app.getByTestId('review-list');
  await reviews.waitFor();

  await app.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await reviews.waitFor({ state: 'detached' });
  // This is the second half of a double click on Back. The mouse has not moved, so it lands on the
  // stay that has just come back into view, and must not close that too.
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  // Long enough for the stay to close.
  await page.waitForTimeout(1000);

  await app.getByTestId('date-trigger-btn').click();
  // If both halves counted, each day would be chosen twice and the range would not end on the
  // 22nd.
  for (const day of ['20', '22']) await app.getByTestId(`calendar-day-2031-03-${day}`).dblclick();
  await app.getByRole('button', { name: 'Search' }).filter({ visible: true }).click();
  await app.getByTestId('date-trigger-btn').getByText('03/22').waitFor();

  await app.getByTestId('quantity-trigger-btn').click();
  await app.getByTestId('adult-picker-plus').dblclick();
  await app.getByTestId('adult-picker-input').and(app.locator('[value="3"]')).waitFor();

  // Who presses on goes on: the third press closes the stay.
  await app.getByRole('button', { name: 'Close' }).filter({ visible: true }).hover();
  // The second press is taken as part of a double click and ignored, even 400 milliseconds later.
  for (const clickCount of [1, 2, 3]) {
    await page.mouse.down({ clickCount });
    await page.mouse.up({ clickCount });
    await page.waitForTimeout(400);
  }
  await app.getByTestId('home-scroll').waitFor();
});

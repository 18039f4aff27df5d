import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { journey } from './journey.ts';

const PAGE = 'orvane://special/tw_fit';

// Covered screens stay in the page, so only what shows counts.
const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

const readTitles = async (page: Page) => {
  const sections = await page.locator('[data-testid^="special-section-"]').allInnerTexts();
  return sections.map((text) => text.split('\n')[0]);
};

journey('a special page narrows down to what the guest chooses, and keeps the choice', {}, async (guest) => {
  const { page, backend, start, openLink } = guest;
  await start(`${PAGE}?filters=stay,north`);
  await shown(page, 'special-chip-north').waitFor();
  assert.deepEqual(await readTitles(page), ['人氣住宿']);

  await page.getByText('地區').click();
  await shown(page, 'special-option-north').click();
  await shown(page, 'special-option-east').click();
  await page.getByText('套用').click();
  await shown(page, 'special-chip-east').waitFor();
  assert.deepEqual(await readTitles(page), ['海邊放空']);

  await page.getByText('同行旅伴').click();
  await shown(page, 'special-option-kids').click();
  await page.getByText('套用').click();
  await page.getByText('沒有相對應的結果', { exact: true }).waitFor();
  await shown(page, 'special-chip-east').getByRole('button').click();
  await page.getByText('人氣住宿').waitFor();

  // Back from a stay, the page begins at its top again, with the same choice.
  const simpleStay = page.getByTestId('special-page').getByText('燈籠街飯店');
  await shown(page, 'card-filter-hot-spring').click();
  await simpleStay.waitFor({ state: 'detached' });
  await shown(page, 'special-page').evaluate((scroller) => scroller.scrollBy(0, 300));
  await page.getByText('晨光飯店').click();
  await shown(page, 'special-page').waitFor({ state: 'detached' });
  await page.goBack();
  await shown(page, 'special-chip-kids').waitFor();
  assert.equal(await shown(page, 'special-page').evaluate(({ scrollTop }) => scrollTop), 0);
  assert.equal(await simpleStay.count(), 1);

  await shown(page, 'special-tab-play').click();
  await page.getByText('樂園門票').waitFor();
  assert.equal(await page.getByTestId('special-chosen').count(), 0);

  // The page asked for last is the one that shows, however late the other comes.
  await backend.next({ path: '/content/ctf-api/v1/specialPage/tw_fit_tainan', delayMs: 1500 });
  await openLink('orvane://special/tw_fit_tainan');
  await openLink('orvane://special/tw_fit_hualien');
  await page.getByText('花蓮自由行', { exact: true }).waitFor();
  await page.waitForTimeout(2000);
  assert.equal(await page.getByText('花蓮自由行', { exact: true }).count(), 1);
});

journey('a special page without a version in the guest’s language leads home', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, openLink } = guest;
  await backend.next({ path: '/content/ctf-api/v1/specialPage', status: 500 });
  await start(PAGE);
  await page.getByText('主推特色旅宿').waitFor();
  await page.waitForTimeout(500);
  assert.equal(await page.getByText('No version available in this language').count(), 0);

  await openLink('orvane://special/tw_fit_tainan');
  await page.getByText('No version available in this language').waitFor();
  await page.mouse.click(195, 100);
  await page.getByText('Home Page').click();
  await page.getByText('Destination or accommodation').waitFor();
  assert.equal(await page.getByText('No version available in this language').count(), 0);
});

journey('a special page is there again after another one above a booking', {}, async ({ page, start, openPush }) => {
  await start(PAGE);
  await page.getByText('晨光飯店').click();
  await shown(page, 'plan-book-btn').first().click();
  await shown(page, 'check-next-step').waitFor();
  await openPush({ destination_url: 'orvane://special/tw_fit_hualien' });
  await page.getByText('花蓮自由行', { exact: true }).waitFor();

  for (const below of ['check-next-step', 'stay-page', 'special-page']) {
    await page.goBack();
    await shown(page, below).waitFor();
  }
  await page.getByText('人氣住宿').waitFor();
  await shown(page, 'app-loading').waitFor({ state: 'detached' });
});

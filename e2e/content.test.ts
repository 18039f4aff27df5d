/*
 * Plays guests and members who reach pages filled by editors or by the web site: customer service,
 * a review form, package pages, rail holidays and the about page. Each journey opens a link or the
 * home screen, presses through elements found by test id, and waits for text that proves the step
 * was reached. Some change or remove the backend's content files before the page that reads them
 * is opened, and calls to the device are checked from their recorded arguments.
 */
import assert from 'node:assert/strict';

import { journey } from './journey.ts';

const SITE = 'https://www.orvane.test/zh-tw';

journey('a guest asks customer service about a stay', {}, async ({ page, start, shown, calls }) => {
  // The clock has to be replaced before the app starts, or the app's timers would run on real
  // time. Ten seconds are then too few for the tooltip, and eleven more are enough.
  await page.clock.install();
  await start('orvane://view/1700');
  await shown('human-touch-action-btn').waitFor();
  await page.clock.runFor(10_000);
  assert.equal(await shown('human-touch-tooltip').count(), 0);
  await page.clock.runFor(11_000);
  await shown('human-touch-tooltip').waitFor();

  await shown('human-touch-action-btn').click();
  await page.clock.runFor(1_000);
  await shown('human-touch-line').click();
  await page.clock.runFor(1_000);
  await shown('human-touch-action-btn').waitFor();
  // Without a recorded open the optional access gives undefined, and the comparison below fails
  // with a readable difference.
  const opened = (await calls('inAppBrowser')).find(({ name }) => name === 'open');
  assert.equal(opened?.args[0], 'https://links.orvane.test/line/rail');
});

journey('a member reviews a stay and finds the review among the others', { locale: 'en-US' }, async (guest) => {
  const { page, start, shown } = guest;
  await start();
  await shown('tab-member').click();
  await shown('menu-login').click();
  await shown('login-email').fill('mei@example.test');
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();
  await shown('menu-wait-review').click();
  await shown('write-review-T00000006').click();

  // The review form is a web page inside a frame, so its fields are looked up there and not in the
  // app around it.
  const form = page.frameLocator('iframe');
  await form.getByLabel('Beautiful view').check();
  await form.locator('#content').fill('Quiet, and a good breakfast.');
  await form.getByRole('button', { name: 'Submit' }).click();
  await page.locator('[data-testid="tab-reviewed"][aria-selected="true"]').waitFor();
  await shown('review-item-T00000006').getByText('Beautiful view').waitFor();
  await shown('header-back-btn').click();
  await page.getByText('Destination or accommodation').waitFor();
});

journey('a link leads to a tab of a package page, and a card from there', {}, async (guest) => {
  const { page, backend, start, shown, calls } = guest;
  await start(`${SITE}/package/ski/?mainTab=hokkaido&subTab=expert`);
  await page.getByText('粉雪五日').waitFor();
  await shown('promotion-tab-beginner').click();
  await page.getByText('中文教練五日團').waitFor();
  await shown('promotion-tab-nagano').click();
  await shown('promotion-tab-hokkaido').click();
  await page.getByText('粉雪五日').waitFor();
  await shown('promotion-share-btn').click();
  const [shared] = await calls('share');
  // The shared link has to name the tabs as they are now: beginner was pressed after the link had
  // opened expert, and it outlives the visit to nagano.
  assert.match(JSON.stringify(shared?.args), /package\/ski\?mainTab=hokkaido&subTab=beginner/);

  await shown(/^promotion-footer-line-btn/).click();
  const opened = await calls('openExternal');
  assert.deepEqual(opened.at(-1)?.args, ['https://links.orvane.test/line/ski']);

  // With its content file gone, the page has to offer the way back and not stay empty.
  await backend.remove('pageFiles/cdn/static/package-page/esim.json');
  await start(`${SITE}/package/esim/`);
  await page.getByText('回上一頁').waitFor();
});

journey('a link leads to a section of the rail holidays', {}, async ({ page, backend, start, shown }) => {
  // Editors leave things out.
  const file = 'pageFiles/s3/package-page/thsr-index.json';
  const { themedSections, faq } = await backend.read<{ themedSections: object[]; faq: { types: object[] } }>(file);
  // Both lists are spread, so the complete entries stay beside the poor ones. The new question
  // type has no id and comes first, where the page meets it before the others.
  await backend.patch(file, {
    themedSections: [...themedSections, { id: 'bare', title: '即將推出', subTabIds: ['tainan'] }],
    faq: { ...faq, types: [{ name: '其他' }, ...faq.types] },
  });

  await start(`${SITE}/thsr/?mainTab=list#family`);
  await shown('rail-section-family').waitFor();
  // The page may still be moving, so this polls until the section rests less than 2 pixels from
  // 104.
  await page.waitForFunction(() => {
    const section = document.querySelector('[data-testid="rail-section-family"]');
    return section !== null && Math.abs(section.getBoundingClientRect().top - 104) < 2;
  });
  assert.equal(await shown('promotion-tab-list').getAttribute('aria-selected'), 'true');
  await shown('rail-section-bare').waitFor();
  await shown('faq-order-0').waitFor();
});

journey('a package page keeps a changed search through a picker and a lost connection', {}, async (guest) => {
  const { page, start, shown } = guest;
  await start(`${SITE}/package/package-tour/`);
  // The same test id is pressed again below to reach the list, so the page's own bar is pinned to
  // the package page.
  const bar = shown('package-page').getByTestId('destination-select-btn');
  await bar.click();
  await shown('departure-KHH').click();
  await shown('keyword-input').fill('首爾');
  await shown('region-21-all').click();
  await shown('date-range-text').waitFor();
  await shown('destination-select-btn').click();
  await shown('group-sort-btn').waitFor();
  await page.goBack();

  // The departure picked in the search, KHH, has to be on the bar after the way back.
  await bar.getByText('高雄').click();
  await shown('search-modal-departure').click();
  await shown('departure-RMQ').click();
  await shown('search-modal-departure').getByText('台中').waitFor();

  // The lost connection replaces the page by a notice. Once it is back, the bar must show the
  // changed departure and not the one it began with.
  await page.context().setOffline(true);
  await page.getByText('回上一頁').waitFor();
  await page.context().setOffline(false);
  await bar.getByText('台中').waitFor();
});

journey('a page of the web site that fails can be loaded again', {}, async ({ page, start, shown }) => {
  await page.route('**/site/explore/**', (route) => route.abort());
  await start();
  await shown('tab-member').click();
  await shown('menu-about').click();
  await shown('about-us').click();
  const reload = shown('web-page').getByRole('button');
  await reload.waitFor();

  // The block has to go before the press, or the second load would be aborted like the first.
  await page.unrouteAll();
  await reload.click();
  await page.frameLocator('iframe').locator('h1').first().waitFor();
  assert.equal(await reload.count(), 0);
});

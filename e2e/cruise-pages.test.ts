/*
 * Follows links into the cruise pages and on from there: to a season's picks, a journey with its
 * schedule, and the pages of single cruise lines. Positions on the screen are polled in the
 * browser, because a page scrolls to its section after it has opened. What the app asked for is
 * then read from the backend's log, and what it shared or reported from the recorded calls.
 */
import assert from 'node:assert/strict';

import { journey } from './journey.ts';

const SITE = 'https://www.orvane.test/zh-tw';

journey('a guest comes from the cruise page to a journey and searches for its ship', {}, async (guest) => {
  const { page, backend, start, shown } = guest;
  await start(`${SITE}/cruise?segment=season&tab=from-japan`);
  await page.getByText('本季推薦').waitFor();
  // A missing section counts as 0, which is 76 away from the wanted 56 + 20, so the wait goes on
  // until the section exists and has come to rest.
  await page.waitForFunction(() => {
    const top = document.querySelector('[data-testid="curation-season"]')?.getBoundingClientRect().top ?? 0;
    return Math.abs(top - 56 - 20) < 2;
  });
  await shown('curation-card-東京出發五日').waitFor();
  await page.getByText('台灣出發').click();
  await shown('curation-card-日韓七日').click();

  await shown('tab-schedule').click();
  // The wanted top is 56 + 136 + 16 = 208, with less than 2 pixels to spare either way.
  await page.waitForFunction(() => {
    const top = document.querySelector('[data-testid="journey-schedule"]')?.getBoundingClientRect().top ?? 0;
    return Math.abs(top - 56 - 136 - 16) < 2;
  });
  // The marked tab stays that of the section, also when the page has come to rest and is moved again.
  await page.waitForTimeout(700);
  await page.getByTestId('journey-scroll').evaluate((view) => view.scrollBy(0, 90));
  await page.waitForTimeout(300);
  assert.equal(await shown('tab-schedule').getAttribute('aria-selected'), 'true');

  await page.getByText('不限航線').filter({ visible: true }).click();
  await shown('search-modal-port').click();
  await page.getByText('東京').filter({ visible: true }).click();
  await page.getByText('東京出發').filter({ visible: true }).first().waitFor();
  // Emptied right before the press, so that the searches read below come from it.
  await backend.clearLog();
  await shown('search-modal-search-btn').click();
  await shown(/^cruise-card/)
    .first()
    .waitFor();
  // Requests with a limit of 1 go to the same path and are not the list's own.
  const [search] = (await backend.log('/web-api/v1/cruise/search')).filter(({ query }) => query.limit !== '1');
  assert.equal(search?.query.cruiseIds, '51');
});

journey('a link leads to a cruise line, and the next one is a press away', {}, async ({ page, backend, ...guest }) => {
  const { start, shown, calls } = guest;
  // The strip is wider than the phone, and the line has questions of its own.
  const file = 'pageFiles/cdn/static/cruiseLine-page/zh-tw/cruise.json';
  const { aurora, pearl } = await backend.read<{ aurora: { info: object }; pearl: object }>(file);
  // Four characters nine times make a name of 36, which pushes the tab of pearl out of the window
  // until the strip is scrolled.
  await backend.patch(file, {
    aurora: { ...aurora, info: { ...aurora.info, name: '極光郵輪'.repeat(9) } },
    pearl: {
      ...pearl,
      faq: { types: [{ id: 'visa' }], questionAndAnswer: [{ typeId: 'visa', question: '要簽證嗎？' }] },
    },
  });

  await start(`${SITE}/cruise/line/pearl?aff_id=123`);
  await page.getByText('企業包船').waitFor();
  await page.waitForFunction(() => {
    const tab = document.querySelector('[data-testid="tab-pearl"]');
    return tab !== null && tab.getBoundingClientRect().right < innerWidth + 1;
  });
  await shown('cruise-mice-btn').click();
  const lead = (await calls('segmentation')).find(({ args }) => JSON.stringify(args).includes('working_lead'));
  // The arguments hold a string that is JSON itself, so its quotes come out escaped. The id from
  // the link has to arrive as the number 123, without quotes around it.
  assert.match(JSON.stringify(lead?.args), /aff_id\\":123/);

  await shown('tab-nova').click();
  await page.getByText('企業包船').waitFor({ state: 'hidden' });
  await page.getByText('可以先付訂金嗎？').waitFor();
  await shown('promotion-share-btn').click();
  assert.match(JSON.stringify(await calls('share')), /cruise\/line\/nova/);
  // Both lines were shown from one request: changing from pearl to nova must not fetch the file
  // again.
  assert.equal((await backend.log('/cdn/static/cruiseLine-page')).length, 1);
});

journey('cruises have no page in a language that nobody wrote it in', { locale: 'ja-JP' }, async ({ page, start }) => {
  await start(`${SITE}/cruise`);
  await page.getByText('ページが見つかりません').waitFor();
});

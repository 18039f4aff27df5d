/*
 * Walks a guest through group tour search twice: once with results to filter, sort, open and come
 * back to, once with an empty result, a failed search and a login. The journeys act on the screen,
 * wait for it to show the outcome, and then compare the newest query in the back end's log with
 * what the guest chose. Without that wait, the log could still end with the search before.
 */
import assert from 'node:assert/strict';

import { journey } from './journey.ts';

/**
 * Ten in the morning in Taipei, the browser's time zone, so both clocks are on 3 March.
 */
const NOW = '2031-03-03T02:00:00Z';
const SEARCH = '/web-api/v1/group/search';

/** Runs in the page. */
const isAtPlace = () => Math.abs((document.querySelector('[data-testid=group-list]')?.scrollTop ?? 0) - 500) < 2;

journey(
  'a guest searches group tours from the home screen, filters and sorts them, and opens one',
  { now: NOW },
  async ({ page, backend, start, shown, calls }) => {
    // Fails on an empty log, so a search must have been made before the call.
    const lastSearch = async () => (await backend.log(SEARCH)).at(-1)!.query;
    await start();
    await shown('home-search-tab-group').click();
    await shown('destination-select-btn').click();
    await shown('departure-ALL').click();
    await shown('keyword-input').fill('首爾');
    await shown('region-21-all').click();
    await shown('date-range-text').getByText('2031/03/06').waitFor();
    await shown('destination-select-btn').click();

    await shown('result-text').getByText('21', { exact: true }).waitFor();
    const first = await lastSearch();
    // The whole query is compared, so one parameter too many fails as well: ALL sends no
    // departure, and the typed keyword ends up as regionId. Later checks spread this object and
    // add what changed.
    assert.deepEqual(first, {
      locale: 'zh-tw',
      offset: '0',
      currency: 'TWD',
      type: 'group',
      startDate: '2031-03-06',
      endDate: '2031-08-31',
      useMemberDiscount: 'false',
      regionId: '21',
      sortBy: 'recommend',
    });

    // The last of the 21 tours is on a page of its own.
    await shown('group-card-7101').hover();
    // The hover puts the pointer over the list, where the wheel can move it. Scrolling goes on
    // until a query with an offset other than 0 is logged.
    while ((await lastSearch()).offset === '0') await page.mouse.wheel(0, 3000);

    await shown('group-guarantee-btn').click();
    await shown('radio-selector-guaranteed').click();
    await shown('group-guarantee-apply').click();
    await shown('result-text').getByText('5', { exact: true }).waitFor();
    // A filter starts the list over: `first` brings back offset 0 after the further page.
    assert.deepEqual(await lastSearch(), { ...first, guaranteeStatus: '1' });

    await shown('group-sort-btn').click();
    await shown('radio-selector-priceAsc').click();
    // Sorting leaves the count at 5, so the button's new label has to tell that the order has
    // changed.
    await shown('group-sort-btn').getByText('價格').waitFor();
    await shown('result-text').waitFor();
    assert.deepEqual(await lastSearch(), { ...first, guaranteeStatus: '1', sortBy: 'priceAsc' });

    // Another search begins without either.
    await backend.clearLog();
    // With the log emptied, the query compared below must come from this new search.
    await shown('header-search-bar').click();
    await shown('search-modal-search-btn').click();
    await shown('result-text').getByText('21', { exact: true }).waitFor();
    assert.deepEqual(await lastSearch(), first);

    // The three are the first search, the order by price and the new search.
    const events = (await calls('analytics')).map(({ args }) => args[0]);
    // Another order or search is another list; a filter is not.
    assert.equal(events.filter((name) => name === 'List_List_Page_GIT').length, 3);

    // Back from a tour, the guest finds the list as it was.
    await shown(/^group-card-/)
      .first()
      .hover();
    // From the top, 500 pixels bring the list to where isAtPlace expects it, give or take 2.
    await page.mouse.wheel(0, 500);
    await page.waitForFunction(isAtPlace);
    // A press on a card by its name would scroll that card into view first.
    await page.mouse.click(195, 400);
    await shown('group-sort-btn').waitFor({ state: 'hidden' });
    await page.goBack();
    await shown('group-sort-btn').waitFor();
    await page.waitForFunction(isAtPlace);
    assert.ok((await calls('analytics')).some(({ args }) => args[0] === 'View_Item_GIT'));
  },
);

journey(
  'a guest whose search finds no tour, or fails, changes it, and logs in for better prices',
  { now: NOW, locale: 'en-US' },
  async ({ backend, start, shown, calls }) => {
    const lastSearch = async () => (await backend.log(SEARCH)).at(-1)!.query;
    await start('orvane://group/list/region/21?departure=KHH');
    // Tours are sold in Chinese only.
    await shown('empty-result').getByText('重新選擇您的日期').waitFor();
    const reports = (await calls('analytics')).filter(({ args }) => args[0] === 'Noresult_List_GIT');
    // Comparing the whole list also proves that the empty result was reported once.
    assert.deepEqual(
      reports.map(({ args }) => (args[1] as { git_poi?: string }).git_poi),
      ['首爾近郊'],
    );
    assert.equal((await backend.log(SEARCH)).length, 1);

    await shown('change-dates').click();
    await shown('calendar-day-2031-03-10').click();
    await shown('calendar-day-2031-03-20').click();
    await shown('confirm-btn').click();
    await shown('empty-result').waitFor();
    const { startDate, endDate, departure } = await lastSearch();
    assert.deepEqual([startDate, endDate, departure], ['2031-03-10', '2031-03-20', 'KHH']);

    await shown('header-search-bar').click();
    await shown('search-modal-departure').click();
    await shown('departure-TSA_TPE').click();
    await shown('search-modal-departure').getByText('台北出發').waitFor();
    // Choosing a departure in the modal sends nothing yet; the search waits for the button.
    assert.equal((await lastSearch()).departure, 'KHH');
    // Makes the search that follows fail, after which the sort button must be gone.
    await backend.next({ path: SEARCH, status: 500, body: {} });
    await shown('search-modal-search-btn').click();
    await shown('group-sort-btn').waitFor({ state: 'hidden' });

    await shown('header-search-bar').click();
    await shown('search-modal-search-btn').click();
    await shown('result-text').waitFor();
    // The failed search has not lost the chosen departure. Its test id joins the airports with an
    // underscore, the query with a comma.
    assert.equal((await lastSearch()).departure, 'TSA,TPE');

    // A login from a card brings the member's prices.
    await shown('member-price-login').first().click();
    await shown('login-email').fill('zoe@example.test');
    await shown('login-password').fill('orvane-test');
    await shown('login-submit').click();
    await shown('member-price-applied').first().waitFor();
    assert.equal((await lastSearch()).useMemberDiscount, 'true');
  },
);

/*
 * Takes guests through the cruise search: from the home tab to a cabin and its order, through a
 * long list with sorting and a ship filter, and out of a search that finds nothing. The clock is
 * fixed, so that the sailing dates stay in the future. Prices and texts are checked on the screen,
 * while the log of the search path shows which pages and filters were asked for. That log is
 * emptied midway, so the counts after it begin at zero.
 */
import assert from 'node:assert/strict';

import { journey } from './journey.ts';

const NOW = '2031-03-03T02:00:00Z';
const SEARCH = '/web-api/v1/cruise/search';

journey(
  'a guest finds a cruise from the home tab, and pays for a cabin what was shown',
  { now: NOW },
  async ({ page, backend, start, shown }) => {
    await start();
    await shown('home-search-tab-cruise').click();
    await shown('destination-select-btn').click();
    await shown('keyword-input').fill('台灣');
    await shown('place-TWKEL').click();
    await shown('place-hint').getByText('基隆').waitFor();
    await shown('place-all').click();
    await shown('destination-select-btn').click();

    const card = shown('cruise-card-9001');
    await card.getByText('TWD 20,000').waitFor();
    await card.getByText('沖繩五日郵輪').click();
    // What was found can be had on the day that opens.
    const cabin = shown('activity-plan-item-90012');
    await cabin.getByText('TWD 23,275').waitFor();
    // The event goes straight to the element, without the checks for visibility and position that
    // a normal press waits for.
    await shown('card-filter-2031-03-13').dispatchEvent('click');
    await cabin.getByTestId('member-price-login').click();
    await shown('login-email').fill('mei@example.test');
    await shown('login-password').fill('orvane-test');
    await shown('login-submit').click();
    // The login started at the cabin's price, so the guest has to land on the same cabin, now with
    // the member price in place of 23,275.
    await cabin.getByText('TWD 22,810').waitFor();

    await shown('activity-plan-select-btn-90012').click();
    // Two cabin places cost 45,619 and not 2 x 22,810 = 45,620, so the total must not be built
    // from the rounded price of one.
    await shown('package-info').getByText('TWD 45,619', { exact: true }).waitFor();
    await shown('activity-plan-book-btn-90012').click();
    await page.getByText('訂單總額 TWD 45,619').waitFor();

    const [preview] = await backend.log('/web-api/v1/order/preview');
    const { roomId, activityStartDate, people } = preview!.body as Record<string, unknown>;
    // The guest never set a number of people, so the two adults are those the price was shown for.
    // Only these fields are compared, and others in the body may change freely.
    assert.deepEqual(
      { roomId, activityStartDate, people },
      { roomId: 90012, activityStartDate: '2031-03-13', people: [{ adult: 2, child: [] }] },
    );
  },
);

journey(
  'a guest narrows a list of cruises to a ship, sorts it and reads on to its end',
  { now: NOW, locale: 'en-US' },
  async ({ backend, start, shown, calls, page }) => {
    // The list asks for 20 at a time, and searches with another limit are left out of the count.
    const readQueries = async () =>
      (await backend.log(SEARCH)).map(({ query }) => query).filter(({ limit }) => limit === '20');

    await start('orvane://cruise/list/port/JPTYO/route/all');
    await shown('result-text').getByText('21').waitFor();
    const list = shown('cruise-list');
    // Scrolls until the second page is asked for. After 30 turns it gives up, and the comparison
    // below then shows which request is missing.
    for (let turn = 0; turn < 30 && (await readQueries()).length < 2; turn++) {
      await list.hover();
      await page.mouse.wheel(0, 1500);
      await page.waitForTimeout(100);
    }
    // With 21 cruises the pages begin at 0 and 20. The route "all" of the link is sent as no route
    // at all, and the language is zh-tw although the browser's is en-US.
    assert.deepEqual(
      (await readQueries()).map(({ offset, portId, routeId, locale, currency }) => [
        offset,
        portId,
        routeId,
        locale,
        currency,
      ]),
      [
        ['0', 'JPTYO', undefined, 'zh-tw', 'TWD'],
        ['20', 'JPTYO', undefined, 'zh-tw', 'TWD'],
      ],
    );

    /** Until its cruises show: what a sheet covers before that is a list that nobody saw. */
    const searchBy = async (button: string) => {
      // The wait begins before the press, since a quick answer could otherwise arrive unnoticed.
      const answered = page.waitForResponse(/cruise\/search/);
      await shown(button).click();
      await answered;
      await list.waitFor();
    };
    // A search that the guest comes back to begins at its first page again.
    await backend.clearLog();
    // The count starts at 0, so the log must hold one search after the first sort and two after
    // the second. A further page, or a repeated request, would break this.
    for (const [count, sort] of ['cruise-sort-radio-4', 'cruise-sort-radio-1'].entries()) {
      await shown('cruise-sort-btn').click();
      await searchBy(sort);
      assert.equal((await readQueries()).length, count + 1);
    }

    await shown('cruise-filter-btn').click();
    await shown('cruise-filter-search').fill('晨曦');
    await shown('cruise-ship-31').click();
    await searchBy('cruise-filter-confirm-btn');
    await shown('cruise-filter-btn').getByText('1', { exact: true }).waitFor();
    await shown('cruise-sort-btn').click();
    await searchBy('cruise-sort-radio-4');
    await shown('cruise-sort-btn').getByText('價格高到低').waitFor();
    // The last search carries the sort and the ship chosen before it, together with the ship's
    // company, and starts at the first page.
    const { offset, companyIds, cruiseIds, sortBy } = (await readQueries()).at(-1)!;
    assert.deepEqual([offset, companyIds, cruiseIds, sortBy], ['0', '3', '31', 'priceDesc']);

    const events = (await calls('analytics')).map(({ args }) => args[0]);
    // One for the first list, two for the sorts, one for the filter and one for the last sort make
    // five. The page loaded by scrolling adds none.
    assert.equal(events.filter((name) => name === 'view_item_list').length, 5);
    const seen = (await calls('segmentation'))
      .map(({ args }) => args[0] as { name?: string; data: string; location?: string })
      .find(({ name }) => name === 'List_List_Page_Cruise');
    assert.equal(seen!.location, 'orvane://cruise/list/port/JPTYO/route/all');
    assert.deepEqual(JSON.parse(seen!.data), { locale: 'zh-tw', aff_id: null, cruise_port: 'JPTYO' });
  },
);

journey(
  'a ship that does not sail from a port leaves a way to those that do',
  { now: NOW },
  async ({ page, backend, start, shown }) => {
    // Two searches fail and later ones are answered, so the second start below gets a real result.
    await backend.next({ path: SEARCH, status: 500, times: 2 });
    await start('orvane://cruise/list/port/TWKEL/route/all');
    await page.getByText('發生未知錯誤').waitFor();
    await start('orvane://cruise/list/port/TWKEL/route/all?cruiseIds=51');
    await shown('empty-result').getByText('沒有相對應的郵輪航程', { exact: true }).waitFor();
    assert.equal(await shown('cruise-filter-btn').count(), 0);
    // The press drops the ship but keeps the port, and the cruises that do sail from it appear
    // with their filter button.
    await shown('filter-search').click();
    await shown('cruise-card-9001').waitFor();
    await shown('cruise-filter-btn').waitFor();
  },
);

/*
 * Follows a guest from the home screen to a list of stays and back, and checks that links set by
 * editors are opened or refused. The first journey compares the logged searches with the choices
 * made, then moves the clock past them. The second changes the back end's content before the
 * start, as the home screen loads it then.
 */
import assert from 'node:assert/strict';

import { type Guest, journey } from './journey.ts';

const STAY_SEARCH = '/web-api/v1/bnbs/search';

/**
 * Binds a guest and returns a function that clicks test ids one after another. The order counts,
 * as a button may appear only once the one before it has been pressed.
 */
const presser =
  ({ shown }: Guest) =>
  async (...testIds: string[]) => {
    for (const testId of testIds) await shown(testId).click();
  };

journey(
  'a first search leads to its stays, and back home it is kept',
  { now: '2031-03-03T02:00:00Z' },
  async (guest) => {
    const { page, backend, start, shown } = guest;
    const press = presser(guest);
    await start();
    await press('destination-select-btn');
    await shown('keyword-input').fill('台北');
    await shown(/^destination-option-/)
      .filter({ hasText: '台北市' })
      .first()
      .click();
    await press('calendar-day-2031-03-14', 'calendar-day-2031-03-16', 'next-step-btn');
    // One press on plus makes two adults, since the count starts at one.
    await press('adult-picker-plus', 'quantity-search-btn');
    await shown('stay-list').waitFor();

    const searches = await backend.log(STAY_SEARCH);
    assert.equal(searches.length, 1);
    const { type, country, city, checkInDate, checkOutDate, adult, quantity } = searches[0]!.query;
    assert.deepEqual(
      { type, country, city, checkInDate, checkOutDate, adult, quantity },
      {
        type: 'city',
        country: 'tw',
        city: 'taipei-city',
        checkInDate: '2031-03-14',
        checkOutDate: '2031-03-16',
        adult: '2',
        quantity: '1',
      },
    );

    await page.goBack();
    await shown('home-scroll').waitFor();
    const bar = await shown('destination-select-btn').textContent();
    assert.match(String(bar), /^台北市03\/14 \(五\) - 03\/16 \(日\), 1 房, 2 人/);
    // Long enough for the home screen to lead away again.
    await page.waitForTimeout(1000);
    assert.equal(await shown('home-scroll').count(), 1);
    // Still a single search: going back neither repeats it nor opens the list again.
    assert.equal((await backend.log(STAY_SEARCH)).length, 1);

    // The app stays open until the dates have passed.
    await page.clock.fastForward(15 * 24 * 60 * 60 * 1000);
    await press('destination-select-btn', 'search-modal-search-btn');
    await page.getByText('此時段沒有可預訂的住宿，請重新設定日期。').waitFor();
    await press('alert-button-0', 'destination-select-btn');
    await shown('stay-list').waitFor();
    const { query } = (await backend.log(STAY_SEARCH)).at(-1)!;
    assert.deepEqual([query.checkInDate, query.checkOutDate], ['2031-03-19', '2031-03-20']);
  },
);

journey('what editors write leads where they say, but never runs', {}, async (guest) => {
  const { page, backend, start, shown, calls } = guest;
  const press = presser(guest);
  await backend.patch('icons/1', { url: 'javascript:alert(1)' });
  await backend.next({ path: '/content/ctf-api/v1/indexSpecialSections', status: 500, body: {} });
  await start();

  await shown('home-featured-card-11').waitFor();
  await page.getByText('國外', { exact: true }).click();
  await shown('home-featured-card-13').waitFor();
  assert.equal(await shown('home-featured-card-11').count(), 0);
  // The failed request costs the home screen its special section but not the cards.
  assert.equal(await shown('home-special-0').count(), 0);

  await press('home-icon-Index_Click_Icon_1');
  // The script address reaches neither the system opener nor a new tab.
  assert.deepEqual(await calls('openExternal'), []);
  assert.equal(page.context().pages().length, 1);
  await press('home-icon-Index_Click_Icon_3');
  await shown('home-scroll').waitFor({ state: 'detached' });
  const events = (await calls('analytics')).map(({ args }) => args[0]);
  // Both presses are reported, even the one that led nowhere.
  assert.deepEqual(
    events.filter((name) => String(name).startsWith('Index_Click')),
    ['Index_Click_Icon_1', 'Index_Click_Icon_3'],
  );
});

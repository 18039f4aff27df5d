import assert from 'node:assert/strict';

import { type Guest, journey } from './journey.ts';

const TAIPEI = 'orvane://list/tw/taipei-city/city/taipei-city/';

function walkOf({ page, backend, shown }: Guest) {
  return {
    shown,
    press: (...testIds: string[]) =>
      testIds.reduce((before, testId) => before.then(() => shown(testId).click()), Promise.resolve()),
    /** What the list was last asked for, once that is all of `wanted`. */
    async expectSearch(wanted: Record<string, string>) {
      let query: Record<string, string> = {};
      for (let tries = 0; tries < 50; tries += 1) {
        query = (await backend.log('/web-api/v1/bnbs/search')).at(-1)?.query ?? {};
        if (Object.entries(wanted).every(([name, value]) => query[name] === value)) return;
        await page.waitForTimeout(100);
      }
      assert.deepEqual({ ...query, ...wanted }, query);
    },
  };
}

journey(
  'a guest changes dates, guests, price and order of a search',
  { now: '2031-03-03T02:00:00Z' },
  async (guest) => {
    const { page, start } = guest;
    const { shown, press, expectSearch } = walkOf(guest);
    await start(TAIPEI);
    await expectSearch({ checkInDate: '2031-03-04', checkOutDate: '2031-03-05' });

    await press('header-search-bar', 'search-modal-date', 'calendar-day-2031-03-08', 'calendar-day-2031-03-10');
    assert.equal(await shown('date-range-text').textContent(), '2031/03/08 (六) - 2031/03/10 (一), 2 晚');
    await press('destination-select-btn');
    await expectSearch({ checkInDate: '2031-03-08', checkOutDate: '2031-03-10' });

    await press('header-search-bar', 'search-modal-quantity', 'child-picker-plus');
    // The press on the button ends the typing, and must already search for what the box then shows.
    await shown('room-picker-input').fill('45');
    await press('quantity-search-btn');
    await expectSearch({ quantity: '30', adult: '29', childAges: '19' });
    assert.match(String(await shown('header-search-bar').textContent()), /30 房, 30 人/);

    await press('header-search-bar', 'search-modal-quantity', 'adult-picker-minus');
    await shown('room-picker-input').fill('1');
    await press('quantity-search-btn');
    await expectSearch({ quantity: '1', adult: '28' });

    await press('list-sort-btn', 'radio-selector-priceAsc');
    await expectSearch({ sortBy: 'priceAsc' });

    await press('list-filter-btn');
    const thumb = await shown('slider-start').boundingBox();
    assert.ok(thumb);
    await page.mouse.move(thumb.x + 13, thumb.y + 13);
    await page.mouse.down();
    await page.mouse.move(thumb.x + 13 + 34, thumb.y + 13, { steps: 5 });
    await page.mouse.up();
    await shown('slider-end').press('ArrowLeft');
    assert.equal(await shown('slider-end').getAttribute('aria-valuenow'), '14850');
    await press('checkbox-freeCancel', 'filter-apply-btn');
    await expectSearch({ minPrice: '1500', maxPrice: '14850', 'hotFilter[]': 'freeCancel' });
  },
);

journey('the head of the list names the search of its stays', { now: '2031-03-03T02:00:00Z' }, async (guest) => {
  const { page, start } = guest;
  const { shown, press, expectSearch } = walkOf(guest);
  await start(TAIPEI);
  await expectSearch({ checkInDate: '2031-03-04' });
  const head = shown('header-search-bar').getByText('03/04 (二) - 03/05 (三)');
  await press('header-search-bar', 'search-modal-date', 'calendar-day-2031-03-08', 'calendar-day-2031-03-10');
  await press('header-back-btn');
  await page.goBack();
  await head.waitFor();

  // The app stays open until these dates, too, have passed.
  await page.clock.setSystemTime('2031-03-09T02:00:00Z');
  await press('header-search-bar', 'search-modal-search-btn', 'alert-button-0', 'search-modal-search-btn');
  await expectSearch({ checkInDate: '2031-03-10', checkOutDate: '2031-03-11' });
});

journey('dates that have passed are mended once', { now: '2031-03-03T02:00:00Z', locale: 'en-US' }, async (guest) => {
  const { page, start } = guest;
  const { shown, press, expectSearch } = walkOf(guest);
  await start(TAIPEI);
  await shown('result-text').waitFor();
  await press('header-search-bar', 'search-modal-date', 'calendar-day-2031-03-04', 'calendar-day-2031-03-06');
  await press('header-back-btn', 'search-modal-quantity');
  await page.clock.setSystemTime('2031-03-07T02:00:00Z');
  await press('quantity-search-btn', 'alert-button-0', 'quantity-search-btn');
  await expectSearch({ checkInDate: '2031-03-08', checkOutDate: '2031-03-09' });
  assert.equal(await shown('alert').count(), 0);
});

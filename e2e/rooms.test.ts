import assert from 'node:assert/strict';

import { journey } from './journey.ts';

journey(
  'a guest learns what keeps a plan from being booked, stays longer and books it',
  { locale: 'en-US', now: '2031-03-03T02:00:00Z' },
  async ({ start, shown, calls, page }) => {
    await page.route('**/v1/rooms?*', (route) => route.fulfill({ status: 500 }));
    await start('orvane://view/1001');
    await page.getByText('An unknown error has occurred').waitFor();
    await page.unroute('**/v1/rooms?*');
    await page.getByText('Reload', { exact: true }).click();
    await shown('room-more-12').click();
    const plan = shown('rateplan-12-124');
    await plan.getByText('This plan has a 3-night minimum stay').waitFor();
    assert.equal(await plan.getByTestId('plan-price').count(), 0);

    await plan.getByText('Change dates').click();
    await shown('calendar-day-2031-03-10').click();
    await shown('calendar-day-2031-03-13').click();
    await shown('destination-select-btn').click();

    await shown('room-more-12').click();
    await plan.getByText('1 room / 3 nights').waitFor();
    const price = await plan.getByTestId('plan-price').textContent();
    assert.equal(price, 'TWD 7,200');
    await plan.getByText('Cleaning fee not included: TWD 300 per stay').waitFor();
    await plan.getByTestId('plan-book-btn').click();
    await page.getByText('TWD 7,500').filter({ visible: true }).first().waitFor();
    let bookings: unknown[] = [];
    // The report waits for what marketing has stored.
    while (bookings.length === 0) {
      bookings = (await calls('analytics')).filter(({ args }) => args[0] === 'begin_checkout');
    }
    assert.match(JSON.stringify(bookings), /"item_variant":"124".*"start_date":"2031-03-10","end_date":"2031-03-13"/);

    // Nobody has seen the rooms that failed to load.
    const views = (await calls('analytics')).filter(({ args }) => args[0] === 'view_item');
    assert.deepEqual(
      views.map(({ args }) => (args[1] as { items: unknown[] }).items.length > 0),
      [true, true],
    );
  },
);

journey(
  'a stay with rail tickets is booked for the guests of each room',
  { locale: 'en-US', now: '2031-03-03T02:00:00Z' },
  async ({ start, shown, page, openLink }) => {
    await start('orvane://view/1700');
    await shown('thsr-plan-select-btn').click();
    // Each of the two guests has a ticket.
    await shown('number-picker-adult-with-bed-plus').click();
    await shown('thsr-quantity-confirm-btn').click();
    await page.getByText('Adults: 2').waitFor();
    await shown('thsr-plan-book-btn').waitFor();
    await page.getByText('My plan').waitFor();

    await openLink('orvane://view/1701');
    await shown('thsr-rate-plan-btn').getByText('See plans').waitFor();
  },
);

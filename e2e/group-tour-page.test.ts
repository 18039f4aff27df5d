/*
 * Follows group tours from the list to the deposit, through the months of a tour page, and to
 * tours that can no longer be booked. The clock stands in March 2031, and departures are rewritten
 * in the backend where a month needs a certain number of them. Scroll positions matter as much as
 * texts here, since the page opens at a chosen date and is found again where it was left. Requests
 * and recorded calls confirm the months loaded, the sum paid and the views counted.
 */
import assert from 'node:assert/strict';

import { fillCard } from './fillCard.ts';
import { journey } from './journey.ts';

const NOW = '2031-03-03T02:00:00Z';
const LIST = 'orvane://group/list/region/11?departureFrom=2031-03-06&departureTo=2031-06-30';

journey(
  'a guest finds a date of a group tour in the popup, logs in there, and pays the deposit for two',
  { now: NOW, locale: 'en-US' },
  async (guest) => {
    const { page, backend, start, shown } = guest;
    await start(LIST);
    await shown('group-dates-more').click();
    const april = shown('tour-date-71-2031-04-22');
    await april.getByText('TWD 31,255').waitFor();
    const months = (await backend.log('/web-api/v1/tours')).map(({ query }) => query.activityStartDate);
    // The current month is asked for from today, the next from its first day. The two may be sent
    // in either order, hence the sort.
    assert.deepEqual(months.sort(), ['2031-03-03', '2031-04-01']);
    // May is not among the months loaded so far. Reaching the rows of April is what brings it.
    await april.scrollIntoViewIfNeeded();
    await shown('tour-date-71-2031-05-08').waitFor();

    await april.getByTestId('member-price-login').click();
    await shown('login-email').fill('mei@example.test');
    await shown('login-password').fill('orvane-test');
    await shown('login-submit').click();
    await april.getByText('TWD 30,630').waitFor();
    await april.getByTestId('tour-date-view-btn').click();

    const tour = shown('tour-71-2031-04-22');
    await tour.getByText('TWD 30,630').waitFor();
    // The page has to move down by itself to the date chosen in the popup.
    await page.waitForFunction(() => document.querySelector('[data-testid=group-page-scroll]')!.scrollTop > 300);
    await tour.getByTestId('activity-plan-select-btn-71').click();
    const sheet = shown('package-info');
    await sheet.getByText('2031/04/22 (二)').waitFor();
    // For two the whole price is 2 x 30,630 = 61,260, beside a deposit of 10,000.
    await shown('package-quantity-plus').click();
    await sheet.getByText('TWD 10,000').waitFor();
    await sheet.getByText('TWD 61,260').waitFor();
    await shown('activity-plan-book-btn-71').click();

    for (const [index, name] of ['林安安', 'BABA KENJI'].entries()) {
      await shown(`apply-traveller-${index}`).click();
      // A name can be on the screen more than once, and the last visible one is pressed.
      await page.getByText(name, { exact: true }).filter({ visible: true }).last().click();
    }
    await shown('check-next-step').click();
    // The titles of some hold links.
    for (const box of ['check-consumer-info', 'check-passport-notice', 'acceptTerms1', 'acceptTerms2']) {
      await shown(box).click({ position: { x: 20, y: 20 } });
    }
    await shown('check-submit').click();
    await shown('deposit-section').getByText('TWD 10,000').waitFor();
    await shown('deposit-section').getByText('TWD 61,260').waitFor();

    // Nothing can be paid before a way to pay has been chosen.
    assert.ok(await shown('payment-submit').isDisabled());
    await shown('deposit-radio-2').click();
    await shown('method-line_pay').click();
    // A wallet would take the whole price.
    await shown('deposit-radio-1').click();
    // No card is chosen as the method first: going back to the deposit has to replace the wallet,
    // or these fields would not be there.
    await fillCard(guest, '4242 4242 4242 4242');
    // Both start together, so the request cannot slip by before anyone waits for it.
    const [payment] = await Promise.all([page.waitForRequest(/pay-by-prime/), shown('payment-submit').click()]);
    // Only the named fields are compared. The amount is the deposit and not the 61,260 of the
    // whole price.
    assert.partialDeepStrictEqual(payment.postDataJSON(), { amount: 10_000, depositType: 1, orderPaymentsType: 1 });
    await shown('success').waitFor();
  },
);

journey(
  'a guest looks through the months of a group tour',
  { now: NOW },
  async ({ page, backend, start, openLink, shown, calls }) => {
    const pack = await backend.read<{ departures: object }>('packages/73');
    // The other settings of the departures are spread back in, so that only the days of the month
    // change.
    await backend.patch('packages/73', { departures: { ...pack.departures, monthDays: [10, 11, 12, 26] } });
    await start('orvane://group/7001');
    const rows = shown(/^tour-7\d-/);
    const more = shown('more-tours-btn');
    await more.click();
    // The seventh row shows that the list has unfolded, and the count then rules out an eighth.
    await rows.nth(6).waitFor();
    assert.equal(await rows.count(), 7);

    // Another month comes folded.
    await shown('card-filter-2031-06').click();
    await shown('tour-73-2031-06-10').waitFor();
    assert.equal(await rows.count(), 5);
    await shown('card-filter-2031-03').click();
    const soldOut = shown('tour-72-2031-03-15');
    // The whole text is compared, so a row that is sold out shows neither a price nor a button.
    assert.equal(await soldOut.innerText(), '2031/03/15 (六)\n已售罄');

    // Months with as many departures are one view, and the others one more.
    const views = async () => (await calls('analytics')).filter(({ args }) => args[0] === 'view_item').length;
    assert.equal(await views(), 1);

    // Without the departures of this package July has fewer than the months before, which is what
    // makes it a new view.
    await backend.patch('packages/73', { departures: { ...pack.departures, monthDays: [] } });
    await shown('card-filter-2031-07').click();
    await shown('tour-72-2031-07-15').waitFor();
    // The event may come after the rows, so it gets about five seconds. The check below then also
    // fails on a third.
    for (let tries = 0; tries < 50 && (await views()) < 2; tries += 1) await page.waitForTimeout(100);
    assert.equal(await views(), 2);

    await shown('tour-year-picker').click();
    await page.getByText('2032', { exact: true }).filter({ visible: true }).click();
    await shown('tour-71-2032-01-08').waitFor();
    assert.equal(await shown(/^card-filter-2031/).count(), 0);

    // The guest comes back to this place and month, also from a page that has switched the currency.
    const readPlace = () => shown('group-page-scroll').evaluate((scroller) => scroller.scrollTop);
    // Measured before leaving, to be compared with the position after the way back.
    const place = await readPlace();
    await openLink('https://www.orvane.test/zh-tw/view/tw/taipei-city/1001/?currency=USD');
    await shown('room-more-12').waitFor();
    await page.goBack();
    await shown('tour-71-2032-01-08').waitFor();
    // At the very top the comparison below would hold even if the position had been lost.
    assert.ok(place > 0);
    assert.ok(Math.abs((await readPlace()) - place) < 2);

    // The itinerary opens at the wanted day, also when a photo above has pushed that day down.
    const latePhoto = Promise.withResolvers<void>();
    // Holds back the photo of the first day until the itinerary has opened at day 3. Its late
    // arrival then changes the height above that day.
    await page.route(/7001-day-1\//, (route) => latePhoto.promise.then(() => route.continue()));
    await shown('itinerary-more-3').click();
    const itinerary = shown('daily-information');
    // A day's dashed line grows once the day has told its new size.
    await page.waitForFunction(() => {
      const day = document.querySelector('[data-testid=daily-information] [data-testid=itinerary-day-3]');
      const line = day?.firstElementChild?.lastElementChild;
      return !!line && line.getBoundingClientRect().height > 420;
    });
    latePhoto.resolve();
    await itinerary.getByText('載入中').waitFor({ state: 'detached' });
    // Day 3 must still begin at 56 + 52 = 108, less than 2 pixels off, after the photo has come
    // in.
    const { y } = (await itinerary.getByTestId('itinerary-day-3').boundingBox())!;
    assert.ok(Math.abs(y - 56 - 52) < 2, `day 3 begins at ${y}`);
  },
);

journey(
  'a guest is led away from a tour that is gone, and sees that another has no date left',
  { now: NOW },
  async ({ page, backend, start, openLink, shown }) => {
    await start('orvane://group/5002');
    await page.getByText('此方案目前無法預訂').waitFor();
    // Confirming the message leads to the home screen with its search for groups, not back to the
    // missing tour.
    await page.getByRole('button', { name: 'OK' }).click();
    await shown('home-search-tab-group').waitFor();

    const { departures } = await backend.read<{ departures: object }>('packages/70021');
    // With no weekdays left the tour still exists but has no departures, so the page opens and
    // says that all dates are full.
    await backend.patch('packages/70021', { departures: { ...departures, weekdays: [] } });
    await openLink('orvane://group/7002');
    await shown('tour-section').getByText('目前所有出發日皆已額滿').waitFor();
    // Without dates there are no months to choose from either.
    assert.equal(await shown(/^card-filter-/).count(), 0);
  },
);

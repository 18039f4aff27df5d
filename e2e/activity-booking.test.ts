/*
 * Books activities, packages and a tour through the app in a browser, against a backend that the
 * journeys can prepare and question. A journey opens a product by link, chooses on the page and
 * goes on to the checkout, where the price or the logged requests are checked. Failures, delays
 * and a full day are arranged before the step that causes the request, and that order has to stay.
 */
import assert from 'node:assert/strict';

import { journey } from './journey.ts';

const NOW = '2031-03-03T02:00:00Z';

journey(
  'a guest books a package for more people than it includes, at the price that was shown',
  { now: NOW },
  async ({ page, backend, start, openLink, shown }) => {
    await start('orvane://activity/5002');
    await shown('activity-plan-select-btn-50021').click();
    const summary = shown('package-summary');
    const price = (text: string) => shown('package-info').getByText(text, { exact: true });
    await price('TWD 9,800').waitFor();

    // One package covers two people: an extra adult makes three, and a second package in place of
    // that adult makes four.
    await shown('package-extra-adult-plus').click();
    await summary.getByText('3人份 / 3日').waitFor();
    // Another quantity begins without extra guests.
    await shown('package-quantity-plus').click();
    await summary.getByText('4人份 / 3日').waitFor();
    await shown('package-extra-adult-plus').click();
    await shown('package-extra-child-11-plus').click();
    await summary.getByText('6人份 / 3日').waitFor();
    // Two packages at 9,800 are 19,600; the adult and the child add 4,800.
    await price('TWD 24,400').waitFor();

    // Another currency has its own price, and none until that can be read.
    await openLink('orvane://currency');
    // The refusal is in place before the currency changes, so the first read of prices in yen
    // fails and the sheet has to offer to load again.
    await page.route(/v1\/(activity|rooms)/, (route) => route.fulfill({ status: 400, json: {} }));
    await shown('currency-JPY').click();
    await page.goBack();
    const reload = shown('package-info').getByText('重新載入');
    await reload.waitFor();
    await page.unrouteAll();
    await reload.click();
    await price('JPY 122,000').waitFor();

    await shown('activity-plan-book-btn-50021').click();
    // The sheet showed yen, but the checkout names the amount in TWD that was seen before the
    // change.
    await page.getByText('付款金額 TWD 24,400').waitFor();
    const [preview] = await backend.log('/web-api/v1/order/preview');
    // The guests are spread over the two packages: three adults in the first, two adults and the
    // child in the second, six together.
    assert.deepEqual((preview!.body as { people: unknown }).people, [
      { adult: 3, child: [] },
      { adult: 2, child: [{ age: 11, count: 1 }] },
    ]);
  },
);

journey(
  'a guest puts a package together, and pays what the chosen parts cost',
  { now: NOW, locale: 'en-US' },
  async ({ page, backend, start, openLink, shown }) => {
    await start('orvane://land-tour/item/5022');
    await shown('package-module-choose-btn-50221').click();
    const price = shown('module-picker-price');
    const book = shown('module-picker-book-btn');
    await price.getByText('請選擇所有選項').waitFor();

    // The later bus has no lunch of this kind.
    await shown('module-option-1-21').click();
    assert.ok(await shown('module-option-0-12').isDisabled());
    // A second press takes the choice back, which frees option 0-12 again; the click on that one
    // would otherwise wait for it until the time runs out.
    await shown('module-option-1-21').click();
    await shown('module-option-0-12').click();
    assert.ok(await shown('module-option-1-skip').isDisabled());
    await shown('module-option-1-22').click();
    await price.getByText('TWD 1,800').waitFor();

    // Just the next price request fails. Without a price the picker falls back to its prompt and
    // can't be booked, and the next change of a count asks again. The ticket added during the
    // failure still counts, as the preview's body shows.
    await backend.next({ path: '/web-api/v1/activity/5022/packages/50221/price', status: 400 });
    await shown('ticket-3-plus').click();
    await price.getByText('請選擇所有選項').waitFor();
    assert.ok(await book.isDisabled());
    await page.getByRole('button', { name: '成人 +' }).click();
    await price.getByText('TWD 5,000').waitFor();

    // What is chosen stays in another currency, at the price in that one.
    for (const [currency, amount] of [
      ['JPY', 'JPY 25,000'],
      ['TWD', 'TWD 5,000'],
    ]) {
      await openLink('orvane://currency');
      await shown(`currency-${currency}`).click();
      await page.goBack();
      await price.getByText(amount!).waitFor();
    }

    await book.click();
    await page.getByText('付款金額 TWD 5,000').waitFor();
    const [preview] = await backend.log('/web-api/v1/order/preview');
    assert.deepEqual((preview!.body as { ticketCount: unknown }).ticketCount, [
      { id: 3, count: 1 },
      { id: 4, count: 2 },
    ]);

    // Two of a package that has one price for everybody.
    await openLink('orvane://view/5021');
    await shown('package-module-choose-btn-50211').click();
    await shown('module-option-0-11').click();
    await shown('single-offering-plus').click();
    await price.getByText('TWD 3,000').waitFor();
    await book.click();
    await page.getByText('付款金額 TWD 3,000').waitFor();
  },
);

journey(
  'the chosen day stays under the booking screen and under another product, and a full one is not booked',
  { now: NOW },
  async ({ page, backend, start, openLink, shown }) => {
    const choose = shown('activity-plan-select-btn-50021');
    const sheet = shown('package-info');
    // The row of days slides with each choice.
    const chooseDay = (day: string) => shown(`card-filter-${day}`).dispatchEvent('click');
    await start('orvane://land-tour/item/5022');
    await shown('package-module-choose-btn-50221').waitFor();
    await openLink('https://www.orvane.test/zh-tw/activity/5002?activityStartDate=2031-12-10');
    await shown('activity-other-date-btn').waitFor();
    await shown('card-filter-2031-12-10').waitFor();
    await page.goBack();
    await shown('package-module-choose-btn-50221').waitFor();

    // At the second visit the page starts with the days that it knows, and hears late that the first is gone.
    const answer = Promise.withResolvers<void>();
    // The request is held, not refused: it goes on to the backend once the promise resolves, after
    // another day was chosen.
    await page.route(/bookable-dates/, (route) => answer.promise.then(() => route.continue()));
    await backend.put('calendar/50021/2031-03-06', { units: 0 });
    await openLink('orvane://activity/5002');
    await choose.click();
    await sheet.getByText('剩餘 0').waitFor();
    assert.ok(await shown('activity-plan-book-btn-50021').isDisabled());
    assert.ok((await backend.log('/web-api/v1/rooms')).every(({ query }) => query.roomQuantity === undefined));
    await page.goBack();

    await chooseDay('2031-03-13');
    await choose.click();
    await sheet.waitFor();
    // Released while the sheet for the 13th is open: the late list must not move the choice, which
    // the start date in the preview proves.
    answer.resolve();
    await page.getByTestId('card-filter-2031-03-14').waitFor({ state: 'attached' });
    await shown('activity-plan-book-btn-50021').click();
    await page.getByText('付款金額 TWD 9,800').waitFor();
    const [preview] = await backend.log('/web-api/v1/order/preview');
    assert.equal((preview!.body as { activityStartDate: string }).activityStartDate, '2031-03-13');
  },
);

journey(
  'a guest who is quicker than the answers books a tour as a tour',
  { now: NOW },
  async ({ backend, start, shown }) => {
    // The answer about the type comes four seconds late, and the presses below don't wait for it.
    // The empty log at the end shows that the tour was not read as an activity meanwhile.
    await backend.next({ path: '/web-api/v1/bnbs/7001/type', delayMs: 4000 });
    await start('orvane://group/7001');
    await shown('card-filter-2031-06').click();
    await shown('activity-plan-select-btn-71').first().click();
    await shown('activity-plan-book-btn-71').click();
    await shown('check-total-price').getByText(/\d/).waitFor();
    assert.deepEqual(await backend.log('/web-api/v1/activity/7001'), []);
  },
);

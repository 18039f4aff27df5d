/*
 * Books rooms, an activity and a cabin through the checkout and looks at what happens when price,
 * coupon, network or guest do not behave as planned. Most journeys use openCheckout or openFor to
 * reach the form with a price on it, fillPurchaser for the first step and agree for the second,
 * then submit. Failures are prepared in two places: in the backend, through queued answers and
 * changed records, or in the browser, through routes and the offline switch. Either has to be set
 * up before the press that is to meet it. Results are read from the backend's log and its stored
 * orders as well as from the screen.
 */
import assert from 'node:assert/strict';

import { type Guest, journey } from './journey.ts';

const now = '2031-03-03T02:00:00Z';

/**
 * Opens a stay without dates, which gives the night after `now`: the first journey finds
 * 2031-03-04 to 2031-03-05 in its order.
 */
async function openCheckout({ start, shown }: Guest) {
  await start('orvane://view/1001');
  await shown('room-more-12').click();
  await shown('rateplan-12-121').getByTestId('plan-book-btn').click();
  // Waits for a digit behind the currency, so a price that is still on its way does not count as
  // there.
  await shown('check-total-price')
    .getByText(/TWD \d/)
    .waitFor();
}

/**
 * Belongs to the first step of the form. The email goes into both fields, as the repeated one has
 * to match.
 */
async function fillPurchaser({ shown }: Guest, email: string) {
  await shown('contact-firstName').fill('Ann');
  await shown('contact-lastName').fill('Lee');
  await shown('contact-phoneNumber').fill('912345678');
  await shown('contact-email').fill(email);
  await shown('contact-emailConfirm').fill(email);
  await shown('check-password').fill('secret-12');
}

/**
 * Fills in what the second step requires. It finds the box by its English label, so the journeys
 * that call it run with the locale en-US.
 */
async function agree({ shown, page }: Guest) {
  await page.getByRole('combobox', { name: 'Check-in time' }).click();
  await page.getByTestId('picker-16:00-2').click();
  await shown('acceptTerms1').click();
  await shown('acceptTerms2').click();
}

journey(
  'a visitor books a room at the price shown, and two presses make one order',
  { locale: 'en-US', now },
  async (guest) => {
    const { shown, backend, page } = guest;
    await openCheckout(guest);

    // Pressed on an empty form, Next must leave the guest on the first step: the field is named as
    // required, and nothing of the second step is there.
    await page.getByRole('button', { name: 'Next', exact: true }).click();
    await page.getByRole('textbox', { name: 'First name (in English) Required' }).waitFor();
    assert.equal(await shown('checkin-info').count(), 0);

    await fillPurchaser(guest, 'ann@example.test');
    // The purchaser is Ann, the person who stays is Tom. The order must carry Tom as its resident.
    await shown('check-guest-is-not-me').click();
    await shown('contact-contactFirstName').fill('Tom');
    await shown('contact-contactLastName').fill('Ray');
    await shown('contact-contactPhoneNumber').fill('987654321');
    await shown('contact-contactEmail').fill('tom@example.test');
    await shown('check-next-step').click();
    await shown('check-submit').waitFor();
    await shown('check-with-ubn').click();
    await shown('check-ubn').fill('04595257');
    await agree(guest);
    // Kept for the last assertion, which compares it with the amount on the payment screen.
    const price = await shown('check-total-price').innerText();
    const offlineBar = page.getByText('You are offline');
    // Submitting while offline must give a message and no order. Since one request is expected in
    // the log at the end, one sent late from this press would be noticed too.
    await page.context().setOffline(true);
    await offlineBar.waitFor();
    await shown('check-submit').click();
    await page.getByRole('dialog').getByText('No internet access').waitFor();
    await page.getByRole('dialog').getByText('Confirm').click();
    await page.context().setOffline(false);
    // The bar goes once the app itself has noticed the network. A press before that could still be
    // answered with the offline message.
    await offlineBar.waitFor({ state: 'detached' });
    await shown('check-submit').dblclick();
    await shown('payment').waitFor();

    const made = (await backend.log('/web-api/v1/order')).filter(
      ({ method, path }) => method === 'POST' && path.endsWith('/order'),
    );
    // Counts requests rather than stored orders, so the second press must already be stopped in
    // the app.
    assert.equal(made.length, 1);
    assert.partialDeepStrictEqual(made[0]!.body, { resident: { firstName: 'Tom' }, ubn: '04595257' });
    const order = (await backend.read<Record<string, unknown>[]>('orders')).at(-1);
    assert.partialDeepStrictEqual(order, {
      itemId: 1001,
      checkInDate: '2031-03-04',
      checkOutDate: '2031-03-05',
      status: 'incomplete',
      bill: { sale: { room: { id: 12 }, plan: { id: 121 } } },
      form: { checkInTime: '16:00' },
    });
    // The amount that the payment asks for is the one that was agreed to.
    assert.equal(await shown('check-total-price').innerText(), price);
  },
);

// The coupon takes the price from TWD 3,000 to TWD 2,700, and giving it up brings back 3,000. The
// order is then refused as sold out.
journey(
  'a coupon lowers the price, and a room that is gone meanwhile is not sold',
  { locale: 'en-US', now },
  async (guest) => {
    const { shown, backend, page } = guest;
    await openCheckout(guest);
    await fillPurchaser(guest, 'ann@example.test');
    await shown('check-next-step').click();
    await shown('check-apply-coupon').click();

    await shown('coupon-code').fill('NOPE');
    await shown('coupon-apply').click();
    await page.getByText('This coupon').first().waitFor();
    await shown('coupon-code').fill('WELCOME300');
    await shown('coupon-apply').click();
    await shown('check-total-price').getByText('TWD 2,700').waitFor();
    await shown('check-apply-coupon').click();
    await shown('coupon-WELCOME300').waitFor();
    await shown('coupon-not-use').click();
    await shown('check-total-price').getByText('TWD 3,000').waitFor();

    await agree(guest);
    // Queued for a POST to this path, so the answer is kept for the order itself. It must be in
    // place before submit is pressed.
    await backend.next({
      path: '/web-api/v1/order',
      method: 'POST',
      status: 400,
      body: { status: { code: '402005', msg: '' }, data: null },
    });
    await shown('check-submit').click();
    await page.getByText('sold out').waitFor();
    // The stay's page then shows what is left.
    await Promise.all([
      page.waitForResponse(/v1\/rooms\?/),
      page.waitForResponse(/unbookable-dates/),
      page.getByText('Back', { exact: true }).filter({ visible: true }).click(),
    ]);
    // The waits for both responses began together with the press on Back, so neither could be
    // missed, and the rooms seen here come after a fresh answer.
    await shown('room-more-12').waitFor();
    assert.equal(await page.getByTestId('payment').count(), 0);
  },
);

journey('a stay can be booked when its coupon ends while its page is open', { locale: 'en-US', now }, async (guest) => {
  const { start, shown, backend, page } = guest;
  // A locator is looked up anew at each use, so this one stays valid over reloads and returns to
  // the page.
  const book = shown('plan-book-btn').first();
  for (const address of ['', '?coupon=OWN500']) {
    // The previous round left the clock a day ahead, at which the coupon has ended, so it is set
    // back before the page loads.
    await backend.put('clock', { now });
    await start(`https://www.orvane.test/en-us/view/taiwan/kaohsiung/1016/${address}`);
    await book.waitFor();
    // A day and a minute after `now`, with the page already open: the page still promises the
    // coupon, the server no longer grants it.
    await backend.put('clock', { now: '2031-03-04T02:01:00Z' });
    await book.click();
    await page.getByText("This offer can't be used").waitFor();
    await page.getByText('Back', { exact: true }).filter({ visible: true }).click();
    await shown('stay-page').waitFor();
    // The refused preview is in the log too. Clearing it makes the first entry below the one of
    // the second press.
    await backend.clearLog();
    await book.click();
    await shown('check-total-price').getByText('TWD 2,700').waitFor();
    const [preview] = await backend.log('/web-api/v1/order/preview');
    assert.partialDeepStrictEqual(preview, { status: 200, body: { coupon: '' } });
  }
});

journey('a stay can be booked when its coupons do not suit the order', { locale: 'en-US', now }, async (guest) => {
  const { start, shown, backend, page } = guest;
  const book = shown('plan-book-btn').first();
  // Reads the oldest preview in the log, so the log has to be cleared between two presses for this
  // to tell the coupon of the latest.
  const readCoupon = async () => {
    const [preview] = await backend.log('/web-api/v1/order/preview');
    return (preview!.body as { coupon: string }).coupon;
  };
  // With a minimum of 50,000, far above the price of this stay, both coupons still exist but
  // neither fits the order.
  for (const code of ['WELCOME300', 'OWN500']) await backend.patch(`coupons/${code}`, { minAmount: 50_000 });
  await start('https://www.orvane.test/en-us/view/taiwan/kaohsiung/1016/?coupon=WELCOME300');
  // Without the one of the link the page promises its own.
  for (const code of ['WELCOME300', 'OWN500']) {
    // Three presses are needed in all: the first tries WELCOME300, the second OWN500, and the one
    // after the loop goes through with no coupon.
    await book.click();
    await page.getByText("This offer can't be used").waitFor();
    assert.equal(await readCoupon(), code);
    await page.getByText('Back', { exact: true }).filter({ visible: true }).click();
    await shown('stay-page').waitFor();
    await backend.clearLog();
  }
  await book.click();
  await shown('check-total-price').getByText('TWD 2,700').waitFor();
  assert.equal(await readCoupon(), '');
});

journey(
  "a cabin whose coupon has ended is offered again on the guest's day, and no more once it is sold out",
  { now },
  async ({ start, shown, backend, page }) => {
    await start('https://www.orvane.test/zh-tw/cruise/item/9103');
    // Sends the click event straight to the element, without Playwright's checks that it is
    // visible and can be reached by the pointer.
    await shown('card-filter-2031-03-18').dispatchEvent('click');
    const goBack = page.getByText('返回', { exact: true }).filter({ visible: true });

    await shown('activity-plan-select-btn-91031').click();
    await shown('activity-plan-book-btn-91031').waitFor();
    // One millisecond before `now`, so the coupon has just ended. It is changed after the plan is
    // on screen, so the page still counts on it.
    await backend.patch('coupons/SEA1000', { expireDate: Date.parse(now) - 1 });
    // The lookahead accepts a request for dates without couponCode in its query:
    // `bookable-dates/?couponCode=SEA1000` does not match. The wait starts before the press, so
    // the answer cannot slip by.
    const daysWithout = page.waitForResponse(/bookable-dates\/\?(?!.*couponCode)/);
    await shown('activity-plan-book-btn-91031').click();
    await page.getByText('此優惠不適用').waitFor();
    await goBack.click();
    await daysWithout;

    await shown('activity-plan-select-btn-91031').click();
    await shown('activity-plan-book-btn-91031').waitFor();
    // Now the cabin itself is gone, which must be told apart from the coupon's end: another
    // message, and the plan can no longer be selected afterwards.
    await backend.patch('packages/91031', { units: 0 });
    await backend.clearLog();
    await shown('activity-plan-book-btn-91031').click();
    await page.getByText('很抱歉，此方案已售完').waitFor();
    const [preview] = await backend.log('/web-api/v1/order/preview');
    // The day chosen at the start must still be the one asked for, even though the page has loaded
    // its dates again without the coupon.
    assert.partialDeepStrictEqual(preview, { body: { activityStartDate: '2031-03-18' } });
    await goBack.click();
    await shown('activity-plan-item-91031').waitFor();
    await page.getByTestId('activity-plan-select-btn-91031').waitFor({ state: 'detached' });
  },
);

journey('a guest who leaves before the price has come is not kept waiting', { locale: 'en-US', now }, async (guest) => {
  const { start, shown, backend, page } = guest;
  await start('orvane://view/1001');
  await shown('room-more-12').click();
  // Holds the price back for 20 seconds, long enough to leave the form while the loading cover is
  // up.
  await backend.next({ path: '/web-api/v1/order/preview', method: 'POST', delayMs: 20_000 });
  await shown('rateplan-12-121').getByTestId('plan-book-btn').click();
  await shown('personal-info').waitFor();
  await shown('app-loading').waitFor();
  await page.evaluate(() => history.back());
  await shown('room-more-12').waitFor();
  // The cover has to go with the checkout it belongs to. Left behind, it would lie over the stay's
  // page until the late answer came.
  await shown('app-loading').waitFor({ state: 'hidden' });
});

journey(
  'a booking that costs nothing is done at once, and its form is closed',
  { locale: 'en-US', now },
  async (guest) => {
    const { shown, page } = guest;
    await openCheckout(guest);
    await fillPurchaser(guest, 'ann@example.test');
    await shown('check-next-step').click();
    await shown('check-apply-coupon').click();
    await shown('coupon-code').fill('FREE');
    await shown('coupon-apply').click();
    // With nothing to pay, submitting leads to the success screen and skips payment, and going
    // back from there must reach the stay rather than the used form.
    await shown('check-total-price').getByText('TWD 0').waitFor();
    await agree(guest);
    await shown('check-submit').click();
    await shown('success').waitFor();
    await page.goBack();
    await shown('stay-page').waitFor();
  },
);

const PREVIEW = '/web-api/v1/order/preview';

/**
 * Takes the newest stored order, or undefined if there is none, in which case the comparisons with
 * it fail.
 */
const readLastOrder = async ({ backend }: Guest) => (await backend.read<unknown[]>('orders')).at(-1);

/**
 * `guests` is a piece of the query as it stands, such as adult=3&childAges=5&quantity=2. The dates
 * are fixed here, so callers vary just the people and the rooms.
 */
async function openFor({ start, shown }: Guest, guests: string) {
  await start(
    `https://www.orvane.test/en-us/view/taiwan/taipei/1001/?check_in_date=2031-04-07&check_out_date=2031-04-09&${guests}`,
  );
  await shown('room-more-12').click();
  await shown('rateplan-12-121').getByTestId('plan-book-btn').click();
  await shown('check-total-price')
    .getByText(/TWD \d/)
    .waitFor();
}

journey(
  'rooms that are filled while the price is on its way are booked so',
  { locale: 'en-US', now },
  async (guest) => {
    const { shown, backend } = guest;
    await openFor(guest, 'adult=3&childAges=5&quantity=2');
    await fillPurchaser(guest, 'ann@example.test');
    // Queued after openFor has seen a first price, so the delay hits the preview that the next
    // step asks for and the rooms are filled during those five seconds.
    await backend.next({ path: PREVIEW, method: 'POST', delayMs: 5000 });
    await shown('check-next-step').click();
    await shown('room-0-adult-plus').click();
    await shown('room-0-child-0').click();
    await agree(guest);
    await shown('check-submit').click();
    await shown('payment').waitFor();
    // The late price must not undo the rooms: three adults and a child of 5 become two adults and
    // the child in the first room and one adult in the second. Adults are stored as 20, children
    // by their age.
    assert.partialDeepStrictEqual(await readLastOrder(guest), { bill: { sale: { guests: [[20, 20, 5], [20]] } } });
  },
);

journey('a product that a link leads to gets a checkout of its own', { locale: 'en-US', now }, async (guest) => {
  const { shown, page, openLink } = guest;
  await openCheckout(guest);
  await fillPurchaser(guest, 'ann@example.test');
  await shown('check-next-step').click();
  // The first checkout is complete but not submitted, so there is something that could wrongly
  // spill into the next one.
  await agree(guest);

  await openLink('orvane://activity/5002');
  await shown('activity-plan-select-btn-50021').click();
  await shown('activity-plan-book-btn-50021').click();
  await shown('check-total-price')
    .getByText(/TWD \d/)
    .waitFor();
  // Neither Ann's name nor the stay's check-in part may turn up in the activity's form.
  assert.equal(await shown('contact-firstName').inputValue(), '');
  assert.equal(await page.getByTestId('checkin-info').count(), 0);
  await page.goBack();
  await shown('activity-plan-select-btn-50021').waitFor();
  // The second step back lands on the stay's page and not in the first checkout, which the link
  // has closed.
  await page.goBack();
  await shown('stay-page').waitFor();
});

journey('a price waits for the network, but not forever for its server', { locale: 'en-US', now }, async (guest) => {
  const { page, shown } = guest;
  await openCheckout(guest);
  await fillPurchaser(guest, 'ann@example.test');
  await page.context().setOffline(true);
  await shown('check-next-step').click();
  await shown('checkin-info').waitFor();
  // Twelve rounds of 5 seconds let a minute pass on the page's clock while it is offline. The
  // short real pause gives the page time to react to each jump.
  for (let tries = 0; tries < 12; tries++) {
    await page.clock.fastForward(5000);
    await page.waitForTimeout(50);
  }
  // Only what gets lost while there is a network counts, also when a gateway answers for the server.
  const unavailable = { status: 503, json: { message: 'Service Unavailable' } };
  // Set while still offline, so the first attempt that gets out meets this 503. It applies once,
  // and the price below shows that another attempt followed.
  await page.route('**/order/preview', (route) => route.fulfill(unavailable), { times: 1 });
  await page.context().setOffline(false);
  await shown('check-total-price')
    .getByText(/TWD \d/)
    .waitFor();

  // A gateway's own page is no answer of the server's.
  await page.route('**/order/preview', (route) => route.fulfill({ status: 502, body: '<html>' }));
  // From here on previews keep failing. Each finished request moves the page's clock 5 seconds on,
  // so that pauses between attempts pass without real waiting.
  page.on('requestfinished', () => page.clock.fastForward(5000));
  await page.goBack();
  await page.getByText(/Sorry, an error has occurred/).waitFor({ timeout: 60_000 });
});

journey('a checkout is left for its own failure, not for an earlier one', { locale: 'en-US', now }, async (guest) => {
  const { shown, page, backend, openLink } = guest;
  // Uses rate plan 122, while openCheckout takes 121, so these presses open a different checkout
  // from the first.
  const book = () => shown('rateplan-12-122').getByTestId('plan-book-btn').click();
  await openCheckout(guest);
  await shown('app-loading').waitFor({ state: 'hidden' });
  await page.goBack();
  // Makes the next request for the rooms fail, so that the checkout opened by `book` ends in a
  // message. The checkout after that must not be closed on account of it.
  await backend.next({ path: '/web-api/v1/rooms', status: 400 });
  await book();
  await page.getByText('OK', { exact: true }).click();

  await openLink('orvane://view/1001/');
  await shown('room-more-12').click();
  await book();
  await fillPurchaser(guest, 'ann@example.test');
  await shown('check-next-step').click();
  // Reaching the submit button shows that the new checkout stayed open through both steps.
  await shown('check-submit').waitFor();
});

journey('an order that comes after the guest has gone back holds no room', { locale: 'en-US', now }, async (guest) => {
  const { shown, page } = guest;
  await openCheckout(guest);
  await fillPurchaser(guest, 'ann@example.test');
  await shown('check-next-step').click();
  await agree(guest);

  // Holds the order request back, leaves by as many steps as `ways` names, then lets the request
  // go. The order that is made after all has to be released and closed, and no payment may open.
  async function goBackWhileOrdering(ways: string[]) {
    const answer = Promise.withResolvers<void>();
    // The pattern has to match the whole address, so /v1/order/preview passes freely. It holds one
    // request, which lets the function be used again.
    await page.route('**/v1/order', (route) => answer.promise.then(() => route.continue()), { times: 1 });
    await shown('check-submit').click();
    for (const screen of ways) {
      await page.goBack();
      await shown(screen).waitFor();
    }
    // The wait for the release begins before the order is let through, as the app may send it
    // right after the answer.
    const release = page.waitForResponse(/orders\/release/);
    answer.resolve();
    await release;
    assert.partialDeepStrictEqual(await readLastOrder(guest), { itemId: 1001, status: 'incomplete', isClosed: true });
    assert.equal(await page.getByTestId('payment').count(), 0);
  }

  // To change something, and then for good.
  await goBackWhileOrdering(['personal-info']);
  // The terms and the check-in time are not filled in again: the same form is still open, and the
  // second round submits it as it was.
  await shown('check-next-step').click();
  await goBackWhileOrdering(['personal-info', 'stay-page']);
});

/*
 * Checks that a checkout keeps its days and typed fields while the guest visits other screens, and
 * that a change of login replaces the guest's details. Helpers book a product or interrupt the
 * booking, and readCheckout takes a snapshot to compare before and after. The booking helpers
 * start the app afresh, whereas the interruptions send links into the running app, so the checkout
 * stays beneath them. Further journeys cover a review and two stays open at once.
 */
import assert from 'node:assert/strict';

import { type Guest, journey } from './journey.ts';
import { logInAsMei } from './logIn.ts';

const now = '2031-03-03T02:00:00Z';

/**
 * Needs the page of a stay with rail plans. It stops with the book button in view and leaves the
 * press to the caller.
 */
async function chooseRailPlan({ shown }: Guest) {
  await shown('thsr-plan-select-btn').click();
  await shown('number-picker-adult-with-bed-plus').click();
  await shown('thsr-quantity-confirm-btn').click();
  await shown('thsr-plan-book-btn').waitFor();
}

async function bookWithTrains(guest: Guest) {
  const { start, shown, page } = guest;
  await start('orvane://view/1700');
  await chooseRailPlan(guest);
  await shown('thsr-plan-book-btn').click();
  await shown('thsr-bnb-precheck-number-picker-adult-ticket-plus').click();
  // Outbound comes first, as object entries keep the order in which they are written. A picker's
  // id is matched by its beginning, such as picker-08:00, whatever follows.
  for (const [direction, time] of Object.entries({ outbound: '08:00', inbound: '14:00' })) {
    await shown(`thsr-bnb-precheck-${direction}-departure-time`).click();
    await page.getByTestId(new RegExp(`^picker-${time}`)).click();
    await shown(`${direction}-train-radio-1`).click();
  }
  // The same button serves twice: the first press brings the price, and the second, once a digit
  // shows, goes on to the checkout.
  await shown('thsr-bnb-precheck-submit-btn').click();
  await shown('thsr-bnb-precheck-price').getByText(/\d/).waitFor();
  await shown('thsr-bnb-precheck-submit-btn').click();
}

async function bookTour({ start, shown }: Guest) {
  await start('orvane://activity/5006');
  await shown('activity-plan-select-btn-50061').click();
  await shown('activity-plan-book-btn-50061').click();
}

/**
 * Searches 20 to 23 March, so that a checkout which took its days from the latest search would
 * differ from its snapshot.
 */
async function searchOtherDates({ openLink, shown }: Guest) {
  await openLink('orvane://list/tw/taipei-city/city/taipei-city');
  await shown('result-text').waitFor();
  await shown('header-search-bar').click();
  await shown('search-modal-date').click();
  await shown('calendar-day-2031-03-20').click();
  await shown('calendar-day-2031-03-23').click();
  await shown('destination-select-btn').click();
  await shown('result-text').waitFor();
}

/** It is sold in Chinese only, and switches the app to it. */
async function openCruise({ openLink, shown }: Guest) {
  await openLink('orvane://cruise/item/9001');
  await shown('package-section').waitFor();
}

/** Some links name a tour as a stay, whose page then gives way to the tour's. */
async function openTourAsStay({ openLink, shown }: Guest) {
  await openLink('orvane://view/7001');
  await shown('activity-name').waitFor();
}

/** The list that a special page leads to goes back to the tabs, but for a booking that lies above them. */
async function lookAtCampaign({ openLink, shown, page }: Guest) {
  // Returns from the list to the special page by itself, which leaves one step back to the
  // checkout.
  await openLink('orvane://special/tw_fit');
  await page.getByText('看更多住宿').click();
  await shown('result-text').waitFor();
  await shown('header-back-btn').click();
  await shown('special-page').waitFor();
}

async function openStayInDollars({ openLink, shown }: Guest) {
  await openLink('https://www.orvane.test/zh-tw/view/tw/taipei-city/1001/?currency=USD');
  await shown('room-more-12').waitFor();
}

/** The booked days and all that was typed, once the price is there. */
async function readCheckout({ shown }: Guest) {
  // The price tells that the checkout has loaded; its amount is not part of the snapshot.
  await shown('check-total-price').getByText(/\d/).waitFor();
  const form = shown('personal-info');
  // Typed values are not in an element's innerText, so they are read from the inputs themselves.
  const typed = await form
    .locator('input')
    .evaluateAll((fields: HTMLInputElement[]) => fields.map(({ value }) => value));
  // Dates are matched by their digits, which stay the same when a cruise switches the language.
  // Empty fields are dropped, so `typed` lists what is filled in, in page order.
  return { days: (await form.innerText()).match(/\d{4}\/\d\d\/\d\d/g), typed: typed.filter(Boolean) };
}

// Each with a field that only its own kind of product has.
const CHECKOUTS: [string, string, (guest: Guest) => Promise<void>][] = [
  [
    'two rooms',
    'check-residents.1.firstName',
    async ({ start, shown }) => {
      // Two rooms are asked for because the field to fill, check-residents.1.firstName, belongs to
      // the second, counted from zero.
      await start('https://www.orvane.test/en-us/view/taiwan/tainan/1003/?adult=2&quantity=2');
      await shown('rateplan-1031-10311').getByTestId('plan-book-btn').click();
    },
  ],
  ['a stay with rail tickets', 'check-thsrPassengers.0.personalId', bookWithTrains],
  ['a guided tour', 'check-guests.0.passportNumber', bookTour],
];

// Registers one journey for each row, so a failing product does not hide the others.
for (const [product, field, book] of CHECKOUTS) {
  journey(
    `the half-filled checkout of ${product} outlives what comes between`,
    { locale: 'en-US', now },
    async (guest) => {
      await book(guest);
      await guest.shown(field).fill('A123456789');
      const before = await readCheckout(guest);
      // The filled field must be the only one with a value; otherwise a lost or added entry would
      // be harder to tell.
      assert.deepEqual(before.typed, ['A123456789']);

      // The interruptions follow one another in the same app, and the snapshot has to hold after
      // each. Every helper must leave exactly one step between its last page and the checkout,
      // because a single goBack follows.
      for (const interrupt of [searchOtherDates, openCruise, openTourAsStay, lookAtCampaign, openStayInDollars]) {
        await interrupt(guest);
        await guest.page.goBack();
        assert.deepEqual(await readCheckout(guest), before);
      }
    },
  );
}

journey('whoever logs in next books under their own name', { now }, async (guest) => {
  const { shown, page, openLink, backend } = guest;
  const logIn = async (email: string, password: string) => {
    await shown('login-email').fill(email);
    await shown('login-password').fill(password);
    await shown('login-submit').click();
    // Waits until the form is gone, so that the next step meets the screen beneath it.
    await shown('login-submit').waitFor({ state: 'detached' });
  };
  await bookTour(guest);
  await shown('check-login').click();
  await logIn('mei@example.test', 'orvane-test');
  await openLink('orvane://list/tw/taipei-city/city/taipei-city');
  await shown('bnb-card-1001').click();

  // Her login has ended elsewhere, which shows as she takes back a heart.
  const heart = (isFull: boolean) => page.locator(`[data-testid="gallery-favorite-btn"][aria-selected="${isFull}"]`);
  await heart(true).waitFor();
  // Emptying the tokens ends Mei's login on the back end while the app still shows her as logged
  // in.
  await backend.put('tokens', []);
  await heart(true).click();
  // Once the heart has turned empty, pressing it asks for a login, and Bo takes the chance.
  await heart(false).click();
  await logIn('bo@example.test', 'orvane-test');
  // Two steps back: from the stay to the list, then from the list to the checkout.
  await page.goBack();
  await shown('result-text').waitFor();
  await page.goBack();
  // Nothing of Mei's may remain, neither in the fields nor in the latest price preview, which must
  // carry Bo's address.
  assert.deepEqual((await readCheckout(guest)).typed, ['Chen', 'Bo', '912345672', 'bo@example.test']);
  const previews = await backend.log('/web-api/v1/order/preview');
  assert.partialDeepStrictEqual(previews.at(-1), { body: { consumerEmail: 'bo@example.test' } });
});

journey('a review leads back to the checkout that it interrupted', { now }, async (guest) => {
  const { shown, page, openLink } = guest;
  const form = page.frameLocator('iframe');
  await logInAsMei(guest);
  // The booking is made by link here, since bookTour would start the app again after the login.
  await openLink('orvane://activity/5006');
  await shown('activity-plan-select-btn-50061').click();
  await shown('activity-plan-book-btn-50061').click();
  await shown('check-guests.0.passportNumber').fill('A123456789');

  await openLink('orvane://orders/T00000006');
  await shown('order-review').click();
  // Leaving the form without sending must keep the review button, which is pressed once more
  // below.
  await form.getByText('離開').click();
  await shown('order-review').click();
  await form.locator('#content').fill('很安靜，早餐好吃。');
  await form.locator('#send').click();
  await page.locator('[data-testid="tab-reviewed"][aria-selected="true"]').waitFor();
  await shown('header-back-btn').click();
  await shown('order-detail').waitFor();
  // A sent review takes its button off the order.
  await shown('order-review').waitFor({ state: 'detached' });
  await shown('header-back-btn').click();
  assert.equal(await shown('check-guests.0.passportNumber').inputValue(), 'A123456789');
});

journey(
  'two stays that are open at once share neither plans nor full days',
  { locale: 'en-US', now },
  async (guest) => {
    const { start, openLink, shown, page, backend } = guest;
    // Fills two days of the first stay alone, so the second has a different calendar to mix up
    // with it.
    for (const day of [20, 21]) await backend.put(`calendar/17001/2031-03-${day}`, { units: 0 });
    await start('orvane://view/1700');
    await chooseRailPlan(guest);
    await shown('thsr-plan-book-btn').click();
    await shown('thsr-bnb-precheck').waitFor();
    await openLink('orvane://view/1701');
    await chooseRailPlan(guest);

    // The first step back uncovers the precheck of the first stay, the second its page. There 21
    // March must still be crossed out, though the other stay was opened in between.
    await page.goBack();
    await shown('thsr-bnb-precheck').waitFor();
    await page.goBack();
    await shown('thsr-rate-plan-btn').getByText('See plans').waitFor();
    await shown('thsr-date-selector-btn').click();
    const fullDay = shown('calendar-day-2031-03-21').getByText('21');
    // Being full shows in the style alone, so the computed line is read from the page.
    assert.equal(await fullDay.evaluate((day) => getComputedStyle(day).textDecorationLine), 'line-through');
  },
);

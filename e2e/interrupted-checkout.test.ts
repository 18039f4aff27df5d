import assert from 'node:assert/strict';

import { type Guest, journey } from './journey.ts';

const now = '2031-03-03T02:00:00Z';

async function bookWithTrains({ start, shown, page }: Guest) {
  await start('orvane://view/1700');
  await shown('thsr-plan-select-btn').click();
  await shown('number-picker-adult-with-bed-plus').click();
  await shown('thsr-quantity-confirm-btn').click();
  await shown('thsr-plan-book-btn').click();
  await shown('thsr-bnb-precheck-number-picker-adult-ticket-plus').click();
  for (const [direction, time] of Object.entries({ outbound: '08:00', inbound: '14:00' })) {
    await shown(`thsr-bnb-precheck-${direction}-departure-time`).click();
    await page.getByTestId(new RegExp(`^picker-${time}`)).click();
    await shown(`${direction}-train-radio-1`).click();
  }
  await shown('thsr-bnb-precheck-submit-btn').click();
  await shown('thsr-bnb-precheck-price').getByText(/\d/).waitFor();
  await shown('thsr-bnb-precheck-submit-btn').click();
}

async function searchOtherDates({ openLink, shown }: Guest) {
  await openLink('orvane://list/tw/taipei-city/city/taipei-city');
  await shown('header-search-bar').click();
  await shown('search-modal-date').click();
  await shown('calendar-day-2031-03-20').click();
  await shown('calendar-day-2031-03-23').click();
  await shown('destination-select-btn').click();
  await shown('result-text').waitFor();
}

/** The booked days and all that was typed. */
async function readCheckout({ shown }: Guest) {
  const form = shown('personal-info');
  return {
    days: (await form.innerText()).match(/\d{4}\/\d\d\/\d\d/g),
    typed: await form
      .locator('input')
      .evaluateAll((fields) => fields.map((field) => (field as HTMLInputElement).value)),
  };
}

const CHECKOUTS = [
  { product: 'a stay with rail tickets', book: bookWithTrains, field: 'check-thsrPassengers.0.personalId' },
];

for (const { product, book, field } of CHECKOUTS) {
  journey(
    `the half-filled checkout of ${product} outlives what comes between`,
    { locale: 'en-US', now },
    async (guest) => {
      const { shown, page } = guest;
      await book(guest);
      await shown('check-total-price')
        .getByText(/TWD \d/)
        .waitFor();
      await shown(field).fill('A123456789');
      const before = await readCheckout(guest);

      await searchOtherDates(guest);
      await page.goBack();
      await shown(field).waitFor();
      assert.deepEqual(await readCheckout(guest), before);
    },
  );
}

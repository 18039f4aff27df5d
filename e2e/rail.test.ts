import assert from 'node:assert/strict';
import type { Route } from 'playwright-core';

import { type Guest, journey } from './journey.ts';

const now = '2031-03-03T02:00:00Z';

async function chooseGuests({ shown }: Guest) {
  await shown('thsr-plan-select-btn').click();
  await shown('number-picker-adult-with-bed-plus').click();
  await shown('thsr-quantity-confirm-btn').click();
}

async function openPreCheck(guest: Guest) {
  await guest.start('orvane://view/1700');
  await chooseGuests(guest);
  await guest.shown('thsr-plan-book-btn').click();
}

async function chooseTime({ shown, page }: Guest, direction: string, time: string) {
  await shown(`thsr-bnb-precheck-${direction}-departure-time`).click();
  await page.getByTestId(new RegExp(`^picker-${time}`)).click();
}

async function chooseTrains(guest: Guest) {
  for (const [direction, time] of Object.entries({ outbound: '08:00', inbound: '14:00' })) {
    await chooseTime(guest, direction, time);
    await guest.shown(`${direction}-train-radio-1`).click();
  }
}

async function fillPurchaser({ shown }: Guest) {
  await shown('contact-firstName').fill('Ann');
  await shown('contact-lastName').fill('Lee');
  await shown('contact-phoneNumber').fill('912345678');
  await shown('contact-email').fill('ann@example.test');
  await shown('contact-emailConfirm').fill('ann@example.test');
  await shown('check-password').fill('secret-12');
}

async function fillPassenger({ shown, page }: Guest, index: number, personalId: string, birthDate: string) {
  const field = (name: string) => shown(`check-thsrPassengers.${index}.${name}`);
  await field('personalId').fill(personalId);
  await field('lastName').fill('林');
  await field('firstName').fill('美');
  await field('birthDate').click();
  await shown('date-picker-input').fill(birthDate);
  await page.getByText('Confirm', { exact: true }).filter({ visible: true }).click();
  await field('gender-radio-2').click();
}

journey('a stay is booked with the trains there and back', { locale: 'en-US', now }, async (guest) => {
  const { shown, page, backend } = guest;
  const submit = shown('thsr-bnb-precheck-submit-btn');
  await openPreCheck(guest);
  await chooseTrains(guest);

  // One of the two guests has no ticket yet. With another ticket the trains are other ones.
  await submit.click();
  await shown('thsr-bnb-precheck-shortfall').waitFor();
  await shown('thsr-bnb-precheck-number-picker-senior-ticket-plus').click();
  await submit.click();
  await page.getByText('Please select a train').first().waitFor();
  assert.deepEqual(await backend.log('/web-api/v1/order/thsr/price'), []);
  await shown('outbound-train-radio-1').click();

  // Back at a list that is still on its way, the train of another list is dropped as well.
  const held = Promise.withResolvers<Route>();
  await page.route('**/v1/order/thsr/train', held.resolve, { times: 1 });
  await chooseTime(guest, 'inbound', '10:00');
  const slowList = await held.promise;
  await chooseTime(guest, 'inbound', '20:00');
  await shown('inbound-train-radio-1').click();
  await chooseTime(guest, 'inbound', '10:00');
  await slowList.continue();
  await submit.click();
  await shown('thsr-bnb-precheck-inbound').getByText('Please select a train').waitFor();

  await chooseTime(guest, 'inbound', '14:00');
  await shown('inbound-train-radio-1').click();
  await submit.click();
  await shown('thsr-bnb-precheck-price').getByText('7,100').waitFor();
  await submit.click();

  await shown('check-total-price').getByText('TWD 7,100').waitFor();
  await fillPurchaser(guest);

  // A guest from abroad has other names, which are to be typed.
  await shown('passenger-0-same-purchaser').click();
  await shown('check-thsrPassengers.0.countryIsoCode').click();
  await page.getByTestId(/^picker-JP/).click();
  assert.ok(await shown('check-thsrPassengers.0.lastNameEn').isEditable());
  await shown('check-thsrPassengers.0.countryIsoCode').click();
  await page.getByTestId(/^picker-TW/).click();

  await fillPassenger(guest, 0, 'A123456789', '2001-02-03');
  await fillPassenger(guest, 1, 'A123456789', '1966-03-04');
  await shown('check-next-step').click();
  assert.equal(await page.getByText('This ID number is already used').count(), 2);
  // A senior of 65 from the day after the train.
  await shown('passenger-1').getByText("The age doesn't match the ticket type").waitFor();
  await fillPassenger(guest, 1, 'A100000001', '1966-03-03');
  await shown('check-next-step').click();

  await shown('thsr-guest-distribution').getByText('With a bed: 2').waitFor();
  await shown('check-see-detail-btn').click();
  await shown('order-detail-inbound-itinerary').getByText('Taichung - 2031/03/04 (Tu) 14:16').waitFor();
  await page.goBack();
  await shown('check-in-time').click();
  await page.getByTestId('picker-16:00-2').click();
  for (const term of ['acceptTHSRPolicy', 'acceptTerms1', 'acceptTerms2']) await shown(term).click();
  await shown('check-submit').click();
  await shown('payment').waitFor();

  const order = (await backend.read<Record<string, unknown>[]>('orders')).at(-1);
  const tickets = { adult: 1, child: 0, senior: 1, disabled: 0 };
  assert.partialDeepStrictEqual(order, {
    itemId: 1700,
    bill: { sale: { price: { list: 7100 } } },
    rail: {
      outbound: { departureStation: 2, destinationStation: 7, trainNo: '117', tickets },
      inbound: { departureStation: 7, destinationStation: 2, trainNo: '128', tickets },
      passengers: [
        { personalId: 'A123456789', ticketType: 'adult' },
        { personalId: 'A100000001', ticketType: 'senior' },
      ],
    },
  });
});

journey('rail passengers are kept as travellers and filled in from them', { locale: 'en-US', now }, async (guest) => {
  const { shown, page, backend } = guest;
  await openPreCheck(guest);
  await shown('thsr-bnb-precheck-number-picker-adult-ticket-plus').click();
  await chooseTrains(guest);
  await shown('thsr-bnb-precheck-submit-btn').click();
  await shown('thsr-bnb-precheck-price').getByText(/\d/).waitFor();
  await shown('thsr-bnb-precheck-submit-btn').click();

  await shown('save-passenger-0').click();
  await shown('passenger-0').getByText('Required').first().waitFor();
  await fillPassenger(guest, 0, 'A123456789', '2001-02-03');
  await shown('save-passenger-0').click();
  await shown('login-email').fill('mei@example.test');
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();
  await shown('flash-message').waitFor();
  await shown('passenger-0').getByText('Update this traveler').waitFor();
  const saved = (await backend.log('/web-api/v1/member/customer-info')).filter(({ method }) => method === 'POST');
  assert.equal(saved.length, 1);

  // Who travels already is not offered again.
  await shown('passenger-1-traveller').click();
  const traveller = page.getByTestId(/^picker-2-/);
  await traveller.waitFor();
  const offered = (await page.getByTestId(/^picker-/).allInnerTexts()).map((row) => row.split('\n')[0]);
  assert.deepEqual(offered, ['Choose a traveler', '林安安', 'BABA KENJI']);
  await traveller.click();
  await shown('check-thsrPassengers.1.lastNameEn').waitFor();
  assert.equal(await shown('check-thsrPassengers.1.lastNameEn').inputValue(), 'BABA');
});

journey('too far ahead the tickets are bought without choosing trains', { locale: 'zh-TW', now }, async (guest) => {
  const { shown, page, backend } = guest;
  await guest.start('orvane://view/1700');
  await shown('thsr-date-selector-btn').click();
  await shown('calendar-day-2031-04-15').click();
  await shown('calendar-day-2031-04-16').click();
  await page.getByText('搜尋', { exact: true }).filter({ visible: true }).click();
  await chooseGuests(guest);
  await shown('thsr-plan-book-btn').click();
  await page.getByText('此日期尚未開放選擇車次').first().waitFor();
  await shown('thsr-bnb-precheck-number-picker-adult-ticket-plus').click();

  await backend.next({
    path: '/web-api/v1/order/thsr/price',
    status: 400,
    body: { status: { code: '1801001', msg: '請重新選擇。' }, data: null },
  });
  await shown('thsr-bnb-precheck-submit-btn').click();
  await page.getByText('請重新選擇。').waitFor();
  await page.getByText('確認', { exact: true }).filter({ visible: true }).click();
  await shown('thsr-bnb-precheck-submit-btn').click();
  await shown('thsr-bnb-precheck-price').getByText(/\d/).waitFor();
  await shown('thsr-bnb-precheck-submit-btn').click();
  await shown('check-see-detail-btn').click();
  await shown('thsr-ticket-info').waitFor();
  await page.getByText('來回票，2 張').waitFor();
  assert.equal(await page.getByText('- 車廂', { exact: true }).count(), 2);
});

journey('a stay is found in the list of a city, and a refused booking leads back to it', { now }, async (guest) => {
  const { start, shown, page, backend } = guest;
  await start('https://www.orvane.test/zh-tw/thsr/list/tainan-city/');
  await page.getByText('台南 | 高鐵假期旅宿').waitFor();
  await shown('thsr-list-city-btn').click();
  await shown('radio-selector-taichung-city').click();
  await shown('thsr-list-filter-btn').click();
  await shown('tag-2,5').click();
  await shown('tag-9').click();
  await shown('filter-apply-btn').click();
  await shown('thsr-list-sort-btn').click();
  await shown('radio-selector-priceAsc').click();
  await shown('bnb-card-1700').waitFor();
  const { query } = (await backend.log('/web-api/v1/bnbs/search')).at(-1)!;
  assert.partialDeepStrictEqual(query, { city: 'taichung-city', roomType: '2,5,9', sortBy: 'priceAsc', bnbType: '17' });

  await shown('bnb-card-1700').click();
  await chooseGuests(guest);
  await shown('thsr-plan-book-btn').waitFor();
  await backend.patch('rooms/17001', { units: 0 });
  await shown('thsr-plan-book-btn').click();
  await page.getByText('(402004)').waitFor();
  await page.getByText('返回', { exact: true }).filter({ visible: true }).click();
  // The stay's page then shows that nothing is left.
  await page.getByTestId('thsr-plan-book-btn').waitFor({ state: 'detached' });
  await shown('stay-page').waitFor();
});

journey('a stay with rail tickets opens for the dates of a search or a link', { now }, async (guest) => {
  const { start, shown, openLink } = guest;
  const dates = (text: RegExp) => shown('thsr-date-selector-btn').filter({ hasText: text }).waitFor();
  await start('orvane://view/1700');
  await chooseGuests(guest);
  await shown('thsr-plan-book-btn').waitFor();

  await openLink('orvane://list/tw/taipei-city/city/taipei-city');
  await shown('result-text').waitFor();
  await shown('header-search-bar').click();
  await shown('search-modal-date').click();
  await shown('calendar-day-2031-03-10').click();
  await shown('calendar-day-2031-03-20').click();
  await shown('destination-select-btn').click();
  await shown('bnb-card-1001').waitFor();
  await openLink('orvane://view/1700');
  // Seven nights at most, and the plan was chosen for another day.
  await dates(/03\/10.*03\/17/);
  await shown('thsr-plan-select-btn').waitFor();

  await openLink(
    'https://www.orvane.test/zh-tw/view/tw/taipei-city/1700/?check_in_date=2031-03-20&check_out_date=2031-03-22',
  );
  await dates(/03\/20.*03\/22/);
});

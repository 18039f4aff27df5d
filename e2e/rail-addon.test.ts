import assert from 'node:assert/strict';
import type { Route } from 'playwright-core';

import { fillCard } from './fillCard.ts';
import { type Guest, journey } from './journey.ts';
import { leaveUntil } from './leaveUntil.ts';
import { logInAsMei } from './logIn.ts';

const now = '2031-05-02T04:00:00Z';

async function openPreCheck(guest: Guest) {
  await logInAsMei(guest);
  await guest.openLink('orvane://orders/T00000001');
  await guest.shown('upselling-thsr').click();
}

async function chooseTrain({ shown, page }: Guest, direction: 'outbound' | 'inbound', day: string, time: string) {
  const box = (name: string) => shown(`thsr-upselling-precheck-${direction}-departure-${name}`);
  await box('date').click();
  await page.getByTestId(new RegExp(`^picker-${day}`)).click();
  await box('time').click();
  await page.getByTestId(new RegExp(`^picker-${time}`)).click();
  await shown(`${direction}-train-radio-1`).click();
}

interface RailOrder {
  id: string;
  kind: string;
  paid: number;
  rail?: { voucher?: { code: string }; passengers: { personalId: string | null; passportId: string | null }[] };
}

journey(
  'rail tickets are added to an order, paid, and their codes read in it',
  { locale: 'en-US', now },
  async (guest) => {
    const { shown, page, backend, openLink } = guest;
    await openPreCheck(guest);

    await shown('thsr-upselling-type-radio-3').click();
    await shown('thsr-upselling-ticket-adult-plus').click();
    await shown('thsr-upselling-ticket-adult-plus').click();
    await chooseTrain(guest, 'outbound', '2031-05-11', '08:00');
    // The way back has no train yet.
    await shown('thsr-upselling-precheck-submit-btn').click();
    assert.equal((await backend.log('/web-api/v1/sub-order/thsr/price')).length, 0);
    await chooseTrain(guest, 'inbound', '2031-05-14', '14:00');
    await shown('thsr-upselling-precheck-submit-btn').click();
    await shown('thsr-upselling-precheck-price').getByText('5,600').waitFor();
    await shown('thsr-upselling-precheck-submit-btn').click();

    const field = (index: number, name: string) => shown(`contactInfo.passengers.${index}.${name}`);
    await shown('passenger-0-same-purchaser').click();
    // With another nationality the names are to be typed.
    await field(0, 'countryIsoCode').click();
    await page.getByTestId(/^picker-JP/).click();
    assert.ok(await field(0, 'lastNameEn').isEditable());
    await field(0, 'countryIsoCode').click();
    await page.getByTestId(/^picker-TW/).click();
    await shown('passenger-0-same-purchaser').click();
    await field(0, 'personalId').fill('A123456789');
    await field(1, 'personalId').fill('A123456789');
    await field(1, 'lastName').fill('林');
    await shown('passenger-0').getByText('This ID number is already used').waitFor();
    await shown('thsr-upselling-contact-next').click();
    await field(0, 'personalId').and(page.locator(':focus')).waitFor();
    await field(1, 'countryIsoCode').click();
    await page.getByTestId(/^picker-JP/).click();
    assert.equal(await page.getByText('This ID number is already used').count(), 0);
    await field(1, 'passportId').fill('TK1234567');
    await field(1, 'lastNameEn').fill('Sato');
    await field(1, 'firstNameEn').fill('Ken');
    // The first press closes the hint about names in passports.
    await shown('passport-hint-popover-mask').click({ position: { x: 5, y: 5 } });
    await shown('thsr-upselling-contact-next').click();

    // A coupon that is refused leaves the price and the form alone.
    await shown('check-apply-coupon').click();
    await shown('coupon-code').fill('OLD');
    await shown('coupon-apply').click();
    await shown('coupons-modal')
      .getByText(/coupon/i)
      .first()
      .waitFor();
    await shown('coupon-code').fill('RATE10');
    await shown('coupon-apply').click();
    await shown('coupon-RATE10').waitFor();

    await shown('check-term-age').click();
    await shown('thsr-upselling-booking-next').click();
    assert.equal((await backend.log('/web-api/v1/order/thsr-upselling')).length, 0);
    await shown('check-term-termsOfUseActivity').click();
    await shown('thsr-upselling-booking-next').evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
    await shown('payment-submit').waitFor();
    await fillCard(guest, '4242 4242 4242 4242');
    await shown('payment-submit').click();
    await shown('success').waitFor();
    assert.equal((await backend.log('/web-api/v1/order/thsr-upselling')).length, 1);
    await page.goBack();
    await shown('upselling-thsr').getByText('You have added the most').waitFor();

    const orders = await backend.read<RailOrder[]>('orders');
    const order = orders.findLast(({ kind }) => kind === 'rail')!;
    assert.deepEqual(
      order.rail?.passengers.map(({ personalId, passportId }) => [personalId, passportId]),
      [
        ['A123456789', null],
        [null, 'TK1234567'],
      ],
    );
    // A tenth off, but no more than 500.
    assert.equal(order.paid, 5100);

    await openLink(`orvane://orders/${order.id}`);
    await shown('thsr-ticket-codes').waitFor();
    assert.equal(await shown('thsr-code-code').count(), 0);
    await shown('order-price-toggle').click();
    await shown('order-price').getByText('- TWD 500').waitFor();
    await backend.patch(`orders/${order.id}`, { event: 'accept' });
    const { rail } = await backend.read<RailOrder>(`orders/${order.id}`);
    await openLink('orvane://orders/T00000001');
    await openLink(`orvane://orders/${order.id}`);
    assert.equal(await shown('thsr-code-code').innerText(), rail?.voucher?.code);
    await shown('thsr-upselling-parent').click();
    await shown('upselling-thsr').waitFor();
  },
);

journey('what fails says so and leads back', { locale: 'en-US', now }, async (guest) => {
  const { shown, page, backend } = guest;
  await logInAsMei(guest);
  await guest.openLink('orvane://orders/T00000001');
  await shown('upselling-thsr').waitFor();
  await backend.next({
    path: '/web-api/v1/sub-order/thsr/pre-check',
    status: 400,
    body: { status: { code: 'CP22002', msg: 'no' } },
  });
  await shown('upselling-thsr').click();
  await page.getByText('(CP22002)').waitFor();
  await page.getByText('Back', { exact: true }).last().click();
  await backend.next({
    path: '/web-api/v1/sub-order/thsr/pre-check',
    body: { status: { code: '0', msg: '' }, data: { token: 'x', outbound: { remaining: 1 } } },
  });
  await shown('upselling-thsr').click();
  await page.getByText('Sorry, an error has occurred').waitFor();
  await page.getByText('Back', { exact: true }).last().click();
  await shown('upselling-thsr').click();

  await shown('thsr-upselling-type-radio-1').click();
  await shown('thsr-upselling-ticket-adult-plus').click();
  await chooseTrain(guest, 'outbound', '2031-05-11', '08:00');
  await shown('thsr-upselling-precheck-submit-btn').click();
  await shown('thsr-upselling-precheck-price').getByText('1,400').waitFor();
  await backend.next({
    path: '/web-api/v1/sub-order/preview',
    status: 400,
    body: { status: { code: 'CP22003', msg: 'no' } },
  });
  await shown('thsr-upselling-precheck-submit-btn').click();
  await page.getByText('(CP22003)').waitFor();
  await page.getByText('Confirm', { exact: true }).last().click();
  // The choice is still there.
  await shown('thsr-upselling-precheck-price').getByText('1,400').waitFor();

  // A saved traveller keeps the passport, for which a Taiwanese passenger has no fields.
  await shown('thsr-upselling-precheck-submit-btn').click();
  await shown('passenger-0-traveller').click();
  await page.getByTestId(/^picker-1-/).click();
  await shown('contactInfo.passengers.0.firstName').fill('安');
  await shown('save-passenger-0').click();
  await shown('flash-message').waitFor();
  const traveller = await backend.read('travellers/1');
  assert.partialDeepStrictEqual(traveller, { firstNameCh: '安', firstName: 'ANAN', passportNumber: '312345678' });

  async function goBackWhileOrdering() {
    const held = Promise.withResolvers<Route>();
    await page.route('**/v1/order/thsr-upselling', held.resolve, { times: 1 });
    await shown('thsr-upselling-booking-next').click();
    const order = await held.promise;
    await page.goBack();
    await shown('passenger-0').waitFor();
    return order;
  }

  // A new day brings a new price. It comes too late for a guest who has chosen a coupon meanwhile.
  await shown('thsr-upselling-contact-next').click();
  const renewal = Promise.withResolvers<Route>();
  await page.route('**/v1/sub-order/preview', renewal.resolve, { times: 1 });
  await page.route('**/v1/sub-order/preview', (route) => route.continue(), { times: 1 });
  await leaveUntil(guest, '2031-05-03T04:00:00Z');
  const latePrice = await renewal.promise;
  await shown('check-apply-coupon').click();
  await shown('coupon-code').fill('RATE10');
  await shown('coupon-apply').click();
  await shown('coupon-RATE10').waitFor();
  await Promise.all([page.waitForResponse('**/v1/sub-order/preview'), latePrice.continue()]);

  // The coupon ends with the day, and the guest is told what that does to the price.
  await backend.patch('coupons/RATE10', { expireDate: Date.parse('2031-05-03T16:00:00Z') });
  await leaveUntil(guest, '2031-05-03T18:00:00Z');
  await page.getByText('The price has changed').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();

  // An order that comes after a step back is given up, and its tickets can be ordered again at a price of their own.
  for (const term of ['age', 'termsOfUseActivity']) await shown(`check-term-${term}`).click();
  const order = await goBackWhileOrdering();
  const newPrice = page.waitForResponse('**/v1/sub-order/preview');
  await order.continue();
  await newPrice;
  assert.equal(await page.getByTestId('payment').count(), 0);
  assert.partialDeepStrictEqual((await backend.read<unknown[]>('orders')).at(-1), { kind: 'rail', isClosed: true });

  // One that is refused is still told.
  await shown('thsr-upselling-contact-next').click();
  const nextOrder = await goBackWhileOrdering();
  assert.notEqual(nextOrder.request().postDataJSON().token, order.request().postDataJSON().token);
  await nextOrder.fulfill({ status: 400, json: { status: { code: 'CP22004', msg: 'no' } } });
  await page.getByText('(CP22004)').waitFor();
  await page.getByText('Confirm', { exact: true }).last().click();

  await shown('thsr-upselling-contact-back').click();
  await page.getByText('Leave', { exact: true }).last().click();

  // The sale of the chosen day closes: its train is not bought on the only day that is left.
  await shown('thsr-upselling-precheck-price').getByText('TWD 1,400').waitFor();
  await page.clock.setSystemTime('2031-05-10T21:05:00+08:00');
  await shown('thsr-upselling-precheck-submit-btn').click();
  await shown('thsr-upselling-precheck-outbound-departure-date').getByText('2031-05-12').waitFor();
  await shown('thsr-upselling-precheck-price').getByText('---').waitFor();
  await page.getByText('Please select a train').waitFor();
});

import { lineage, onPhones, os, type Phone } from './phone.ts';
import { fillCard, fillPurchaser, logInAsMei, visit } from './steps.ts';

const readLastOrder = async ({ backend }: Phone) => (await backend.read<object[]>('orders')).at(-1);

onPhones('a visitor finds a stay, books it, and pays once the bank agrees', async (phone) => {
  const { start, press, fill, choose, shown, reach, all, until, pressInPage } = phone;
  await start();
  await press('destination-select-btn');
  await fill('keyword-input', 'Taipei');
  await press('destination-option-1');
  await press('next-step-btn');
  await press('quantity-search-btn');
  await press('bnb-card-1001');
  await press('room-more-12');
  await press('plan-book-btn', 'rateplan-12-121');

  await fillPurchaser(phone);
  await press('check-next-step');
  await visit(phone, ['CheckinInfo', { 'summary-detail': 'OrderDetail', 'check-apply-coupon': 'CouponsModal' }]);
  await choose('check-in-time', '16:00');
  await press('acceptTerms1');
  // So a screen reader ticks, whatever lies in the middle of the row.
  (await shown('acceptTerms2')).props.onAccessibilityTap();
  await press('check-submit');

  // No build of this repository has the gateway, and the screen must draw all the same.
  await visit(phone, ['Payment', { 'apple-pay-instruction': 'ApplePayInstruction' }]);
  // A swipe would leave without the question: neither this screen nor the stack that holds it may take one.
  const screens = lineage(await shown('payment-submit')).filter(({ type }) => type === 'RNSScreen');
  expect(screens.slice(0, 2).map(({ props }) => props.gestureEnabled)).toEqual([false, false]);
  await fillCard(phone);
  phone.linkGateway();

  // An iPhone shows no dialog while the bank's sheet is still closing, and would never show it later.
  await press('payment-submit');
  await reach('TapPayThirdPartyPayment');
  const closedAt = Date.now();
  await pressInPage('cancel');
  await until('the reason', () => all({ type: 'Modal' })[0]);
  if (os === 'ios') expect(Date.now() - closedAt).toBeGreaterThanOrEqual(600);
  await press({ text: 'Back' }, { type: 'Modal' });

  await press('payment-submit');
  await pressInPage('approve');
  await shown({ text: 'Your booking is confirmed' });
  expect(await readLastOrder(phone)).toMatchObject({ itemId: 1001, status: 'success', form: { checkInTime: '16:00' } });
});

onPhones('a guest hears that the room is gone, also when a picker was open just then', async (phone) => {
  const { start, press, shown, rest, back, backend } = phone;
  await start('orvane://view/1001');
  await press('room-more-12');
  await press('plan-book-btn', 'rateplan-12-121');
  await fillPurchaser(phone);
  const body = { status: { code: '402003', msg: '' }, data: null };
  await backend.next({ path: '/web-api/v1/order/preview', method: 'POST', delayMs: 1000, status: 400, body });
  await press('check-next-step');
  await press('check-in-time');
  await rest();
  if (os === 'ios') await press({ text: 'Confirm' }, { type: 'Modal' });
  else back();
  await shown({ text: 'Sorry, this can no longer be booked for your dates.' });
});

onPhones('a visitor books a stay with the trains there and back', async (phone) => {
  const { start, press, fill, choose, chooseDate, shown, reach } = phone;
  await start('orvane://view/1700');
  await press('thsr-plan-select-btn');
  await press('number-picker-adult-with-bed-plus');
  await press('thsr-quantity-confirm-btn');
  await press('thsr-plan-book-btn');

  await press('thsr-bnb-precheck-number-picker-adult-ticket-plus');
  await choose('thsr-bnb-precheck-outbound-departure-time', '08:00');
  await press('outbound-train-radio-1');
  await choose('thsr-bnb-precheck-inbound-departure-time', '14:00');
  await press('inbound-train-radio-1');
  await press('thsr-bnb-precheck-submit-btn');
  await shown({ text: /\d,\d{3}/ }, 'thsr-bnb-precheck-price');
  await press('thsr-bnb-precheck-submit-btn');

  await fillPurchaser(phone);
  for (const [index, personalId] of ['A123456789', 'A100000001'].entries()) {
    const field = (name: string) => `check-thsrPassengers.${index}.${name}`;
    await fill(field('personalId'), personalId);
    await fill(field('lastName'), '林');
    await fill(field('firstName'), '美');
    // The second choice corrects the first.
    for (const day of [4, 5]) await chooseDate(field('birthDate'), 1975, 5, day);
    await shown({ text: '1975-05-05' }, field('birthDate'));
    await press(field('gender-radio-2'));
  }
  await press('check-next-step');
  await visit(phone, ['CheckinInfo', { 'check-see-detail-btn': 'OrderDetail' }]);
  await choose('check-in-time', '16:00');
  for (const term of ['acceptTHSRPolicy', 'acceptTerms1', 'acceptTerms2']) await press(term);
  phone.linkGateway();
  await press('check-submit');

  await reach('Payment');
  expect(await readLastOrder(phone)).toMatchObject({ itemId: 1700, rail: { outbound: { trainNo: '117' } } });
  if (os === 'ios') {
    await press('method-apple_pay');
    await press('apple-pay-button');
    await reach('Success');
  }
});

onPhones('a member adds rail tickets to an order, pays a balance and cancels a stay', async (phone) => {
  const { openLink, press, fill, choose, shown, reach, pressInPage, backend } = phone;
  await logInAsMei(phone);
  phone.linkGateway();

  openLink('orvane://orders/T00000001');
  await press('upselling-thsr');
  await visit(phone, ['THSRUpsellingPreCheck', { 'summary-detail': 'THSRUpsellingPreCheckDetail' }]);
  await press('thsr-upselling-type-radio-1');
  await press('thsr-upselling-ticket-adult-plus');
  await choose('thsr-upselling-precheck-outbound-departure-date', '2031-05-11');
  await choose('thsr-upselling-precheck-outbound-departure-time', '08:00');
  await press('outbound-train-radio-1');
  await press('thsr-upselling-precheck-submit-btn');
  await shown({ text: /\d,\d{3}/ }, 'thsr-upselling-precheck-price');
  await press('thsr-upselling-precheck-submit-btn');
  await press('passenger-0-same-purchaser');
  await fill('contactInfo.passengers.0.personalId', 'A123456789');
  await press('thsr-upselling-contact-next');
  await visit(phone, [
    'THSRUpsellingCheckBookingInfo',
    { 'summary-detail': 'THSRUpsellingCheckDetail', 'check-apply-coupon': 'THSRUpsellingCouponsModal' },
  ]);
  await press('check-term-age');
  await press('check-term-termsOfUseActivity');
  expect((await shown('check-term-termsOfUseActivity')).props).toMatchObject({
    accessibilityRole: 'checkbox',
    accessibilityState: { checked: true },
  });
  await press('thsr-upselling-booking-next');
  await fillCard(phone);
  await press('payment-submit');
  await pressInPage('approve');
  await reach('Success');
  expect(await readLastOrder(phone)).toMatchObject({ kind: 'rail', parentOrderId: 'T00000001' });

  openLink('orvane://orders/T00000004');
  await press('order-pay-balance');
  await fillCard(phone);
  await press('payment-submit');
  await pressInPage('approve');
  await reach('OrderDetail');
  expect(await backend.read('orders/T00000004')).toMatchObject({ paid: 40_000, status: 'success' });

  openLink('orvane://orders/T00000015');
  await shown({ text: /T00000015/ });
  await press('refund-policy-cancel-order-btn');
  await press('cancel-reason-radio-1');
  await press('cancel-order');
  await press({ text: 'Confirm' }, { type: 'Modal' });
  await reach('OrderList');
  expect(await backend.read('orders/T00000015')).toMatchObject({ status: 'canceled' });
});

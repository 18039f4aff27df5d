/*
 * Cancels orders as a logged-in guest and checks that the refund shown is the one that the backend
 * keeps. The usual path is to open an order, fill in the form, press the button and confirm in the
 * dialog. Around it the cancellation is refused, the fee rises, the guest leaves early or the
 * order is cancelled elsewhere. Such changes are placed at exact points between the presses,
 * because they must meet a page that already holds the older state.
 */
import assert from 'node:assert/strict';

import { journey } from './journey.ts';
import { logInAsMei } from './logIn.ts';

const NOW = '2031-05-02T04:00:00Z';
const CANCELLATION = '/web-api/v1/member/orders/T00000003/cancellation';

type Refunded = { status: string; refund: { price: number }; cancelReason: { reason: string } };

journey('a guest cancels an order and gets what was shown', { locale: 'en-US', now: NOW }, async (guest) => {
  const { page, backend, shown } = guest;
  const press = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).click();
  // The free days are over: three tenths are kept. The newest order comes first.
  await backend.patch('orders/T00000003', {
    createdAt: Date.parse(NOW),
    refundPolicy: { rules: [{ rate: 0.7, days: 1, time: '00:00' }], noRefundDates: [] },
  });
  await logInAsMei(guest);
  await shown('tab-success').click();
  await shown('order-card-T00000003').click();
  await shown('refund-policy-cancel-order-btn').click();
  // Rail tickets were added to this order, and go with it.
  await press('Confirm');

  await shown('cancel-total').waitFor();
  assert.match(
    await shown('cancel-policy').innerText(),
    /Until 2031\/05\/15 23:59 \(UTC\+8\) the cancellation fee is 30%/,
  );
  // The price is 5,160: at a rate of 0.7 the guest gets 3,612 back, and 1,548 is kept.
  assert.equal(await shown('cancel-deducted').innerText(), '- TWD 1,548');
  assert.equal(await shown('cancel-total').innerText(), 'TWD 3,612');

  // Nothing is sent while the reason and the account for the refund are missing.
  await shown('cancel-order').click();
  await shown('cancel-reason-error').waitFor();
  await shown('cancel-reason-radio-4').click();
  // The emoji does not reach the order, whose reason reads "Caught a cold" at the end.
  await shown('cancel-reason-text').pressSequentially('Caught a cold🤧');
  // The same reason once more takes nothing back.
  await shown('cancel-reason-radio-4').click();
  await shown('cancel-bankId').click();
  await press('台北富邦 (012)');
  await shown('cancel-bankName').fill('Xinyi');
  await shown('cancel-accountId').fill('0123456789');
  await shown('cancel-accountName').pressSequentially('Mei Lin');

  // What was entered is not lost by a slip.
  await shown('keep-order').click();
  await press('Cancel');
  await shown('cancel-order').click();
  await page.getByText('the tickets that you added to it are canceled too').waitFor();

  // A refusal is told, and the form is still there to be sent again.
  await backend.next({ path: CANCELLATION, method: 'POST', status: 400, body: { code: 'CP03002' } });
  await press('Confirm');
  await page.getByText('Sorry, an error has occurred', { exact: false }).waitFor();
  await press('Confirm');
  assert.equal((await backend.read<Refunded>('orders/T00000003')).status, 'success');
  // Drops the refused attempt from the log, so what is counted below comes from the second try.
  await backend.clearLog();

  await shown('cancel-order').click();
  // Two quick presses must send one cancellation; the comparison with a single account below would
  // fail on a second.
  await page.getByText('Confirm', { exact: true }).filter({ visible: true }).dblclick();
  await shown('order-card-T00000003').waitFor();

  // The exact path is asked for, since the log for this path can hold its preview too.
  const sent = (await backend.log(CANCELLATION)).filter(({ path }) => path === CANCELLATION);
  // The bank goes as the id 8, not as the 012 on the screen, and the account as text, which keeps
  // its leading zero.
  const account = { bankId: 8, bankName: 'Xinyi', account: '0123456789', name: 'Mei Lin' };
  assert.deepEqual(
    sent.map(({ body }) => (body as { paymentInfo: unknown }).paymentInfo),
    [account],
  );
  const order = await backend.read<Refunded>('orders/T00000003');
  assert.deepEqual([order.status, order.refund.price, order.cancelReason.reason], ['canceled', 3612, 'Caught a cold']);

  // However often the list was sent to the cancelled orders, it follows again.
  for (const [tab, id] of [
    ['tab-success', 'T00000009'],
    ['tab-confirming', 'T00000005'],
  ]) {
    await shown(tab!).click();
    await shown(`order-card-${id}`).click();
    await shown('refund-policy-cancel-order-btn').click();
    await shown('cancel-reason-radio-1').click();
    await shown('cancel-order').click();
    await press('Confirm');
    // T00000003 was cancelled before, so its card shows that the list has moved to the cancelled
    // orders and not stayed on the tab that was left.
    await shown('order-card-T00000003').waitFor();
    await shown(`order-card-${id}`).waitFor();
  }

  // The way back does not lead to the order that was cancelled.
  await shown('header-back-btn').click();
  await shown('tab-explore').waitFor();
  // Looks in the whole page and not just among what is visible, so an order screen left hidden
  // below would count.
  assert.equal(await page.getByTestId('order-detail').count(), 0);
});

journey(
  'a fee that has risen meanwhile is shown, and the form stays filled',
  { locale: 'en-US', now: NOW },
  async (guest) => {
    const { page, backend, openLink, shown } = guest;
    const confirm = () => page.getByText('Confirm', { exact: true }).filter({ visible: true }).click();
    await logInAsMei(guest);
    await openLink('orvane://orders/T00000001');
    await shown('refund-policy-cancel-order-btn').click();
    await shown('cancel-total').getByText('TWD 5,160').waitFor();
    await shown('cancel-reason-radio-4').click();
    await shown('cancel-reason-text').fill('Caught a cold');

    // The clock moves a week on while the form is open, so the refund on the screen, 5,160, is out
    // of date; it is now half of that, 2,580.
    await backend.put('clock', { now: '2031-05-09T04:00:00Z' });
    await backend.next({ path: '/web-api/v1/member/orders/T00000001/cancellation/preview', delayMs: 500 });
    await shown('cancel-order').click();
    await confirm();
    await page.getByText('Sorry, an error has occurred').waitFor();
    await confirm();
    await shown('cancel-total').getByText('TWD 2,580').waitFor();
    assert.equal(await shown('cancel-reason-text').inputValue(), 'Caught a cold');
    await shown('cancel-order').click();
    await confirm();
    await shown('order-list').waitFor();
    assert.equal((await backend.read<Refunded>('orders/T00000001')).refund.price, 2580);
  },
);

journey('a guest who did not wait hears that a cancellation failed', { locale: 'en-US', now: NOW }, async (guest) => {
  const { page, shown } = guest;
  await logInAsMei(guest);
  await shown('order-card-T00000005').click();
  await shown('refund-policy-cancel-order-btn').click();
  await shown('cancel-reason-radio-1').click();
  await shown('cancel-order').click();
  const answer = Promise.withResolvers<void>();
  // The request is held until the promise resolves and then aborted. The pattern ends in
  // cancellation, so the preview, a longer path, is not caught.
  await page.route('**/cancellation', (route) => answer.promise.then(() => route.abort()));
  await page.getByText('Confirm', { exact: true }).filter({ visible: true }).click();
  await shown('app-loading').waitFor();
  await page.getByText('Confirm', { exact: true }).waitFor({ state: 'hidden' });
  await page.goBack();
  await shown('order-detail').waitFor();
  await shown('app-loading').waitFor({ state: 'hidden' });
  // Released after the guest is back on the order and the loading sign is gone, so the failure
  // arrives on another screen than the form.
  answer.resolve();
  await page.getByText('Sorry, an error has occurred').waitFor();
});

journey('an order that was cancelled elsewhere says so', { locale: 'en-US', now: NOW }, async (guest) => {
  const { page, backend, shown } = guest;
  await logInAsMei(guest);
  await shown('order-card-T00000005').click();
  await shown('refund-policy-cancel-order-btn').waitFor();
  // The page must first have read the order as one that can be cancelled, hence the wait above;
  // the change then happens behind its back.
  await backend.patch('orders/T00000005', { status: 'canceled', canceledAt: Date.parse(NOW) });
  await shown('refund-policy-cancel-order-btn').click();
  await page.getByText('An unknown error has occurred').waitFor();
  await page.goBack();
  await shown('order-book-again').waitFor();
  assert.equal(await shown('refund-policy-cancel-order-btn').count(), 0);
});

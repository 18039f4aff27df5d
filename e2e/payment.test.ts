import assert from 'node:assert/strict';

import { fillCard } from './fillCard.ts';
import { type Guest, journey } from './journey.ts';
import { fillLogin, logInAsMei, registerAnew } from './logIn.ts';

const STAY = {
  roomId: 12,
  ratePlanId: 121,
  roomCount: 1,
  people: [{ adult: 2, child: [] }],
  coupon: '',
};
const VISITOR = { firstName: 'Ann', lastName: 'Ho', email: 'ann@example.test', mobile: '+886 912000111', countryId: 1 };

const day = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

interface MadeOrder {
  orderId: string;
  finalPayment: number;
  paymentToken: string;
}

async function makeOrder({ backend }: Guest): Promise<MadeOrder> {
  const post = async (path: string, body: object) => {
    const reply = await fetch(`${backend.origin}/web-api/v1/${path}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    return (await reply.json()).data;
  };
  const { token } = await post('order/preview', { ...STAY, checkInDate: day(20), checkOutDate: day(22) });
  return post('order', { token, consumer: VISITOR });
}

/** Opens the payment screen as after a restart of the app, which is the one way to it without checkout. */
async function openPayment(guest: Guest, returnedFrom = 'card'): Promise<MadeOrder> {
  const { page, start, openLink, shown } = guest;
  const order = await makeOrder(guest);
  const { orderId: id, finalPayment, paymentToken } = order;
  if (page.url() === 'about:blank') await start();
  await shown('tab-explore').waitFor();
  await page.evaluate(
    ({ props, slices }) => {
      localStorage.setItem('PAYMENT_PROPS', JSON.stringify(props));
      localStorage.setItem('PREV_STORE', JSON.stringify(slices));
    },
    {
      props: { orderPayment: { id, finalPayment }, bnb: { id: 1001, name: 'Taipei stay' }, room: { name: 'Double' } },
      slices: { order: { orderPayment: { id, finalPayment, paymentToken } } },
    },
  );
  await openLink(`orvane://prepayment/tappay/${returnedFrom}`);
  await shown('payment-submit').waitFor();
  return order;
}

const requests = async ({ backend }: Guest) => backend.log('/payment-api/v1/pay-by-prime');

/** From the dialog that says why a payment failed. */
async function goBackToForm({ page }: Guest) {
  const back = (await page.getByText('Back', { exact: true }).last().elementHandle())!;
  await back.click();
  // Once it has faded, it gives the button its focus back, and the browser scrolls there from under a press.
  await back.waitForElementState('hidden');
}

journey('a refused card, then a good one that the bank wants to check', { locale: 'en-US' }, async (guest) => {
  const { page, shown, calls, backend, openLink } = guest;
  const { orderId, paymentToken } = await openPayment(guest);

  await shown('payment-submit').click();
  await page.getByText("Enter the cardholder's mobile number or email").first().waitFor();
  assert.equal((await requests(guest)).length, 0);

  await fillCard(guest, '4000 0000 0000 0119');
  await shown('payment-submit').dblclick();
  await page.getByText('could not verify the cardholder').waitFor();
  assert.equal((await requests(guest)).length, 1, 'two presses pay once');
  await goBackToForm(guest);

  await fillCard(guest, '4000 0000 0000 3220');
  await shown('payment-submit').click();
  const bank = page.frameLocator('iframe');
  await bank.getByText('Approve').waitFor();
  // A link closes the bank's page without a word.
  await openLink('orvane://view/1001');
  await shown('room-more-12').waitFor();
  await page.goBack();
  await page.getByText('The payment was canceled. (925)').waitFor();
  await goBackToForm(guest);
  await shown('payment-submit').click();
  await bank.getByText('Approve').click();
  await shown('success').waitFor();
  await page.getByText('Your booking is confirmed').waitFor();

  assert.equal((await backend.read<{ paid: number }>(`orders/${orderId}`)).paid, 5700);
  const traces = JSON.stringify([await calls(), await page.evaluate(() => ({ ...localStorage })), page.url()]);
  for (const secret of [paymentToken, '4000000000003220', '4000 0000 0000 3220']) {
    assert.ok(!traces.includes(secret), 'no secret is left behind');
  }

  // The add-on is for the buyer's account, not for one that is registered now.
  await shown('rating-later').click();
  await shown('upselling-thsr').click();
  await registerAnew(guest);
  await page.getByText("This account can't buy the add-on").waitFor();
  await page.getByRole('dialog').getByText('Confirm', { exact: true }).click();
  await shown('login-submit').waitFor({ state: 'detached' });
  await shown('upselling-thsr').click();
  await page.getByText('Order details', { exact: true }).filter({ visible: true }).waitFor();
});

journey('an answer that gets lost is no reason to pay again', { locale: 'en-US' }, async (guest) => {
  const { page, shown } = guest;
  await openPayment(guest);
  await fillCard(guest, '4242 4242 4242 4242');

  // Nothing reaches the bank, and nobody can say so. A second request would get there.
  await page.route(/\/status/, (route) => route.abort());
  await page.route(/pay-by-prime/, (route) => route.abort(), { times: 1 });
  await shown('payment-submit').click();
  await page.getByText('The connection timed out').waitFor();
  await goBackToForm(guest);
  await shown('payment-submit').click();
  await page.getByText('The connection timed out').waitFor();
  await goBackToForm(guest);
  await page.unrouteAll();
  assert.equal((await requests(guest)).length, 0);

  // The money moves, but the answer does not arrive.
  await page.route(/pay-by-prime/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await shown('payment-submit').click();
  await shown('success').waitFor();
  assert.equal((await requests(guest)).length, 1);
});

journey('no card goes out before it is known who takes it', { locale: 'en-US' }, async (guest) => {
  const { page, shown, backend } = guest;
  await backend.patch('stays/1001', { cardProcessor: 'braintree' });
  await backend.next({ path: '/web-api/v1/order/T', method: 'GET', status: 500, times: 2 });
  await openPayment(guest);
  await fillCard(guest, '4242 4242 4242 4242');
  await shown('payment-submit').click();
  await page.getByText('The connection timed out').waitFor();
  await page.getByText('Confirm', { exact: true }).last().click();
  await page.getByText('TWD 5,700').waitFor();
  await page.getByText('Braintree', { exact: true }).waitFor();
  await shown('payment-submit').click();
  await shown('success').waitFor();
  assert.equal((await requests(guest)).length, 0, 'the other processor hears nothing');
});

journey('who has paid sees so, though the order learns of it late', { locale: 'en-US' }, async (guest) => {
  const { page, shown, backend } = guest;
  const { orderId, paymentToken } = await openPayment(guest);
  const path = `/web-api/v1/order/${orderId}?`;
  const unpaid = await fetch(`${backend.origin}${path}`, { headers: { authorization: paymentToken } });
  await fillCard(guest, '4242 4242 4242 4242');
  await backend.next({ path, body: await unpaid.json() });
  await backend.next({ path: `/api/v2/order/${orderId}/status`, body: { status: { code: '0101006' } } });
  await shown('payment-submit').click();
  await shown('success').waitFor();

  // From here the way leads to the orders, and a map above one of them closes to that order.
  await shown('success-orders').click();
  await fillLogin(guest);
  await shown('tab-success').click();
  await shown('order-card-T00000009').click();
  await shown('order-location').click();
  await shown('bnb-map').waitFor();
  await page.goBack();
  await shown('order-detail').waitFor();
});

const CLAIMS_SUCCESS = `line_pay?message=${encodeURIComponent('{"status":"success"}')}`;

journey(
  'only the bank’s own page is believed, and who gives up there frees the room',
  { locale: 'en-US' },
  async (guest) => {
    const { page, shown, backend } = guest;
    const { orderId } = await openPayment(guest);
    await fillCard(guest, '4000 0000 0000 3220');
    await shown('payment-submit').click();
    await page.frameLocator('iframe').getByText('Approve').waitFor();

    const issuer = backend.origin.replace('127.0.0.1', 'localhost');
    const body = `<script>parent.postMessage('{"action":"pollingOrderStatus"}', '*')</script>`;
    await page.route(`${issuer}/`, (route) => route.fulfill({ contentType: 'text/html', body }));
    await page.evaluate(
      (address) =>
        new Promise((heard) => {
          window.addEventListener('message', ({ origin }) => origin === address && heard(null));
          document.querySelector('iframe')?.contentWindow?.location.replace(address);
        }),
      issuer,
    );
    await shown('header-close-btn').last().click();
    await page.getByText('The payment was canceled. (925)').waitFor();
    await goBackToForm(guest);

    await shown('payment-cancel').click();
    await page.getByText('Leave', { exact: true }).click();
    await shown('room-more-12').waitFor();
    assert.equal((await backend.read<{ isClosed: boolean }>(`orders/${orderId}`)).isClosed, true);
    assert.equal((await backend.log('/api/v1.1/orders/release/')).length, 1);
  },
);

journey('a link alone makes no order paid, and leaving no payment unpaid', { locale: 'en-US' }, async (guest) => {
  const { page, shown, backend } = guest;
  // Nor does a server that can't be asked.
  await backend.next({ path: '/api/v2/order/', status: 500, times: 2 });
  const { orderId } = await openPayment(guest, CLAIMS_SUCCESS);
  await page.getByText('The payment was canceled').waitFor();
  await goBackToForm(guest);

  await shown('method-creditCard').click();
  await fillCard(guest, '4242 4242 4242 4242');
  await backend.next({ path: '/payment-api/v1/pay-by-prime', delayMs: 2000 });
  await shown('payment-submit').click();
  await shown('header-close-btn').click();
  await page.getByText('Leave', { exact: true }).click();
  await shown('success').waitFor();
  assert.equal((await backend.read<{ paid: number }>(`orders/${orderId}`)).paid, 5700);
});

journey(
  'a booking goes from the stay to its payment, and no way leads back into it',
  { locale: 'en-US' },
  async (guest) => {
    const { page, shown, start, backend } = guest;
    const dates = `check_in_date=${day(20)}&check_out_date=${day(22)}`;
    const stay = `https://www.orvane.test/en-us/view/taiwan/taipei/1001/?${dates}&adult=2&quantity=1`;
    await start(stay);
    const book = async () => {
      await shown('room-more-12').click();
      await shown('rateplan-12-121').getByTestId('plan-book-btn').click();
    };
    const order = async () => {
      await shown('check-next-step').click();
      await shown('check-in-time').click();
      await page.getByText('16:30').click();
      await shown('acceptTerms1').click();
      await shown('acceptTerms2').click();
      await shown('check-submit').click();
      await shown('payment-submit').waitFor();
    };
    await book();
    await shown('check-login').click();
    await shown('login-email').fill('bo@example.test');
    await shown('login-password').fill('orvane-test');
    await shown('login-submit').click();
    await shown('check-login-notice').waitFor({ state: 'detached' });
    await order();

    // Whoever leaves gives the room back.
    await page.goBack();
    await page.getByText('Leave', { exact: true }).click();
    await shown('room-more-12').waitFor();
    const [release] = await backend.log('/api/v1.1/orders/release/');
    assert.equal(release?.status, 200);

    // Whoever follows a link away keeps it, until another booking begins.
    await book();
    await order();
    await guest.openLink('orvane://view/1001');
    await shown('room-more-12').waitFor();
    await page.goBack();
    await shown('payment-submit').waitFor();
    await guest.openLink('orvane://view/1001');
    assert.equal((await backend.log('/api/v1.1/orders/release/')).length, 1);
    await Promise.all([page.waitForResponse(/orders\/release/), book()]);
    await order();
    await fillCard(guest, '4242 4242 4242 4242');
    // The phone ends the app before the guest pays.
    await Promise.all([page.waitForResponse(/orders\/release/), start(stay)]);
    await book();
    await order();
    await fillCard(guest, '4242 4242 4242 4242');
    // The card is charged, but a gateway has given up waiting, and the server reads what was before.
    await page.route(/pay-by-prime/, async (route) => {
      await route.fetch();
      await route.fulfill({ status: 504, json: { status: 504, error: 'Gateway Timeout' } });
    });
    const payUnanswered = async () => {
      await backend.next({ path: '/api/v2/order/', body: { status: { code: '0101006' } } });
      await shown('payment-submit').click();
      await page.getByRole('dialog').getByText('Back', { exact: true }).click();
    };
    await payUnanswered();
    await shown('payment-submit').click();
    await shown('success').waitFor();
    assert.equal((await requests(guest)).length, 1);
    await page.goBack();
    await shown('room-more-12').waitFor();
    assert.equal(await page.getByTestId('payment-submit').count(), 0);
    assert.equal((await backend.log('/api/v1.1/orders/release/')).length, 3, 'a paid order is not given back');

    // Nor when the phone ends the app before it is known to be paid.
    await book();
    await order();
    await fillCard(guest, '4242 4242 4242 4242');
    await payUnanswered();
    await backend.next({ path: '/api/v2/order/', body: { status: { code: '0101006' } } });
    await start(stay);
    await book();
    await shown('check-next-step').waitFor();
    assert.equal((await backend.log('/api/v1.1/orders/release/')).length, 3);
  },
);

const reportWalletFailure = ({ openLink }: Guest, status: string) => {
  const message = encodeURIComponent(JSON.stringify({ action: 'initPayReturnError', data: { status } }));
  return openLink(`orvane://prepayment/tappay/line_pay?message=${message}`);
};

for (const walletReturn of ['sdk', 'link']) {
  journey(`a wallet is left, then paid with, and returns by ${walletReturn}`, { locale: 'en-US' }, async (guest) => {
    const { page, shown, backend } = guest;
    const { orderId, paymentToken } = await openPayment(guest);
    const openWallet = async () => {
      const [wallet] = await Promise.all([page.waitForEvent('popup'), shown('payment-submit').click()]);
      return wallet;
    };
    await shown('cardNumber').fill('4242 4242 4242 4242');
    await shown('cardCcv').fill('123');
    await shown('method-line_pay').click();
    await (await openWallet()).getByText('Cancel').click();
    await page.getByText('The payment was canceled. (924)').waitFor();
    await goBackToForm(guest);
    // The wallet says so once more.
    await Promise.all([page.waitForResponse(/\/status/), reportWalletFailure(guest, '924')]);

    await backend.patch('settings', { walletReturn });
    const wallet = await openWallet();
    const kept = await page.evaluate(() => JSON.stringify({ ...localStorage }));
    assert.ok(kept.includes('PAYMENT_PROPS') && !kept.includes(paymentToken));
    assert.ok(!kept.includes(VISITOR.email), 'what the order knows of its guests stays out of plain storage');
    assert.ok(!/4242 ?4242|cardCcv\W+\d/.test(kept), 'a typed card is not kept');
    // A check that fails does not say that the payment has.
    await backend.next({ path: '/web-api/v1/order/tappay/', status: 500, body: { status: { code: 'CP01001' } } });
    await wallet.getByText('Pay', { exact: true }).click();
    const app = walletReturn === 'link' ? wallet : page;
    await app.getByTestId('success').waitFor();
    assert.equal((await backend.read<{ paymentMethod: string }>(`orders/${orderId}`)).paymentMethod, 'line_pay');
    assert.equal(await app.evaluate(() => localStorage.getItem('PAYMENT_PROPS')), null);
  });
}

interface OpenWallet {
  pay: () => Promise<unknown>;
  close: () => Promise<void>;
}

const LATE_WALLETS: Record<string, (guest: Guest, wallet: OpenWallet) => Promise<unknown>> = {
  'a link calls it refused': async (guest, { pay }) => {
    await pay();
    await reportWalletFailure(guest, '10023');
  },
  'a link has called it refused': async (guest, { pay }) => {
    await reportWalletFailure(guest, '10023');
    await guest.page.getByText('(10023)').waitFor();
    await pay();
    await guest.page.getByText('Confirm', { exact: true }).last().click();
  },
  'a card was refused meanwhile, and another is tried': async (guest, { pay, close }) => {
    const { page, shown } = guest;
    await close();
    await goBackToForm(guest);
    await shown('method-creditCard').click();
    await fillCard(guest, '4000 0000 0000 0119');
    await shown('payment-submit').click();
    await page.getByText('(121)').waitFor();
    await goBackToForm(guest);
    await pay();
    await shown('cardNumber').fill('4242 4242 4242 4242');
    await shown('payment-submit').click();
    await shown('success').waitFor();
    assert.equal((await requests(guest)).length, 1, 'the other card is not charged');
  },
  'the guest comes back to the app': async ({ page }, { pay, close }) => {
    await close();
    await pay();
    for (const state of ['hidden', 'visible']) {
      await page.evaluate((value) => {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, state);
    }
  },
  'the guest leaves, and an answer is lost': async ({ page, shown, backend }, { pay }) => {
    await pay();
    await backend.next({ path: '/api/v2/order/', status: 500 });
    await shown('header-close-btn').click();
    await page.getByText('Leave', { exact: true }).click();
  },
};

for (const [name, goOn] of Object.entries(LATE_WALLETS)) {
  journey(`what was paid in a wallet stays paid: ${name}`, { locale: 'en-US' }, async (guest) => {
    const { page, shown, backend } = guest;
    await openPayment(guest);
    await shown('method-line_pay').click();
    const [wallet] = await Promise.all([page.waitForEvent('popup'), shown('payment-submit').click()]);
    await wallet.getByText('Pay', { exact: true }).waitFor();
    const address = wallet.url();
    await goOn(guest, {
      pay: () => fetch(`${address}/approve`, { method: 'POST' }),
      close: async () => {
        await wallet.close();
        await page.getByText('The payment was canceled. (924)').waitFor();
      },
    });
    await shown('success').waitFor();
    assert.equal((await backend.log('/api/v1.1/orders/release/')).length, 0);
  });
}

journey('the balance of an order is paid once its deposit is', { locale: 'en-US' }, async (guest) => {
  const { page, shown, openLink, backend } = guest;
  await logInAsMei(guest);
  await shown('tab-unpaid').click();
  await shown('order-card-T00000004').waitFor();
  await openLink('orvane://orders/T00000004');
  await shown('order-pay-balance').click();
  assert.equal(await shown('payment-due').textContent(), 'TWD 30,000');

  await fillCard(guest, '4000 0000 0000 3220');
  // News doesn't close the form, whether it is of another order, of nothing or of what lies below.
  await guest.openPush({});
  await guest.openPush({ destination_url: 'orvane://notification/system' });
  await openLink('orvane://');
  await guest.openPush({ destination_url: 'orvane://orders/T00000005' });
  await shown('order-detail').getByText('T00000005').waitFor();
  await page.goBack();
  await shown('payment-submit').click();
  await page.frameLocator('iframe').getByText('Cancel').click();
  await page.getByText('The payment was canceled. (925)').waitFor();
  await goBackToForm(guest);
  await shown('payment-submit').click();
  await page.frameLocator('iframe').getByText('Approve').click();

  await shown('order-detail').waitFor();
  await shown('order-pay-balance').waitFor({ state: 'detached' });
  const { paid, status } = await backend.read<{ paid: number; status: string }>('orders/T00000004');
  assert.deepEqual({ paid, status }, { paid: 40_000, status: 'success' });

  // The list that lay below no longer asks for the money.
  await page.goBack();
  await shown('order-list').waitFor();
  await shown('order-card-T00000004').waitFor({ state: 'detached' });
});

journey('of two payments that a link leads between, only one stays open', { locale: 'en-US' }, async (guest) => {
  const { page, shown, openLink, backend } = guest;
  await logInAsMei(guest);
  const { orderId } = await openPayment(guest);
  await fillCard(guest, '4000 0000 0000 3220');
  await shown('payment-submit').click();
  await page.frameLocator('iframe').getByText('Approve').waitFor();
  const openBalance = async () => {
    await openLink('orvane://orders/T00000004');
    await shown('order-pay-balance').click();
    await shown('balance-payment').waitFor();
  };
  await Promise.all([page.waitForResponse(/orders\/release/), openBalance()]);
  assert.equal((await backend.read<{ isClosed: boolean }>(`orders/${orderId}`)).isClosed, true);

  await openLink(
    `https://www.orvane.test/en-us/view/taiwan/taipei/1001/?check_in_date=${day(20)}&check_out_date=${day(22)}`,
  );
  await shown('room-more-12').click();
  await shown('rateplan-12-121').getByTestId('plan-book-btn').click();
  await shown('check-next-step').waitFor();
  assert.equal(await page.getByTestId('balance-payment').count(), 0);

  // The bank's page is closed too soon, and the bank approves after all.
  await openBalance();
  await fillCard(guest, '4000-0000-0000-3220');
  await shown('payment-submit').click();
  await page.frameLocator('iframe').getByText('Approve').waitFor();
  const bank = page
    .frames()
    .find((frame) => frame.url().includes('/gateway/3ds/'))!
    .url();
  await shown('header-close-btn').last().click();
  await page.getByText('The payment was canceled. (925)').waitFor();
  await goBackToForm(guest);
  await fetch(`${bank}/approve`, { method: 'POST' });

  // A notification cuts short the question whether the money has come.
  await backend.next({ path: '/web-api/v1/member/orders/T00000004', delayMs: 5000 });
  await shown('payment-submit').click();
  await guest.openPush({ destination_url: 'orvane://orders/T00000005' });
  await shown('order-detail').getByText('T00000005').waitFor();
  // The form's dialog may still be fading, and takes the back key until it has gone.
  await page.getByText('Back', { exact: true }).waitFor({ state: 'hidden' });
  await page.goBack();
  await goBackToForm(guest);
  await shown('payment-submit').click();
  await shown('order-detail').getByText('T00000004').waitFor();
  assert.equal((await requests(guest)).length, 2, 'one for each order');
});

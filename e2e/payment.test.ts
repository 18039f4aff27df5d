import assert from 'node:assert/strict';

import { type Guest, journey } from './journey.ts';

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
async function openPayment(guest: Guest): Promise<MadeOrder> {
  const { page, start, openLink, shown } = guest;
  const order = await makeOrder(guest);
  const { orderId: id, finalPayment, paymentToken } = order;
  await start();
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
  await openLink('orvane://prepayment/tappay/card');
  await shown('payment-submit').waitFor();
  return order;
}

const requests = async ({ backend }: Guest) => backend.log('/payment-api/v1/pay-by-prime');

async function fillCard({ page, shown }: Guest, number: string) {
  for (const [picker, option] of [
    ['cardMonth', '12-11'],
    ['cardYear', `${(new Date().getFullYear() + 1) % 100}-1`],
  ] as const) {
    await shown(picker).click();
    await page.getByTestId(`picker-${option}`).click();
  }
  await shown('cardNumber').fill(number);
  await shown('cardCcv').fill('123');
  await shown('cardHolderNameEn').fill('ANN HO');
  await shown('cardHolderEmail').fill('ann@example.test');
}

journey('a refused card, then a good one that the bank wants to check', { locale: 'en-US' }, async (guest) => {
  const { page, shown, calls, backend } = guest;
  const { orderId, paymentToken } = await openPayment(guest);

  await shown('payment-submit').click();
  await page.getByText("Enter the cardholder's mobile number or email").first().waitFor();
  assert.equal((await requests(guest)).length, 0);

  await fillCard(guest, '4000 0000 0000 0119');
  await shown('payment-submit').dblclick();
  await page.getByText('could not verify the cardholder').waitFor();
  assert.equal((await requests(guest)).length, 1, 'two presses pay once');
  await page.getByText('Back', { exact: true }).last().click();

  await fillCard(guest, '4000 0000 0000 3220');
  await shown('payment-submit').click();
  const bank = page.frameLocator('iframe');
  await bank.getByText('Approve').click();
  await shown('success').waitFor();
  await page.getByText('Your booking is confirmed').waitFor();

  assert.equal((await backend.read<{ paid: number }>(`orders/${orderId}`)).paid, 5700);
  const traces = JSON.stringify([await calls(), await page.evaluate(() => ({ ...localStorage })), page.url()]);
  for (const secret of [paymentToken, '4000000000003220', '4000 0000 0000 3220']) {
    assert.ok(!traces.includes(secret), 'no secret is left behind');
  }
});

import assert from 'node:assert/strict';

import { journey } from './journey.ts';
import { logInAsMei } from './logIn.ts';
import { pressInSheet } from './pressInSheet.ts';

const NOW = '2031-05-02T04:00:00Z';

journey('a guest finds where to be and what was paid', { locale: 'en-US', now: NOW }, async (guest) => {
  const { page, backend, shown } = guest;
  await logInAsMei(guest);

  // The list opens on the first state that has orders.
  await shown('order-card-T00000005').waitFor();
  assert.match(await shown('order-card-T00000005').innerText(), /answer by 2031\/05\/03 08:00 \(UTC\+8\)/);

  await shown('tab-canceled').click();
  await shown('order-card-T00000019').waitFor();
  await shown('tab-success').click();
  const [search] = (await backend.log('/web-api/v1/member/orders/search')).slice(-1);
  assert.equal(search?.query.orderStatus, 'success');

  await shown('order-card-T00000009').click();
  await shown('order-check-in-date').waitFor();
  assert.equal(await shown('order-check-in-date').innerText(), 'Jun 3(Tu)');
  assert.equal(await shown('order-check-in-time').innerText(), '15:00~18:00');
  assert.equal(await shown('order-check-out-time').innerText(), '11:00');
  assert.match(await shown('order-refund-status').innerText(), /Free to cancel order before 2031\/05\/26 23:59/);
  await page.getByText('TWD 9,720', { exact: true }).filter({ visible: true }).first().waitFor();
  await shown('order-room-assignment').click();
  await page.getByText('Room 2', { exact: false }).filter({ visible: true }).waitFor();

  // The address is there to be copied, or shown to a driver.
  await shown('order-address').click();
  await pressInSheet(page, 'Copy');
  await shown('flash-message').waitFor();

  await shown('order-check-in-info').click();
  await shown('check-in-info').waitFor();
  assert.match(await shown('check-in-info').innerText(), /15:00 - 18:00/);
  await page.goBack();

  // An order and the one it replaced lead to each other, and back in as many steps.
  await shown('order-original').click();
  await shown('order-replacement').click();
  await shown('order-original').waitFor();
  await page.goBack();
  await shown('order-list').waitFor();
});

journey('orders that fail to load are not taken for lost', { locale: 'en-US', now: NOW }, async (guest) => {
  const { page, backend, openLink, shown } = guest;
  await logInAsMei(guest);
  await shown('order-card-T00000005').waitFor();

  await backend.next({ path: '/web-api/v1/member/orders/search', status: 400 });
  await shown('tab-past').click();
  await page.getByText('Reload', { exact: true }).click();
  await shown('order-card-T00000006').waitFor();

  await backend.next({ path: '/web-api/v1/member/orders/T00000001', status: 400 });
  await openLink('orvane://orders/T00000001');
  await page.getByText('Reload', { exact: true }).filter({ visible: true }).click();
  await shown('order-check-in-date').waitFor();

  // What was read before may have changed since, and does not stand in for the answer.
  await page.goBack();
  await shown('order-card-T00000006').click();
  await shown('order-check-in-date').waitFor();
  await page.goBack();
  await backend.next({ path: '/web-api/v1/member/orders/T00000006', status: 400, times: 2 });
  await shown('order-card-T00000006').click();
  await page.getByText('Reload', { exact: true }).filter({ visible: true }).waitFor();
});

journey('a visitor whom a link leads to the orders logs in there', { locale: 'en-US', now: NOW }, async (guest) => {
  const { page, start, shown } = guest;
  await start('orvane://orders/success');
  await shown('login-announcement-btn').click();
  await shown('login-email').fill('mei@example.test');
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();
  await shown('order-list').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await shown('tab-explore').waitFor();
});

journey('a login that has ended elsewhere is asked for anew', { locale: 'en-US', now: NOW }, async (guest) => {
  const { backend, shown, openLink } = guest;
  await logInAsMei(guest);
  await openLink('orvane://orders/T00000001');
  await shown('order-check-in-date').waitFor();

  const [request] = await backend.log('/web-api/v1/member/orders');
  await backend.remove(`tokens/${request!.headers['x-member-token']}`);
  await openLink('orvane://orders/T00000006');
  await shown('login-announcement-btn').click();
  await shown('login-email').waitFor();
});

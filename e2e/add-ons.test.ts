import assert from 'node:assert/strict';

import { journey } from './journey.ts';
import { logInAsMei } from './logIn.ts';

const NOW = '2031-05-02T04:00:00Z';

journey('a guest adds to an order and finds what was added', { now: NOW }, async (guest) => {
  const { page, backend, shown, openLink, calls } = guest;
  await logInAsMei(guest);

  await openLink('orvane://orders/T00000003');
  await shown('upselling-item-5006').waitFor();
  // The order is not read anew for its rail tickets, so back from them the guest finds it as it was.
  await shown('upselling-thsr').click();
  await shown('thsr-upselling-type-radio-3').waitFor();
  await page.goBack();
  const reads = await backend.log('/web-api/v1/member/orders/T00000003');
  assert.equal(reads.filter(({ path }) => path.endsWith('/T00000003')).length, 1);
  await shown('upselling-tag-Accommodation').click();
  assert.equal(await shown(/^upselling-item-/).count(), 1);
  await shown('upselling-tag-Tours').click();
  assert.equal(await shown('upselling-thsr').count(), 0);
  await shown('upselling-item-5006').click();
  await page.getByText('故宮深度導覽').filter({ visible: true }).first().waitFor();
  assert.equal(await shown('order-detail').count(), 0);

  // The order below shows what it showed.
  await page.goBack();
  await shown('upselling-tag-Tours').waitFor();
  assert.equal(await shown('upselling-thsr').count(), 0);
  const promotions = (await calls('analytics')).filter(({ args }) => String(args[0]).endsWith('_promotion'));
  assert.deepEqual(
    promotions.map(({ args: [event, facts] }) => [event, (facts as { item_id?: number }).item_id]),
    [
      ['view_promotion', undefined],
      // The rail tickets.
      ['select_promotion', 19],
      ['select_promotion', 5006],
    ],
  );

  // Some things are sold only with an order, and their checkout knows which.
  await shown('upselling-item-5007').getByText('專屬加購').waitFor();
  await shown('upselling-item-5007').click();
  await shown('activity-plan-select-btn-50071').click();
  await shown('activity-plan-book-btn-50071').click();
  await page.locator('input[value="T00000003"]').waitFor();

  // What was added names the order's stay, and leads there.
  await backend.patch('orders/T00000017', { parentOrderId: 'T00000003' });
  await openLink('orvane://orders/T00000017');
  await shown('order-parent').click();
  await shown('stay-page').waitFor();

  await openLink('orvane://orders/T00000010');
  await shown('esim-next').click();
  assert.equal(await shown('esim-counter').innerText(), '2/3');
  await page.getByLabel('複製 啟用碼').first().click();
  await shown('flash-message').waitFor();
});

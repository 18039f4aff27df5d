import assert from 'node:assert/strict';

import { journey } from './journey.ts';

journey('a member finds the stays to review and the reviews sent', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown } = guest;
  const reviews = await backend.read<{ id: number; orderId?: string }[]>('reviews');
  const own = reviews.find(({ orderId }) => orderId === 'T00000007')!;
  await backend.patch(`reviews/${own.id}`, { isVerified: false });

  await start();
  await shown('tab-member').click();
  await shown('menu-login').click();
  await shown('login-email').fill('mei@example.test');
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();
  await backend.next({ path: '/web-api/v1/member/orders/reviews', status: 400 });
  await shown('menu-wait-review').click();
  await page.getByText('Reload', { exact: true }).click();

  await shown('write-review-T00000006').waitFor();
  assert.equal(await shown('tab-unreviewed').getAttribute('aria-selected'), 'true');
  assert.match(await shown('tab-unreviewed').innerText(), /1/);

  await shown('tab-reviewed').click();
  await shown('review-status').click();
  await page.getByText('within 0 to 7 days').waitFor();
  await shown('popover-mask').click({ position: { x: 5, y: 800 } });
  await shown('review-product-T00000007').click();
  await shown('photo-gallery').waitFor();
});

journey('a member comes back from a review to the same place of a long list', { locale: 'en-US' }, async (guest) => {
  const { page, start, shown } = guest;
  await start();
  await shown('tab-member').click();
  await shown('menu-login').click();
  await shown('login-email').fill('lin@example.test');
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();
  await shown('menu-wait-review').click();

  const later = shown('write-review-T00000110');
  await shown('write-review-T00000101').hover();
  while ((await later.count()) === 0) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(100);
  }
  await later.click();
  await shown('web-page').waitFor();
  await page.goBack();
  await later.click({ trial: true });
  await shown('tab-reviewed').click();
  await shown('no-member-reviews').waitFor();
});

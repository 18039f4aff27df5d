import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { type Guest, journey } from './journey.ts';

const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

/** Logs Zoe in at the orders tab, and returns the token that her requests carry from then on. */
async function logIn({ page, backend, start }: Guest): Promise<string> {
  await start();
  await shown(page, 'tab-order').click();
  await shown(page, 'login-announcement-btn').click();
  await shown(page, 'login-email').fill('zoe@example.test');
  await shown(page, 'login-password').fill('orvane-test');
  await shown(page, 'login-submit').click();
  await shown(page, 'login-submit').waitFor({ state: 'detached' });
  const token = (await backend.log()).map(({ headers }) => headers['x-member-token']).find(Boolean);
  assert.ok(token);
  return token;
}

journey('a login outlives a restart, and its token lies nowhere in the clear', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start } = guest;
  const token = await logIn(guest);

  await backend.clearLog();
  await start();
  await shown(page, 'tab-order').click();
  await page.waitForTimeout(500);
  assert.equal(await shown(page, 'login-announcement').count(), 0);
  const requests = await backend.log('/web-api/v1/member');
  assert.ok(requests.length > 0);
  assert.ok(requests.every(({ headers }) => headers['x-member-token'] === token));

  const stored = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }, location.href]));
  assert.ok(stored.includes('"'), 'something is stored');
  assert.ok(!stored.includes(token));

  await backend.remove(`tokens/${token}`);
  await shown(page, 'tab-explore').click();
  await shown(page, 'tab-order').click();
  await shown(page, 'login-announcement').waitFor();
});

journey('a member stays logged in while the back end is down', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start } = guest;
  const token = await logIn(guest);

  await page.route('**/web-api/**', (route) => route.abort());
  await start();
  await shown(page, 'tab-order').click();
  await page.waitForTimeout(500);
  assert.equal(await shown(page, 'login-announcement').count(), 0);

  await page.unroute('**/web-api/**');
  await backend.clearLog();
  await start();
  await shown(page, 'tab-order').click();
  await page.waitForTimeout(500);
  const [request] = await backend.log('/web-api/v1/member');
  assert.equal(request?.headers['x-member-token'], token);
});

import assert from 'node:assert/strict';

import { type Guest, journey } from './journey.ts';

/** Runs in the page. */
function hasStoredToken(): Promise<boolean> {
  return new Promise((resolve) => {
    const opening = indexedDB.open('orvane-secure');
    opening.onsuccess = () => {
      const count = opening.result.transaction('items').objectStore('items').count();
      count.onsuccess = () => resolve(count.result > 0);
    };
  });
}

/** Logs Zoe in at the orders tab, and returns the token that her requests carry from then on. */
async function logIn({ page, backend, start, shown }: Guest): Promise<string> {
  await start();
  await shown('tab-order').click();
  await shown('login-announcement-btn').click();
  await shown('login-email').fill('zoe@example.test');
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();
  await shown('login-submit').waitFor({ state: 'detached' });
  // The app goes on while its storage writes the token. `waitForFunction` would take the promise itself for a yes.
  while (!(await page.evaluate(hasStoredToken))) await page.waitForTimeout(100);
  const token = (await backend.log()).map(({ headers }) => headers['x-member-token']).find(Boolean);
  assert.ok(token);
  return token;
}

journey('a login outlives a restart, and its token lies nowhere in the clear', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown } = guest;
  const token = await logIn(guest);

  await backend.clearLog();
  await start();
  await shown('tab-order').click();
  await page.waitForTimeout(500);
  assert.equal(await shown('login-announcement').count(), 0);
  const requests = await backend.log('/web-api/v1/member');
  assert.ok(requests.length > 0);
  assert.ok(requests.every(({ headers }) => headers['x-member-token'] === token));

  const stored = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }, location.href]));
  assert.ok(stored.includes('"'), 'something is stored');
  assert.ok(!stored.includes(token));

  await backend.remove(`tokens/${token}`);
  await shown('tab-explore').click();
  await shown('tab-order').click();
  await shown('login-announcement').waitFor();
});

journey('a member stays logged in while the back end is down', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown } = guest;
  const token = await logIn(guest);

  await page.route('**/web-api/**', (route) => route.abort());
  await start();
  await shown('tab-order').click();
  await page.waitForTimeout(500);
  assert.equal(await shown('login-announcement').count(), 0);

  await page.unroute('**/web-api/**');
  await backend.clearLog();
  await start();
  await shown('tab-order').click();
  await page.waitForTimeout(500);
  const [request] = await backend.log('/web-api/v1/member');
  assert.equal(request?.headers['x-member-token'], token);
});

const notices: [string, (guest: Guest) => Promise<void>][] = [
  ['on saving', ({ shown }) => shown('traveller-save').click()],
  ['back in the app', ({ page }) => page.evaluate(() => void document.dispatchEvent(new Event('visibilitychange')))],
];
for (const [when, notice] of notices) {
  journey(`a logout elsewhere is told ${when}, and the own screens close`, { locale: 'en-US' }, async (guest) => {
    const { page, backend, shown } = guest;
    const token = await logIn(guest);
    await shown('tab-member').click();
    await shown('menu-personal-setting').click();
    await shown('menu-travellers').click();
    await shown('traveller-add').click();
    await shown('traveller-lastNameCh').fill('吳');
    await shown('traveller-firstNameCh').fill('小柔');

    await backend.remove(`tokens/${token}`);
    await notice(guest);
    await page.getByText('You have been logged out').waitFor();
    await shown('menu-language').waitFor();
    assert.equal(await page.getByTestId(/^traveller-|^menu-travellers$/).count(), 0);
  });
}

import assert from 'node:assert/strict';

import { journey } from './journey.ts';
import { registerAnew } from './logIn.ts';

journey('a login opens the orders tab until its token is revoked', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown } = guest;
  await start();
  await shown('tab-order').click();
  await shown('login-announcement-btn').click();

  await shown('login-submit').click();
  assert.equal(await page.getByText('Required', { exact: true }).count(), 2);

  await shown('login-email').fill('pam@example.test');
  await shown('login-password').fill('wrong');
  await shown('login-submit').click();
  await page.getByText('Login Failed').waitFor();

  // However the sheet closes, the next one begins anew.
  await page.goBack();
  await shown('login-announcement-btn').click();
  await shown('login-email').waitFor();
  assert.equal(await page.getByText('Login Failed').count(), 0);

  await shown('login-forget').click();
  await shown('forget-email').fill('pam@example.test');
  await shown('forget-submit').click();
  await page.getByText('Mail sent').waitFor();
  await page.getByText('OK', { exact: true }).click();
  await page.goBack();

  await shown('login-email').fill('pam@example.test');
  await shown('login-password').fill(' p w1');
  await shown('login-submit').click();
  await page.getByText('Login success').waitFor();
  await shown('login-submit').waitFor({ state: 'detached' });
  assert.equal(await shown('tab-order').getAttribute('aria-selected'), 'true');
  assert.equal(await shown('login-announcement').count(), 0);
  assert.equal(await page.getByTestId('tab-order').count(), 1, 'one tab bar');

  const events = (await guest.calls('analytics')).map(({ args }) => args);
  const login = events.find(([name]) => name === 'login')?.[1] as Record<string, unknown>;
  assert.equal(login.previous_source, 'order_page');
  assert.equal(login.method, 'email');

  await shown('tab-explore').click();
  for (const request of await backend.log('/web-api/v1/member')) {
    const token = request.headers['x-member-token'];
    if (token) await backend.remove(`tokens/${token}`);
  }
  await shown('tab-order').click();
  await shown('login-announcement').waitFor();
});

journey('a registration above the login screen closes both, once', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown } = guest;
  await start('orvane://orders/9001');
  await registerAnew(guest);

  // The link asked for an order, so that is where the new member goes.
  await page.getByText('Registration success').waitFor();
  await page.getByText('Order details', { exact: true }).filter({ visible: true }).waitFor();
  assert.equal(await page.getByTestId('login-email').count(), 0);
  const [request, second] = await backend.log('/web-api/v1/member/register');
  assert.equal(second, undefined);
  assert.deepEqual(request?.body, { email: 'new.one@example.test', password: 'x', locale: 'en-us' });

  await page.goBack();
  await shown('tab-explore').waitFor();
});

journey('a slow login that ends on the tab for registering counts as a login', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown, calls } = guest;
  await start();
  await shown('tab-order').click();
  await shown('login-announcement-btn').click();
  await shown('login-email').fill('zoe@example.test');
  await shown('login-password').fill('orvane-test');
  await backend.next({ path: '/web-api/v1/member/login/email', delayMs: 3000 });
  await shown('login-submit').click();
  await shown('auth-tab-register').click();
  await page.getByText('Login success').waitFor();
  assert.ok(!(await calls('analytics')).some(({ args: [name] }) => name === 'sign_up'));
});

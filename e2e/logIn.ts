import type { Guest } from './journey.ts';
import { pressTwice } from './pressTwice.ts';

/** Starts the app and logs in as Mei, who has an order of every kind; her list of orders shows. */
export async function logInAsMei(guest: Guest): Promise<void> {
  const { start, shown } = guest;
  await start();
  await shown('tab-order').click();
  await shown('login-announcement-btn').click();
  await fillLogin(guest);
}

/** The login that is open leads on to her orders. */
export async function fillLogin({ shown }: Guest): Promise<void> {
  await shown('login-email').fill('mei@example.test');
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();
  await shown('order-list').waitFor();
}

/** In the open login popup; the second press must do no harm. */
export async function registerAnew({ shown }: Guest): Promise<void> {
  await shown('auth-tab-register').click();
  await shown('register-email').fill('New.One@example.test');
  await shown('register-email-confirm').fill('New.One@example.test');
  await shown('register-password').fill('x');
  await pressTwice(shown('register-submit'));
}

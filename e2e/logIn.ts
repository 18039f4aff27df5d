import type { Guest } from './journey.ts';

/** Starts the app and logs in as Mei, who has an order of every kind; her list of orders shows. */
export async function logInAsMei({ start, shown }: Guest): Promise<void> {
  await start();
  await shown('tab-order').click();
  await shown('login-announcement-btn').click();
  await shown('login-email').fill('mei@example.test');
  await shown('login-password').fill(' p w1');
  await shown('login-submit').click();
  await shown('order-list').waitFor();
}

// Steps that several walks take.
import type { Phone } from './phone.ts';

/** Starts the app and logs in on the tab of orders. */
export async function logIn({ start, press, fill, reach }: Phone, name: string) {
  await start();
  await press('tab-order');
  await press('login-announcement-btn');
  await fill('login-email', `${name}@example.test`);
  await fill('login-password', 'orvane-test');
  await press('login-submit');
  await reach('OrderList');
}

/** Mei has an order of every kind. */
export const logInAsMei = (phone: Phone) => logIn(phone, 'mei');

export async function fillPurchaser({ fill }: Phone) {
  await fill('contact-firstName', 'Ann');
  await fill('contact-lastName', 'Lee');
  await fill('contact-phoneNumber', '912345678');
  await fill('contact-email', 'ann@example.test');
  await fill('contact-emailConfirm', 'ann@example.test');
  await fill('check-password', 'secret-12');
}

/** A card for which the bank asks its holder first. */
export async function fillCard({ choose, fill }: Phone) {
  await choose('cardMonth', '12');
  await choose('cardYear', '32');
  await fill('cardNumber', '4000 0000 0000 3220');
  await fill('cardCcv', '123');
  await fill('cardHolderNameEn', 'ANN LEE');
  await fill('cardHolderEmail', 'ann@example.test');
}

/** A route, or a route with what the presses on it open, by their test ids or their "words". */
export type Page = string | [route: string, opens: Record<string, Page>];

/** Waits for a page, then opens each one that it leads to and comes back. */
export async function visit(phone: Phone, page: Page) {
  const [route, opens] = typeof page === 'string' ? [page, {}] : page;
  await phone.reach(route);
  for (const [name, opened] of Object.entries(opens)) {
    await phone.press(name.startsWith('"') ? { text: name.slice(1, -1) } : name);
    await visit(phone, opened);
    phone.back();
    await phone.reach(route);
  }
}

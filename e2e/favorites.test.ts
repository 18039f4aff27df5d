/*
 * Logs a member in from a tab that needs an account, then works with the favourites or the notices
 * behind it. In both journeys the first request of the tab fails, so the way through Reload is
 * covered as well. A removed favourite is sent to the backend late, so that it can be undone, and
 * the log of DELETE requests shows when that happened. Unread dots are counted after each step.
 */
import assert from 'node:assert/strict';

import { type Guest, journey } from './journey.ts';
import { leaveUntil } from './leaveUntil.ts';

/**
 * Opens the named tab as a stranger and logs in from the announcement there, so the member ends up
 * on that tab.
 */
async function openTab({ page, start, shown }: Guest, name: string) {
  await start();
  await page.getByRole('tab', { name }).click();
  await shown('login-announcement-btn').click();
  await shown('login-email').fill('mei@example.test');
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();
}

journey('a member keeps, loses and gets back a favourite', { locale: 'en-US' }, async (guest) => {
  const { page, backend, shown, openLink } = guest;
  // Reduces each removal to the id at the end of its path and its status, in the order sent, such
  // as 2027 and 200.
  const removals = async () =>
    (await backend.log('/web-api/v1/member/favorites/bnb/'))
      .filter(({ method }) => method === 'DELETE')
      .map(({ path, status }) => [path.split('/').at(-1), status]);

  // The failure has to be queued before the tab opens, as it is meant for the tab's first request.
  await backend.next({ path: '/web-api/v1/member/favorites/cities', status: 400 });
  await openTab(guest, 'Favorites');
  await page.getByText('Reload', { exact: true }).click();
  await shown('favorite-city-6').waitFor();

  // The new favourite is made on another list, and the city's card must count it on return: 3
  // properties.
  await openLink('orvane://list/tw/taipei-city/city/taipei-city');
  await shown('favorite-2027').click();
  await page.locator('[data-testid="favorite-2027"][aria-selected="true"]').waitFor();
  await page.goBack();
  assert.match(await shown('favorite-city-6').innerText(), /3 properties/);

  await shown('favorite-city-6').click();
  await shown('map-bnb-card-2027').waitFor();
  // A second press while the card fades must not send the removal that can still be undone.
  await shown('favorite-2027').evaluate((heart: HTMLElement) => {
    // Both clicks run in one go inside the page, closer together than two presses from outside
    // could be.
    heart.click();
    heart.click();
  });
  await shown('map-bnb-card-2027').waitFor({ state: 'detached' });
  await shown('flash-notice-undo').click();
  await shown('map-bnb-card-2027').waitFor();
  // The undone removal must never have reached the backend.
  assert.deepEqual(await removals(), []);

  // The next removal sends the one before, and leaving the list sends the last.
  await shown('favorite-2027').click();
  await shown('map-bnb-card-2027').waitFor({ state: 'detached' });
  await shown('favorite-1001').click();
  await shown('map-bnb-card-1001').waitFor({ state: 'detached' });
  // Opening the dates leaves the list, which ends the chance to undo, so the notice disappears.
  await shown('date-trigger-btn').click();
  await shown('flash-notice').waitFor({ state: 'detached' });
  await page.goBack();
  await shown('map-bnb-card-2001').waitFor();
  await page.goBack();
  // Three favourites less the two removed leave one.
  await shown('favorite-city-6').filter({ hasText: '1 properties' }).waitFor();
  assert.deepEqual(await removals(), [
    ['2027', 200],
    ['1001', 200],
  ]);
});

journey('a member opens what a notice names, and it counts as read', { locale: 'en-US' }, async (guest) => {
  const { page, backend, shown } = guest;
  // Only a review form closes by itself.
  await backend.patch('notifications/2', { link: '/site/explore/mkt_about_us?season=summer-preview' });
  await backend.next({ path: '/web-api/v1/member/notifications', method: 'GET', status: 400 });
  await openTab(guest, 'Notifications');
  await page.getByText('Reload', { exact: true }).click();
  await shown('notification-4').waitFor();
  await shown('tab-dot').first().waitFor();
  // Each notice opened lowers this number by one: after notification-4 two are left.
  assert.equal(await shown('unread-dot').count(), 3);

  await shown('notification-4').click();
  await page.getByText('Order number T00000001').filter({ visible: true }).first().waitFor();
  await page.goBack();
  assert.equal(await shown('unread-dot').count(), 2);

  await shown('notification-2').click();
  await page.frameLocator('iframe').getByText('關於 Orvane').waitFor();
  await page.goBack();

  await shown('notification-select').click();
  // The tab bar makes way while notices are being selected and returns once they are set as read.
  await page.getByTestId('tab-explore').waitFor({ state: 'hidden' });
  await shown('notification-select-all').click();
  await shown('notification-set-as-read').click();
  await shown('tab-explore').waitFor();
  await shown('tab-dot').first().waitFor({ state: 'detached' });
  assert.equal(await shown('unread-dot').count(), 0);
  // With nothing unread there is nothing to select, so the button is gone too.
  assert.equal(await shown('notification-select').count(), 0);

  // A host answers while the member is away.
  await backend.put('notifications/5', { ...(await backend.read<object>('notifications/3')), id: 5, isRead: false });
  await leaveUntil(guest, new Date().toISOString());
  // Nothing is pressed after the return: the list has to fetch the new notice by itself.
  await shown('notification-5').getByTestId('unread-dot').waitFor();
});

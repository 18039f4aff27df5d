import assert from 'node:assert/strict';

import { journey } from './journey.ts';

journey('the app starts at home and asks for what each start needs', {}, async ({ backend, start, shown, calls }) => {
  await start();
  await shown('destination-select-btn').waitFor();
  assert.equal(await shown('tab-explore').getAttribute('aria-selected'), 'true');

  const files = (await backend.log('/cdn/static/app/')).map(({ path }) => path.split('/').at(-1));
  assert.deepEqual(files.toSorted(), ['dev-app-version-android.json', 'remote-flags.json']);
  assert.deepEqual(await backend.log('/web-api/v1/member'), [], 'a visitor has no login to verify');

  const pages = (await calls('segmentation')).filter(({ name }) => name === 'setCurrentPage');
  assert.deepEqual(pages[0]?.args, ['Index_Index_Page']);
  assert.deepEqual(await calls('openExternal'), []);
});

journey('a stay link takes the place of an open picker, and back shows home', {}, async (guest) => {
  const { page, start, shown, openLink, calls } = guest;
  await start();
  await shown('destination-select-btn').click();
  await shown('header-back-btn').waitFor();
  assert.equal(await shown('tab-explore').count(), 0, 'the picker covers the tabs');

  await openLink('orvane://view/1001');
  // The path alone opens the stay at once; the link router comes later and must return to it.
  await page.waitForTimeout(1500);
  const screens = (await calls('analytics')).filter(({ args: [name] }) => name === 'screen_view');
  assert.deepEqual(screens.at(-1)?.args[1], { screen_name: 'Bnb', screen_class: 'Bnb' });
  assert.equal(await page.getByTestId('tab-explore').count(), 1, 'one tab bar');

  await page.goBack();
  await shown('tab-explore').waitFor();
  await shown('destination-select-btn').waitFor();
  assert.equal(await page.getByTestId('tab-explore').count(), 1, 'one tab bar');
});

journey(
  'a link leads to its page again when it is pressed again later',
  { now: '2031-03-03T02:00:00Z' },
  async (guest) => {
    const { page, start, shown, openLink } = guest;
    const link = 'https://www.orvane.test/zh-tw/view/tw/taipei-city/1004/';
    await start(link);
    await shown('stay-page').waitFor();
    await page.goBack();
    await shown('tab-explore').waitFor();
    // The system may deliver it twice. A busy machine may have taken longer to get here than that lasts.
    await page.clock.setSystemTime('2031-03-03T02:00:00Z');
    await openLink(link);
    await page.waitForTimeout(1000);
    assert.equal(await shown('stay-page').count(), 0);

    await page.clock.setSystemTime('2031-03-03T02:01:00Z');
    await openLink(link);
    await shown('stay-page').waitFor();
  },
);

journey('an outdated app leaves no way but to the store', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown, calls } = guest;
  await backend.patch('versionFile', { min_support_version: '99.0' });
  await start();
  await shown('alert').waitFor();
  await page.keyboard.press('Escape');
  await page.goBack();
  await shown('alert-button-0').click();
  await shown('alert-button-0').click();
  assert.equal((await calls('openExternal')).length, 2);
});

journey('the offline bar lies above an open dialog', { locale: 'en-US' }, async ({ page, start, shown }) => {
  await start('orvane://list/TW/taipei-city/city/taipei-city');
  await shown('result-text').waitFor();
  await shown('header-search-bar').click();
  await shown('search-modal-search-btn').waitFor();
  await page.context().setOffline(true);
  await shown('offline-bar').click({ trial: true });
  await page.context().setOffline(false);
  await shown('offline-bar').waitFor({ state: 'detached' });
});

import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { type Guest, journey } from './journey.ts';

const TAIPEI = 'orvane://list/tw/taipei-city/city/taipei-city';
// Some links write the country in capitals.
const OSAKA = 'orvane://list/JP/osaka/city/osaka';

async function readOffsets({ backend }: Guest) {
  return (await backend.log('/web-api/v1/bnbs/search')).map(({ query }) => query.offset);
}

/** Scrolls until nothing new comes, and answers which stays went by. */
async function readToTheEnd(page: Page): Promise<Set<string>> {
  const seen = new Set<string>();
  await page.mouse.move(195, 500);
  for (let stillSteps = 0; stillSteps < 6; ) {
    const before = await readScroll(page);
    await page.mouse.wheel(0, 500);
    await page.waitForTimeout(100);
    for (const id of await page.locator('[data-testid^="bnb-card-"]').evaluateAll(readTestIds)) seen.add(id);
    stillSteps = (await readScroll(page)).top === before.top ? stillSteps + 1 : 0;
  }
  return seen;
}

const readTestIds = (elements: Element[]) => elements.map((element) => element.getAttribute('data-testid') ?? '');

const readScroll = (page: Page) =>
  page.getByTestId('stay-list').evaluate(({ scrollTop, scrollHeight }) => ({ top: scrollTop, height: scrollHeight }));

/** A list that is scrolled back to its place may stand a pixel off. */
async function assertPlace(page: Page, place: number) {
  const { top } = await readScroll(page);
  assert.ok(Math.abs(top - place) < 2, `${top} is not ${place}`);
}

journey('a first search shows all its stays, page by page', {}, async (guest) => {
  const { page, backend, start, openLink, shown, calls } = guest;
  await start();
  await shown('destination-select-btn').click();
  await shown('keyword-input').fill('台北市');
  await shown('destination-option-1').click();
  await shown('next-step-btn').click();
  await page.evaluate(() => {
    const heads = new Set<string>();
    Object.assign(window, { heads });
    const read = () => {
      for (const head of document.querySelectorAll('[data-testid="result-text"]')) heads.add(head.textContent);
    };
    new MutationObserver(read).observe(document, { childList: true, characterData: true, subtree: true });
  });
  await shown('quantity-search-btn').click();
  await shown('result-text').waitFor();

  // A page that fails leaves those before it, and is asked for again as soon as the guest comes back to their end.
  await backend.next({ path: '/web-api/v1/bnbs/search', status: 500 });
  const firstStays = await readToTheEnd(page);
  assert.equal(firstStays.size, 20);
  await page.mouse.wheel(0, -1000);
  const stays = firstStays.union(await readToTheEnd(page));
  assert.equal(stays.size, 45);
  const offsets = ['0', '20', '20', '40'];
  assert.deepEqual(await readOffsets(guest), offsets);
  const heads = await page.evaluate(() => [...(window as unknown as { heads: Set<string> }).heads]);
  assert.deepEqual(heads, ['共有 45 間住宿（含 90 個房間）']);

  // A return to the browser's window asks for nothing, as on a phone.
  const { height } = await readScroll(page);
  await page.evaluate(() => void window.dispatchEvent(new Event('visibilitychange')));
  await page.waitForTimeout(1000);
  assert.deepEqual(await readOffsets(guest), offsets);
  assert.equal((await readScroll(page)).height, height);

  const reports = (await calls('analytics')).filter(({ args }) => args[0] === 'List_List_Page');
  assert.equal(reports.length, 1);

  const { top } = await readScroll(page);
  await page.context().setOffline(true);
  await page.getByText('沒有網際網路').waitFor();
  await page.context().setOffline(false);
  await page.getByText('沒有網際網路').waitFor({ state: 'detached' });
  await page.waitForTimeout(1000);
  await assertPlace(page, top);

  // And so it is for a guest who comes back from a stay, from its reviews, or from an activity with its day.
  const openStay = async () => {
    await page.mouse.click(195, 500);
    await shown('stay-page').waitFor();
  };
  const openReviews = () => shown('all-reviews').click();
  const openActivity = async () => {
    await openLink('orvane://activity/5001');
    await shown('activity-plan-item-50011').first().waitFor();
  };
  for (const steps of [[openStay], [openStay, openReviews], [openActivity]]) {
    for (const open of steps) await open();
    for (const _ of steps) {
      await page.waitForTimeout(500);
      await page.goBack();
    }
    await shown(/^bnb-card-/)
      .first()
      .waitFor();
    await page.waitForTimeout(1000);
    await assertPlace(page, top);
  }
  assert.deepEqual(await readOffsets(guest), offsets);

  // The same search, made again without a network, has its answer once the network is back.
  await page.context().setOffline(true);
  await shown('header-search-bar').click();
  await shown('search-modal-search-btn').click();
  await shown('stay-list').waitFor({ state: 'detached' });
  await page.context().setOffline(false);
  await shown('result-text').waitFor();
});

journey("a visitor's heart survives the login, and a refused removal changes nothing", {}, async (guest) => {
  const { page, backend, start, shown } = guest;
  await start(TAIPEI);
  await shown('member-price-login').first().waitFor();
  await shown('favorite-1001').click();
  await shown('login-email').fill('zoe@example.test');
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();

  await shown('member-price-applied').first().waitFor();
  await page.getByText('已將旅宿加入收藏清單。').waitFor();
  const heart = page.locator('[data-testid="favorite-1001"][aria-selected="true"]');
  await heart.waitFor();
  const favorites = await backend.read<{ memberId: number; stayId: number }[]>('favorites');
  assert.deepEqual(
    favorites.filter(({ memberId }) => memberId === 8).map(({ stayId }) => stayId),
    [1001],
  );

  const events = async () => (await guest.calls('analytics')).map(({ args }) => args[0]);
  await page.getByText('已將旅宿加入收藏清單。').waitFor({ state: 'detached' });
  await backend.next({ path: '/web-api/v1/member/favorites/bnb/1001', method: 'DELETE', status: 500 });
  await heart.click();
  await page.waitForTimeout(1000);
  assert.equal(await heart.count(), 1);
  assert.equal(await page.getByText('取消收藏').count(), 0);
  assert.ok(!(await events()).includes('remove_fav'));

  await heart.click();
  await page.getByText('取消收藏').waitFor();
  assert.equal(await heart.count(), 0);
  assert.ok((await events()).includes('remove_fav'));
  const removals = (await backend.log('/web-api/v1/member/favorites/bnb/1001')).map(({ status }) => status);
  assert.deepEqual(removals, [500, 200]);
});

journey('the tags of a link stay on when guests and dates change', { now: '2031-03-03T02:00:00Z' }, async (guest) => {
  const { page, backend, start, openLink, shown } = guest;
  const search = async (button: string) => {
    const [request] = await Promise.all([page.waitForRequest('**/v1/bnbs/search?*'), shown(button).click()]);
    await shown('result-text').waitFor();
    return new URL(request.url()).searchParams.get('tags');
  };
  await start(TAIPEI);
  await shown('result-text').waitFor();
  await page.goBack();
  await openLink('orvane://tag/hot-spring/list/tw/taipei-city/city/taipei-city');
  await shown('result-text').getByText('12', { exact: true }).waitFor();
  // The city was the searched one already, but its stays without the tag are not what the link wants.
  const tags = (await backend.log('/web-api/v1/bnbs/search')).map(({ query }) => query.tags);
  assert.deepEqual(tags, ['', 'hot-spring']);

  await shown('header-search-bar').click();
  await shown('search-modal-quantity').click();
  await shown('adult-picker-plus').click();
  assert.equal(await search('quantity-search-btn'), 'hot-spring');

  await shown('header-search-bar').click();
  await shown('search-modal-date').click();
  await shown('calendar-day-2031-03-10').click();
  await shown('calendar-day-2031-03-12').click();
  assert.equal(await search('destination-select-btn'), 'hot-spring');
});

journey('a search that finds nothing leads on to places near by', { locale: 'en-US' }, async (guest) => {
  const { page, start, shown, openLink } = guest;
  await start('orvane://list/tw/taipei-city/spot/yangmingshan-national-park');
  await shown('spot-taipei-101').click();
  await shown('result-text').waitFor();
  await shown('promotion-banner').waitFor();

  await openLink('orvane://list/tw/nowhere/city/nowhere');
  await page.getByText('An unknown error has occurred').waitFor();

  // The list stays open, so nothing of Taipei may remain in it.
  await openLink(OSAKA);
  await page.getByText('Stays found: 1000').waitFor();
  assert.equal(await shown('promotion-banner').count(), 0);
  const { city, spot } = (await guest.backend.log('/web-api/v1/bnbs/search')).at(-1)!.query;
  assert.deepEqual([city, spot], ['osaka', undefined]);
});

import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { type Guest, journey } from './journey.ts';

const TAIPEI = 'orvane://list/tw/taipei-city/city/taipei-city';
const MAP_SEARCH = '/web-api/v1/bnbs/map';

async function drag(page: Page, x: number, y: number) {
  await page.mouse.move(195, 450);
  await page.mouse.down();
  await page.mouse.move(195 + x, 450 + y, { steps: 5 });
  await page.mouse.up();
}

async function zoom(page: Page, levels: number) {
  for (let step = 0; step < Math.abs(levels) * 2; step += 1) await page.mouse.wheel(0, levels > 0 ? -100 : 100);
}

/** Where a pin and the streets below it lie. */
async function readHeights({ shown }: Guest) {
  const ground = shown('map-surface').evaluate(({ style }) => Math.round(Number.parseFloat(style.backgroundPositionY)));
  return {
    pin: Math.round(
      (await shown(/^map-pin-/)
        .first()
        .boundingBox())!.y,
    ),
    streets: await ground,
  };
}

journey('the stays of a search on the map', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown, calls } = guest;
  const pins = shown(/^map-pin-/);
  await start(TAIPEI);
  await shown('map-button').click();
  await shown('app-loading').waitFor({ state: 'detached' });
  await pins.first().waitFor();

  // Three stays in one house share a pin.
  const group = shown('map-pin-g2012');
  const place = (await group.boundingBox())!;
  await page.mouse.move(place.x + place.width / 2, place.y + place.height);
  await zoom(page, 2);
  await group.click();
  assert.match(await shown('map-group-hint').innerText(), /3 accommodation.* TWD 1,500 ~ TWD 2,000/);
  const cards = await page.getByTestId(/^map-bnb-card-/).evaluateAll((all) => all.map((card) => card.dataset.testid));
  assert.deepEqual(cards, ['map-bnb-card-2011', 'map-bnb-card-2012', 'map-bnb-card-2010']);

  await page.mouse.click(195, 220);
  await shown('map-panel').waitFor({ state: 'detached' });
  await page.mouse.move(195, 450);
  await zoom(page, -5);
  await shown('map-cluster').click();
  await pins.first().waitFor();

  // A slow failure from before must not take the newer stays away.
  await backend.next({ path: MAP_SEARCH, delayMs: 1500, status: 500 });
  const before = await readHeights(guest);
  await drag(page, 0, -60);
  const after = await readHeights(guest);
  assert.deepEqual(after, { pin: before.pin - 60, streets: before.streets - 60 });
  await backend.clearLog();
  await shown('map-reload').click();
  await page.waitForTimeout(700);
  await shown('filter-btn').click();
  await shown('tag-pets').click();
  await shown('filter-apply-btn').click();
  await page.waitForTimeout(2000);
  const searches = (await backend.log(MAP_SEARCH)).map(({ query }) => query);
  assert.equal(searches.length, 2);
  assert.equal(searches[0]!.lat, searches[1]!.lat, 'a filter searches around the same place');
  assert.equal(searches[1]!.bnbServices, 'pets');
  assert.ok((await pins.count()) > 0);

  await shown('landmark-preference-btn').click();
  await shown('checkbox-poi.business').click();
  await shown('landmark-apply-btn').click();
  await pins.first().waitFor();
  const rules = (await calls('map')).at(-1)!.args[0] as { featureType: string; stylers: unknown[] }[];
  assert.deepEqual(rules.find(({ featureType }) => featureType === 'poi.business')?.stylers, [{ visibility: 'off' }]);

  await page.mouse.move(195, 450);
  await zoom(page, -5);
  for (let times = 0; times < 3; times += 1) await drag(page, -180, 0);
  await backend.next({ path: MAP_SEARCH, status: 500 });
  await shown('map-reload').click();
  await shown('map-no-stays').getByText('An unknown error has occurred').waitFor();
  await shown('map-reload').click();
  await shown('map-no-stays').getByText('No available properties').waitFor();
  assert.equal(await pins.count(), 0);
});

journey('a filter that is taken back leaves all prices on the map', { locale: 'en-US' }, async ({ start, shown }) => {
  const pins = shown(/^map-pin-/);
  await start(TAIPEI);
  await shown('map-button').click();
  await shown('app-loading').waitFor({ state: 'detached' });
  await pins.first().waitFor();
  const last = pins.nth((await pins.count()) - 1);

  for (const state of ['detached', 'visible'] as const) {
    await shown('filter-btn').click();
    await shown('tag-pets').click();
    await shown('filter-apply-btn').click();
    await last.waitFor({ state });
  }
});

journey('the map stays where the guest left it', { locale: 'en-US', now: '2031-03-03T04:00:00Z' }, async (guest) => {
  const { page, start, shown } = guest;
  await start(TAIPEI);
  await shown('map-button').click();
  await shown('app-loading').waitFor({ state: 'detached' });
  const price = shown('map-pin-2027');
  await price.click();
  await drag(page, 0, 60);
  const left = await readHeights(guest);

  await shown('map-bnb-card-2027').click();
  await shown('all-reviews').click();
  await shown('review-list').waitFor();
  await page.goBack();
  await shown('review-list').waitFor({ state: 'detached' });
  await page.goBack();
  await price.waitFor();
  assert.deepEqual(await readHeights(guest), left);

  // The menu of a right-click takes the button's release.
  await page.mouse.move(195, 450);
  await page.mouse.down({ button: 'right' });
  await page.mouse.move(195, 390, { steps: 5 });
  assert.deepEqual(await readHeights(guest), left);
  await page.mouse.up({ button: 'right' });

  // New dates bring the map back to the destination, though they are chosen while the stay covers it.
  await shown('map-bnb-card-2027').click();
  await shown('date-trigger-btn').click();
  for (const day of ['20', '22']) await shown(`calendar-day-2031-03-${day}`).click();
  await page.getByRole('button', { name: 'Search' }).filter({ visible: true }).click();
  await shown('date-trigger-btn').getByText('03/22').waitFor();
  await page.goBack();
  await price.waitFor();
  assert.equal((await readHeights(guest)).pin, left.pin - 60);
});

journey('a map that never loads', { locale: 'en-US', now: '2031-05-02T02:00:00Z' }, async ({ page, start, shown }) => {
  // The pane of the browser's map learns its size, and with it that it has loaded, in no other way.
  await page.addInitScript(() => {
    const observe = ResizeObserver.prototype.observe;
    ResizeObserver.prototype.observe = function (element, options) {
      if ((element as HTMLElement).dataset.testid !== 'map-surface') observe.call(this, element, options);
    };
  });
  await start(TAIPEI);
  await shown('map-button').click();
  await shown('app-loading').waitFor();
  await page.clock.fastForward(10_000);
  await shown('app-loading').waitFor({ state: 'detached' });
  await shown('header-back-btn').click();
  await shown('map-button').waitFor();
});

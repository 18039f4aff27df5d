import assert from 'node:assert/strict';

import { type Guest, journey } from './journey.ts';

const NOW = '2031-03-03T02:00:00Z';
const TAIPEI = 'orvane://list/tw/taipei-city/city/taipei-city';

const getTop = async ({ shown }: Guest, text: string) =>
  (await shown('stay-page').getByText(text, { exact: true }).last().boundingBox())!.y;

journey(
  'a guest comes from the list, changes the dates and sees what the rooms cost then',
  { now: NOW },
  async (guest) => {
    const { page, backend, start, shown } = guest;
    await start(TAIPEI);
    await shown('bnb-card-1001').click();
    await shown('room-11').waitFor();
    assert.equal(await shown('bnb-name').textContent(), '燈籠街飯店');

    const readRooms = async () =>
      (await backend.log('/web-api/v1/rooms')).filter(({ path }) => path.endsWith('/rooms'));
    const first = (await readRooms()).at(-1)!.query;

    // Dates that were left without a search do not come along with other guests.
    const dates = await shown('date-trigger-btn').textContent();
    await shown('date-trigger-btn').click();
    await shown('calendar-day-2031-03-20').click();
    await shown('calendar-day-2031-03-22').click();
    await page.goBack();
    await shown('quantity-trigger-btn').click();
    await shown('quantity-search-btn').click();
    await shown('room-11').waitFor();
    assert.equal(await shown('date-trigger-btn').textContent(), dates);
    await backend.clearLog();

    await shown('date-trigger-btn').click();
    await shown('calendar-day-2031-03-10').click();
    await shown('calendar-day-2031-03-13').click();
    await shown('destination-select-btn').click();
    await shown('room-11').waitFor();
    const [asked, ...others] = await readRooms();
    assert.deepEqual(others, []);
    assert.deepEqual(asked!.query, { ...first, checkInDate: '2031-03-10', checkOutDate: '2031-03-13' });
    assert.match(String(await shown('date-trigger-btn').textContent()), /03\/10.*03\/13/);
    await page.getByText('1 房 / 3 晚').first().waitFor();

    // The page has gone to its rooms, right below the two bars.
    let top = await getTop(guest, '房型');
    for (let tries = 0; tries < 100 && !(top > 100 && top < 160); tries += 1) {
      await page.waitForTimeout(100);
      top = await getTop(guest, '房型');
    }
    assert.ok(top > 100 && top < 160, `the rooms begin at ${top}`);
  },
);

journey('a stay that is gone leads home, and one that fails to load leads back', { locale: 'en-US' }, async (guest) => {
  const { page, backend, start, shown } = guest;
  await start('orvane://view/999999');
  await page.getByText('This accommodation is not available').waitFor();
  await shown('alert-button-0').click();
  await shown('destination-select-btn').waitFor();

  await guest.openLink(TAIPEI);
  await backend.next({ path: '/web-api/v1/bnbs/1001/', status: 400 });
  await shown('bnb-card-1001').click();
  await shown('alert-button-0').click();
  await shown('bnb-card-1001').click();
  await shown('bnb-name').waitFor();
});

journey("a visitor's heart on a stay's page survives the login, and a member can take it back", {}, async (guest) => {
  const { page, backend, start, shown } = guest;
  await start('orvane://view/1001');
  await shown('gallery-favorite-btn').click();
  await shown('login-email').fill('zoe@example.test');
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();

  const heart = page.locator('[data-testid="gallery-favorite-btn"][aria-selected="true"]');
  await heart.waitFor();
  const readFavorites = async () =>
    (await backend.read<{ memberId: number }[]>('favorites')).filter(({ memberId }) => memberId === 8).length;
  assert.equal(await readFavorites(), 1);
  await heart.click();
  await page.getByText('取消收藏').waitFor();
  await heart.waitFor({ state: 'detached' });
  assert.equal(await readFavorites(), 0);
});

journey('the dates of the property landing page stay its own', { now: NOW }, async (guest) => {
  const { backend, start, shown } = guest;
  const readDates = async (bnbId: number) => {
    const { query } = (await backend.log(`/web-api/v1/bnbs/${bnbId}/`)).findLast(({ path }) => path.endsWith('/'))!;
    return [query.checkInDate, query.checkOutDate];
  };
  await start('orvane://property/family-friendly/country/tw');
  await shown('bnb-card-1001').click();
  await shown('room-11').waitFor();
  assert.deepEqual(await readDates(1001), ['2031-03-08', '2031-03-09']);

  await shown('date-trigger-btn').click();
  await shown('calendar-day-2031-03-11').click();
  await shown('calendar-day-2031-03-12').click();
  await shown('destination-select-btn').click();
  await shown('room-11').waitFor();
  assert.deepEqual(await readDates(1001), ['2031-03-11', '2031-03-12']);

  // The login opens the stay anew.
  await shown('gallery-favorite-btn').click();
  await shown('login-email').fill('zoe@example.test');
  await shown('login-password').fill('orvane-test');
  await shown('login-submit').click();
  await guest.page.locator('[data-testid="gallery-favorite-btn"][aria-selected="true"]').waitFor();
  assert.match(String(await shown('date-trigger-btn').textContent()), /03\/11.*03\/12/);

  await guest.openLink('orvane://view/1004');
  await shown('bnb-name').getByText('燈籠街飯店').waitFor({ state: 'detached' });
  await shown('bnb-name').waitFor();
  assert.deepEqual(await readDates(1004), ['2031-03-04', '2031-03-05']);
});

journey('a slow voucher neither holds the stay back nor undoes a search', { locale: 'en-US' }, async (guest) => {
  const { page, start, shown } = guest;
  const voucher = Promise.withResolvers<void>();
  await page.route('**/v1/lodging-voucher/77?*', (route) => voucher.promise.then(() => route.continue()));
  await start('orvane://view/1001?lv=77');
  await shown('quantity-trigger-btn').click();
  await shown('adult-picker-plus').click();
  await shown('quantity-search-btn').click();
  await shown('gallery-favorite-btn').waitFor();

  // Bought with a voucher, a stay is no favourite.
  voucher.resolve();
  await shown('gallery-favorite-btn').waitFor({ state: 'detached' });
  await shown('room-12').waitFor();
  assert.match(String(await shown('quantity-trigger-btn').textContent()), /2guests/);
});

journey(
  'a link to another stay is a visit of its own',
  { locale: 'en-US' },
  async ({ page, start, shown, openLink, calls }) => {
    await start('orvane://view/1001');
    const waitForVisit = async (bnbId: number) => {
      let visits: unknown[] = [];
      while (!visits.includes(bnbId)) {
        await page.waitForTimeout(100);
        visits = (await calls('analytics'))
          .filter(({ args }) => args[0] === 'View_View_Page')
          .map(({ args }) => (args[1] as { bnb_id: number }).bnb_id);
      }
    };
    await waitForVisit(1001);
    await shown('room-11').waitFor();
    await openLink('orvane://view/1002');
    await waitForVisit(1002);

    // Rooms that are still known from the first visit are reported only when they have come anew.
    await shown(/^room-\d+$/)
      .first()
      .waitFor();
    await openLink('orvane://view/1001');
    await shown('room-11').waitFor();
    let values: number[] = [];
    while (values.length < 3) {
      const items = (await calls('analytics')).filter(({ args }) => args[0] === 'view_item');
      values = items.map(({ args }) => (args[1] as { value: number }).value);
    }
    assert.ok(values[2]! > 0);
    assert.equal(values[2], values[0]);
    // The page that is named lies where the stay does, whatever was searched for.
    const view = (await calls('analytics')).find(({ args }) => args[0] === 'view_item');
    assert.match(JSON.stringify(view), /\/view\/tw\/taipei-city\/1001\//);
  },
);

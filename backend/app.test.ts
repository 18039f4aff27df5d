import assert from 'node:assert/strict';
import { afterEach, beforeEach, describe, test } from 'node:test';

import { home as texts } from '../src/core/locale/messages/home.ts';
import { THSR_BNB_LIST_CITY_KEY_MAP, THSR_LIST_ADVANCED_SEARCH_OPTIONS } from '../src/data/rules/thsrBnbList.ts';
import { instantOf } from './clock.ts';
import { type Asked, day, type Json, startBackend } from './testing.ts';

let backend: ReturnType<typeof startBackend>;
beforeEach(() => {
  backend = startBackend();
});
afterEach(() => backend.app.close());

const ask = (url: string, options?: Asked) => backend.ask(url, options);
const find = (records: Json[], id: number): Json => records.find((record) => record.id === id);

describe('a price is the same on the card and in the rooms', () => {
  for (const [who, token, currency, card, room] of [
    ['a visitor', '', 'TWD', [2550, 3000, 2295], [6000, 5100, 4590, 300]],
    ['a member', 'member-1', 'TWD', [2295, 3000, 2295], [6000, 4590, 4590, 300]],
    ['a visitor who counts in dollars', '', 'USD', [85, 100, 76.5], [200, 170, 153, 10]],
  ] as const) {
    test(`for ${who}`, async () => {
      const stay = `checkInDate=${day(20)}&checkOutDate=${day(22)}&adult=2&currency=${currency}`;
      const list = await ask(`/web-api/v1/bnbs/search?type=city&city=taipei&limit=50&quantity=1&${stay}`, { token });
      const row = find(list.body.data.rows, 1001);
      assert.deepEqual([row.price, row.originalPrice, row.memberDiscountPrice], card);

      const rooms = await ask(`/web-api/v1/rooms?roomIds=11,12&roomQuantity=1&${stay}`, { token });
      const plan = find(find(rooms.body.data.rooms, 12).ratePlans, 123);
      assert.deepEqual([plan.defaultPrice, plan.discountPrice, plan.memberDiscountPrice, plan.cleanFee], room);
    });
  }
});

test('extra guests pay the fee of their age, converted once for each night', async () => {
  const query = `checkInDate=${day(20)}&checkOutDate=${day(22)}&adult=3&roomQuantity=1&currency=USD`;
  const { body } = await ask(`/web-api/v1/rooms?roomIds=12&${query}`);
  assert.equal(find(body.data.rooms[0].ratePlans, 121).defaultPrice, 233.34);
});

test('Taipei has exactly 45 stays with 90 rooms, and a filter narrows them', async () => {
  const search = '/web-api/v1/bnbs/search?type=city&city=taipei-city&country=tw&adult=2&quantity=1';
  const all = (await ask(search)).body.data;
  assert.deepEqual([all.totalBnbs, all.totalRooms, all.rows.length], [45, 90, 20]);
  assert.equal((await ask(`${search}&tags=hot-spring`)).body.data.totalBnbs, 12);
  assert.equal((await ask(`${search}&offset=40`)).body.data.rows.length, 5);
  // Also a stay whose cheapest plan is never refunded.
  const later = `checkInDate=${day(20)}&checkOutDate=${day(21)}`;
  assert.equal((await ask(`${search}&${later}&hotFilter=freeCancel`)).body.data.totalBnbs, 45);
  assert.equal((await ask('/web-api/v1/bnbs/search?type=city&city=atlantis')).body.status, undefined);
});

test('every popular city of the region browser finds its place by the name on its tile', async () => {
  const tiles = Object.entries(texts).filter(([key]) => /popular_city\.|^index_city_gangneung$/.test(key));
  assert.equal(tiles.length, 47);
  for (const [column, locale] of ['zh-tw', 'en-us', 'ja-jp', 'ko-kr'].entries()) {
    const { regions } = (await ask(`/web-api/v1/bnbs/regions?locale=${locale}`)).body.data;
    const places = regions.flatMap((region: Json) => region.subRegions.flatMap(({ pois }: Json) => pois));
    const names = new Set(places.map(({ name }: Json) => name));
    assert.deepEqual(
      tiles.filter(([, text]) => !names.has(text[column])).map(([key]) => `${locale} ${key}`),
      [],
    );
  }
});

test('every place of the region browser has stays with a cot, and their clocks go with the sun', async () => {
  const { regions } = (await ask('/web-api/v1/bnbs/regions')).body.data;
  const places = regions.flatMap((region: Json) => region.subRegions.flatMap(({ pois }: Json) => pois));
  assert.equal(places.length, 140);
  const empty = [];
  for (const { name, type, city, area, country } of places) {
    const named = area ? `&area=${area.identifier}` : '';
    const search = `type=${type}&country=${country.code}&city=${city.identifier}${named}&adult=2&childAges=1`;
    if (!(await ask(`/web-api/v1/bnbs/search?${search}&bnbServices=cot`)).body.data?.totalBnbs) empty.push(name);
  }
  assert.deepEqual(empty, []);

  const midnight = Date.parse('2031-01-15T00:00:00Z');
  const hoursAhead = (timezone: string) => (midnight - instantOf(timezone, '2031-01-15')) / 3_600_000;
  const wrong = [...backend.db.stays.values()].filter(
    ({ timezone, lng }) => Math.abs(hoursAhead(timezone) - lng / 15) > 1.5,
  );
  assert.deepEqual(wrong, []);
});

test('every choice in the list of rail holidays finds some', async () => {
  const empty = [];
  for (const { type, items } of THSR_LIST_ADVANCED_SEARCH_OPTIONS) {
    for (const { id, code } of items) {
      const { body } = await ask(`/web-api/v1/bnbs/search?country=tw&bnbType=17&${type}=${code}`);
      if (!body.data.totalBnbs) empty.push(id);
    }
  }
  assert.deepEqual(empty, []);
});

test('rail tickets can be added to the stays of each city that the railway is sold for', async () => {
  for (const city of Object.keys(THSR_BNB_LIST_CITY_KEY_MAP).filter((key) => key !== 'all')) {
    const { rows } = (await ask(`/web-api/v1/bnbs/search?country=tw&type=city&city=${city}`)).body.data;
    const stays = await Promise.all(rows.map(({ id }: Json) => ask(`/web-api/v1/bnbs/${id}`)));
    assert.ok(
      stays.every(({ body }) => body.data.upselling.thsr.available),
      city,
    );
  }
});

describe('a plan says why it cannot be booked', () => {
  for (const [reason, room, from, nights, guests, status] of [
    ['the rooms are gone', 11, 5, 1, 'adult=1', 2],
    ['fewer rooms are left than asked for', 31, 5, 1, 'adult=2&roomQuantity=2', 1],
    ['the stay is too short', 1121, 5, 1, 'adult=2', 3],
    ['the stay is too long', 1121, 5, 8, 'adult=2', 10],
    ['a child is too young', 1121, 5, 2, 'adult=1&childAges=3', 9],
    ['the room is too small', 31, 5, 1, 'adult=3', 8],
    ['the partner calls the room too small', 1081, 5, 1, 'adult=5', 11],
    ['the day is over', 12, -1, 1, 'adult=2', 7],
    ['nothing', 12, 0, 1, 'adult=2', 0],
  ] as const) {
    test(reason, async () => {
      const dates = `checkInDate=${day(from)}&checkOutDate=${day(from + nights)}`;
      const { body } = await ask(`/web-api/v1/rooms?roomIds=${room}&${dates}&${guests}`);
      assert.equal(body.data.rooms[0].ratePlans[0].inventoryStatus, status);
    });
  }
});

test('late in the evening only rail stays still take guests for the night', async () => {
  await ask('/__control/reset', { method: 'POST', payload: { now: '2031-05-07T15:30:00Z' } });
  const { body } = await ask(`/web-api/v1/rooms?roomIds=20011,17001&checkInDate=${day(0)}&checkOutDate=${day(1)}`);
  const statusOf = (room: number) => find(body.data.rooms, room).ratePlans[0].inventoryStatus;
  assert.deepEqual([statusOf(20011), statusOf(17001)], [7, 0]);
});

test('a held room is gone from the rooms, the list, the map and the calendar', async () => {
  const night = day(5);
  const dates = `checkInDate=${night}&checkOutDate=${day(6)}&adult=2`;
  const list = `/web-api/v1/bnbs/search?type=bnb&bnb=1004&${dates}`;
  assert.equal((await ask(list)).body.data.totalBnbs, 1);

  const hold = { orderId: 'T1', unit: 31, dates: [night], count: 1 };
  await ask('/__control/state/holds/T1', { method: 'PUT', payload: hold });
  assert.equal((await ask(list)).body.data.totalBnbs, 0);
  assert.equal(
    find((await ask(`/web-api/v1/rooms?roomIds=31&${dates}`)).body.data.rooms, 31).ratePlans[0].inventory,
    0,
  );
  const schedule = await ask('/web-api/v1/rooms/unbookable-dates?roomIds=31');
  assert.deepEqual(schedule.body.data.unbookableDates, [night]);
});

test('members log in, are known by their token, and are forgotten when it ends', async () => {
  const logIn = (password: string) =>
    ask('/web-api/v1/member/login/email', { method: 'POST', payload: { email: 'PAM@example.test', password } });
  assert.equal((await logIn('p w1')).body.status.code, 'CP07004');
  const { token } = (await logIn(' p w1')).body.data;
  assert.equal((await ask('/web-api/v1/member', { token })).body.data.firstName, 'Pam');

  await ask(`/__control/state/tokens/${token}`, { method: 'PATCH', payload: { revoked: true } });
  const refused = await ask('/web-api/v1/member', { token });
  assert.deepEqual([refused.status, refused.body.status.code], [401, 'CP07005']);
});

describe('control', () => {
  test('the next answer can be scripted, and the log shows what was asked', async () => {
    const next = (payload: object) => ask('/__control/next', { method: 'POST', payload });
    await next({ path: '/web-api/v1/bnbs/', status: 500 });
    await next({ path: '/web-api/v1/bnbs/', status: 200, body: { odd: true } });
    const type = () => ask('/web-api/v1/bnbs/1001/type');
    assert.deepEqual((await type()).body.status.code, 'CP01001');
    assert.deepEqual((await type()).body, { odd: true });
    assert.deepEqual((await type()).body.data, { type: 2 });

    const { body: log } = await ask('/__control/log');
    assert.deepEqual(
      log.map(({ path, status }: Json) => [path, status]),
      [500, 200, 200].map((status) => ['/web-api/v1/bnbs/1001/type', status]),
    );
    await ask('/__control/log', { method: 'DELETE' });
    assert.deepEqual((await ask('/__control/log')).body, []);
  });

  test('a page of another origin can neither steer nor read the log', async () => {
    const from = (origin: string) => ({ host: '127.0.0.1:4000', origin });
    await ask('/__control/state/stays/1001', { method: 'DELETE' });
    for (const origin of ['https://other.test', 'http://127.0.0.1:4001', 'null']) {
      assert.equal((await ask('/__control/reset', { method: 'POST', headers: from(origin) })).status, 403);
      assert.equal((await ask('/%5F_control/log', { headers: from(origin) })).status, 403);
    }
    assert.equal((await ask('/__control/log', { headers: { host: 'other.test:4000' } })).status, 403);
    assert.equal(backend.db.stays.has('1001'), false);
    assert.equal((await ask('/__control/log', { headers: from('http://127.0.0.1:4000') })).status, 200);
  });

  test('a script may wait for one method, answer late, or hang up', async () => {
    const address = await backend.app.listen({ port: 0, host: '127.0.0.1' });
    const next = (payload: object) => ask('/__control/next', { method: 'POST', payload });
    const type = () => fetch(`${address}/web-api/v1/bnbs/1001/type`);
    const path = '/web-api/v1/bnbs/';
    await next({ path, method: 'POST', status: 500 });
    await next({ path, delayMs: 60, times: 2 });
    await next({ path, drop: true });
    for (const _ of [1, 2]) {
      const start = performance.now();
      assert.equal((await type()).status, 200);
      assert.ok(performance.now() - start >= 55);
    }
    await assert.rejects(type());
    assert.equal((await type()).status, 200);
    assert.equal((await ask('/__control/next', { method: 'POST', payload: {} })).status, 400);
  });

  const room = `/web-api/v1/rooms?roomIds=12&adult=2&checkInDate=${day(20)}&checkOutDate=${day(22)}`;
  const firstPlan = ({ data }: Json) => data.rooms[0].ratePlans[0];
  for (const [method, path, payload, question, read, expected] of [
    ['PUT', `calendar/12/${day(20)}`, { price: 9000 }, room, (body) => firstPlan(body).defaultPrice, 12_000],
    ['PATCH', 'plans/121', { discount: 0.5 }, room, (body) => firstPlan(body).discountPrice, 2700],
    ['PATCH', 'rooms/12', { units: 2 }, room, (body) => firstPlan(body).inventory, 2],
    ['PATCH', 'settings', { rates: { TWD: 2 } }, room, (body) => firstPlan(body).defaultPrice, 12_000],
    ['PATCH', 'members/1', { firstName: 'May' }, '/web-api/v1/member', ({ data }) => data.firstName, 'May'],
    ['DELETE', 'travellers', undefined, '/web-api/v1/member/customer-info-list', ({ data }) => data, []],
    [
      'DELETE',
      'notifications',
      undefined,
      '/web-api/v1/member/notifications/status',
      ({ data }) => data.hasUnRead,
      false,
    ],
    ['DELETE', 'favorites', undefined, '/web-api/v1/member/favorites/cities', ({ data }) => data.totalCount, 0],
    ['DELETE', 'packages', undefined, '/web-api/v1/activity/9001/schedule', ({ data }) => data.dates, []],
    ['PUT', 'promotions', [], '/api/v2/promotions?cityIds=6', ({ success }) => success, []],
    [
      'PATCH',
      'versionFile',
      { current_version: '2.0.0' },
      '/cdn/static/app/app-version.json',
      (body) => body.current_version,
      '2.0.0',
    ],
  ] as [NonNullable<Asked['method']>, string, object | undefined, string, (body: Json) => unknown, unknown][]) {
    test(`${method} ${path.replace(/\d{4}-.*/, 'a day')} shows in the next answer`, async () => {
      const change = await ask(`/__control/state/${path}`, { method, ...(payload && { payload }) });
      assert.equal(change.status, 200);
      const { body } = await ask(question, { token: 'member-1' });
      assert.deepEqual(read(body), expected);
    });
  }

  test('a reset brings back the data and sets the clock', async () => {
    await ask('/__control/state/stays/1001', { method: 'DELETE' });
    await ask('/__control/state/stays/2001', { method: 'PATCH', payload: { reply: { name: 'Odd', tags: null } } });
    const rows = (await ask('/web-api/v1/bnbs/search?type=city&city=taipei&limit=50')).body.data.rows;
    assert.equal(find(rows, 1001), undefined);
    assert.deepEqual([find(rows, 2001).name, find(rows, 2001).tags], ['Odd', undefined]);

    await ask('/__control/reset', { method: 'POST', payload: { now: '2032-01-01T00:00:00Z' } });
    assert.match((await ask('/__control/health')).body.now, /^2032-01-01T00:00/);
    assert.equal((await ask('/__control/state/stays/1001')).body.id, 1001);
    assert.equal((await ask('/__control/state/nothing')).status, 400);
  });
});

test('dates and currencies that do not exist are not reckoned with', async () => {
  const rooms = (query: string) => ask(`/web-api/v1/rooms?roomIds=12&${query}`);
  assert.equal((await rooms('checkInDate=0001-01-01&checkOutDate=9999-12-31')).body.status.code, 'CP01005');
  const plan = (await rooms('checkInDate=2032-02-30&currency=constructor')).body.data.rooms[0].ratePlans[0];
  assert.deepEqual([plan.inventoryStatus, plan.defaultPrice], [0, 3000]);
  const tour = await ask('/web-api/v1/packages?packageIds=71&activityStartDate=2032-02-30');
  assert.equal(tour.body.status.code, 'CP01005');
});

test('a stay names only its own nights that are never refunded, those in a row as one range', async () => {
  const { body } = await ask(`/web-api/v1/rooms?roomIds=1031&checkInDate=${day(59)}&checkOutDate=${day(62)}`);
  const ranges = body.data.refundPolicies.flatMap((policy: Json) => policy.nonrefundableDateRanges);
  assert.deepEqual(ranges, [{ startDate: day(60), endDate: day(61) }]);
});

test('a destination is found by what the home screen calls it, or by its country', async () => {
  for (const [query, place] of [
    ['Prague', 'city_216'],
    ['仙台', 'city_42'],
    ['타이베이시', 'city_6'],
    ['Czechia', 'city_216'],
    ['京都', 'city_26'],
    ['臺北', 'city_6'],
    ['제주도', 'city_66'],
    ['釜山市', 'city_51'],
    ['UK', 'city_224'],
    ['South Korea', 'city_50'],
    ['LA', 'city_218'],
    ['Bali, Indonesia', 'city_196'],
    ['広島市', 'city_38'],
    ['Matsuyama', undefined],
  ]) {
    const { body } = await ask('/search/1/indexes/destinations/query', { method: 'POST', payload: { query } });
    assert.equal(body.hits[0]?.objectID, place, query);
  }
});

test('the map of each place opens with a stay in view, but for the national park', async () => {
  const empty = [];
  for (const { lat, lng, names } of backend.db.places.values()) {
    // The map opens 1.5 km wide.
    const { body } = await ask(`/web-api/v1/bnbs/map?lat=${lat}&lng=${lng}&radius=750`);
    if (body.data.rows.length === 0) empty.push(names['en-us']);
  }
  assert.deepEqual(empty, ['Yangmingshan National Park']);
});

test('a search for nothing yet lists the first 30 places', async () => {
  const payload = { requests: [{ indexName: 'destinations', query: '', filters: 'NOT type:bnb' }] };
  const { body } = await ask('/search/1/indexes/*/queries', { method: 'POST', payload });
  assert.equal(body.results[0].hits.length, 30);
});

test('services that only listen take whatever they are sent', async () => {
  const told = await ask('/outside/push', { method: 'POST', payload: { goto: 'home' } });
  assert.deepEqual([told.status, told.body], [200, 'ok']);
});

test("Apple's answer leads back into the app, without its identity token", async () => {
  const headers = { 'content-type': 'application/x-www-form-urlencoded' };
  const payload = 'state=s&code=apple.ada&id_token=x';
  const answer = await backend.app.inject({ url: '/api/v1/auth/apple', method: 'POST', headers, payload });
  assert.equal(answer.headers.location, 'orvane://apple-sign-in?code=apple.ada&state=s');
});

// The first bytes tell a picture that was found from one that was drawn, and from a refusal.
for (const [address, expected] of [
  ['static/flags/flat/64/TW.png', '<svg xmlns="http://www.w3.org/2000/svg" id="flag-icons-tw"'],
  ['static/images/index-icons/ski.svg', '<svg'],
  ['img/icon/value-1/750xauto/picture.svg', '<svg'],
  ['img/drink/1/750xauto/wide.svg', '<svg xmlns="http://www.w3.org/2000/svg" width="750" height="422"'],
  ['static/images/index/webp/cities/Us_new-york_mobile.webp', 'RIFF'],
  ['static/images/index/webp/cities/Th_bankok_mobile.webp', 'RIFF'],
  ['static/images/index/webp/cities/Uk_london_mobile.webp', '<svg'],
  ['static/images/index/webp/cities/Us_..%2F..%2Fassets%2Fcities%2FParis_mobile.webp', '<svg'],
  ['static/flags/flat/64/AN.png', '{'],
  ['static/flags/flat/64/..%2F1x1%2FTW.png', '{'],
  ['static/flags/flat/64/%2Fetc%2Fpasswd', '{'],
  ['static/images/index-icons/bed.svg', '{'],
  ['static/images/index-icons/constructor', '{'],
  ['img/icon/..%2Fbold%2Fbed-bold/750xauto/picture.svg', '{'],
] as const) {
  test(`the picture at ${address}`, async () => {
    const { statusCode, payload } = await backend.app.inject({ url: `/cdn/${address}` });
    assert.equal(payload.slice(0, expected.length), expected);
    assert.equal(statusCode, expected === '{' ? 404 : 200);
  });
}

test('the records that the buttons for developers name have a sample behind them', async () => {
  for (const path of [
    'bnbs/30039',
    'activity/66632',
    'group/62980',
    'cruise/197277?couponCode=orvane-hidden-test',
    'member/orders/T202411270055',
  ]) {
    assert.equal((await ask(`/web-api/v1/${path}`, { token: 'member-1' })).status, 200, path);
  }
  assert.equal((await ask('/cdn/static/package-page/cruise.json')).status, 200);
  const payload = { roomId: 44742, checkInDate: day(20), checkOutDate: day(21), people: [{ adult: 1 }] };
  assert.equal((await ask('/web-api/v1/order/preview', { method: 'POST', payload })).status, 200);
  // Any other request must name its plan.
  const unplanned = { ...payload, roomId: 12 };
  assert.equal((await ask('/web-api/v1/order/preview', { method: 'POST', payload: unplanned })).status, 400);

  // A change would make a second record of the sample.
  const change = { method: 'PATCH' as const, payload: { event: 'accept' } };
  assert.equal((await ask('/__control/state/orders/T202411270055', change)).status, 400);
});

describe('a page of the web site speaks the language', () => {
  for (const [which, path, browser, expected] of [
    ['that its address names', 'hc/en-001', 'ja', 'Help center'],
    ['of the browser, where it names none', 'survey.test/stays', 'fr, ko;q=0.8', '의견 보내기'],
    ['of most guests, where the browser has none of ours', 'thsr/cancel/', 'fr', 'Request a refund'],
  ] as const) {
    test(which, async () => {
      const { body } = await ask(`/site/${path}`, { headers: { 'accept-language': browser } });
      assert.match(body, new RegExp(`<h1>${expected}</h1>`));
    });
  }
});

test('the bank and a wallet name the language that they speak, and a wallet without a title its channel', async () => {
  const payload = { orderId: 'T00000002', channel: 'new_pay', amount: 5700 };
  await ask('/__control/state/transactions/new', { method: 'PUT', payload });
  for (const [path, title] of [
    ['3ds', '3-D Secure'],
    ['wallet', 'new_pay'],
  ]) {
    const { body } = await ask(`/gateway/${path}/new`, { headers: { 'accept-language': 'ja' } });
    assert.match(body, new RegExp(`<html lang="ja-jp">[^]*<h1>${title}</h1>[^]*キャンセル`));
  }
});

/*
 * Drives a backend through its HTTP routes and checks that pages, previews, orders and searches
 * agree with one another on price, stock, language and refusal codes. The tests share the variable
 * `backend`, which is set anew before each test and closed after it. Requests to the web API go
 * through `ask`, which adds the prefix and unwraps the body; `put` changes the backend's state or
 * clock through its control route. Most figures are fixed in the expectations, while dates are
 * counted from today by `day`, so that the tests don't age.
 */
import assert from 'node:assert/strict';
import { afterEach, beforeEach, describe, test } from 'node:test';

import { addDays, dayIn } from './clock.ts';
import { type Asked, day, type Json, startBackend } from './testing.ts';

/**
 * The helpers below read this variable when they are called. While a `describe` body builds its
 * table, no backend has been started yet, so a request is possible only from within a test.
 */
let backend: ReturnType<typeof startBackend>;
beforeEach(() => {
  backend = startBackend();
});
afterEach(() => backend.app.close());

/**
 * Gives back the body alone. A test that needs the HTTP status has to call `backend.ask` itself.
 */
const ask = async (url: string, options?: Asked) => (await backend.ask(`/web-api/v1/${url}`, options)).body;
/**
 * Drops the status that comes beside `data`, so tests of refusals use `ask` or `post` and read
 * `status.code`.
 */
const get = async (url: string, token = '') => (await ask(url, { token })).data;
const post = (url: string, payload: object) => ask(url, { method: 'POST', payload });
const put = (path: string, payload: object) => backend.ask(`/__control/state/${path}`, { method: 'PUT', payload });

const GUEST = { firstName: 'Ann', lastName: 'Ho', email: 'ann@example.test', mobile: '+886 912000111', countryId: 1 };
/**
 * One group of guests: `people(3, 11)` gives 3 adults and a child list with one entry, age 11 and
 * count 1. Two children of the same age would make two entries.
 */
const people = (adult: number, ...ages: number[]) => [{ adult, child: ages.map((age) => ({ age, count: 1 })) }];
/**
 * `more` is spread last, so a test's own `roomCount` replaces the 1.
 */
const preview = (more: object) => post('order/preview', { coupon: '', roomCount: 1, ...more });
/**
 * Goes the whole way of a purchase: the preview gives a token, the token places the order, and the
 * order's payment token opens its details. Each step needs the answer of the one before.
 */
async function order(more: object) {
  const { data } = await preview(more);
  const { data: placed } = await post('order', { token: data.token, consumer: GUEST });
  const headers = { authorization: placed.paymentToken };
  return (await ask(`order/${placed.orderId}`, { headers })).data;
}

describe('the price on the page is the price of the order', () => {
  test('for a package with extra guests', async () => {
    const on = day(8);
    const query = `roomIds=50021&checkInDate=${on}&roomQuantity=1&adult=3&childAges=11`;
    const { rooms, lowestPrice } = await get(`rooms?${query}`);
    // The sum is 14,600, the figure that `lowestPrice` and the previewed payment must show as
    // well. A guest charge counted on one page and forgotten on another would break one of the
    // three.
    assert.equal(rooms[0].ratePlans[0].defaultPrice, 9800 + 3000 + 1800);
    assert.equal(lowestPrice, 14_600);
    // The request names no last day. Check-out must follow from the package itself, two days after
    // the start: day 8 gives day 10.
    const { data } = await preview({ roomId: 50021, ratePlanId: 50021, activityStartDate: on, people: people(3, 11) });
    assert.deepEqual([data.amount.final.payment, data.checkOutDate], [14_600, day(10)]);
  });

  test('for seats on a tour, of which the deposit may be paid first', async () => {
    const { tours } = await get(`tours?tourIds=71,72,73&activityStartDate=${day(40)}`);
    // The date comes from the answer too, so that the later requests ask for the day under which
    // this tour is listed.
    const { id, date } = tours[0];
    const seats = { roomId: id, ratePlanId: id, activityStartDate: date, roomCount: 2, people: people(2) };
    // Has to be asked before the order is placed, since its inventory is the starting point for
    // the count at the end. The quantity of 2 matches `roomCount`, so both prices are for two
    // seats.
    const [asked] = (await get(`tours?tourIds=${id}&activityStartDate=${date}&quantity=2&searchMode=day`)).tours;
    const detail = await order(seats);
    // It is sure to leave, since many have joined.
    assert.ok(asked.ratePlan.inventory < asked.totalSeat / 2);
    // With a quantity of 2, `discountPrice` is compared with the whole payment, not with the price
    // of one seat.
    assert.deepEqual([asked.ratePlan.discountPrice, asked.depositPrice], [detail.amount.final.payment, 10_000]);
    assert.deepEqual([detail.paymentType, detail.tour.depositPrice, detail.nights], [2, 10_000, 5]);
    // Read again after the order: two seats were bought, so exactly two fewer must be left.
    const [later] = (await get(`tours?tourIds=${id}&activityStartDate=${date}&searchMode=day`)).tours;
    assert.equal(later.ratePlan.inventory, asked.ratePlan.inventory - 2);
  });

  test('for a cruise, 30,000 of whose 40,000 can wait', async () => {
    const { amount, tour, depositTypes, bnb } = await order({
      roomId: 90011,
      ratePlanId: 90011,
      activityStartDate: day(59),
      people: people(2),
    });
    // Deposit and balance must add up to the payment: 10,000 + 30,000 = 40,000.
    assert.deepEqual([amount.final.payment, tour.depositPrice, tour.balancePrice], [40_000, 10_000, 30_000]);
    assert.equal(depositTypes[0].disabled, false);
    assert.equal(bnb.invoiceType, 'not_provide');
  });

  test('for tickets of a combination, in dollars', async () => {
    const choice = {
      activityStartDate: day(3),
      combinationOptionId: 'jiufen-9',
      // Nobody sells tickets for infants here.
      ticketCount: [1, 3, 4].map((id) => ({ id, count: 1 })),
      currency: 'USD',
    };
    // The list still holds ticket 1 here, which is enough for the whole choice to be refused.
    assert.equal((await post('activity/5022/packages/50221/price', choice)).status.code, '402004');
    // Takes ticket 1 out of the same object, so the quote and the preview below both see tickets 3
    // and 4 alone.
    choice.ticketCount.shift();
    const { data: quote } = await post('activity/5022/packages/50221/price', choice);
    const { data } = await preview({ ...choice, packageId: 50221 });
    const totals = data.amount.combinationOption.ticketOffering.map((ticket: Json) => ticket.totalWithoutDiscount.show);
    // The preview lists four tickets, those not chosen at 0. The others make 30 + 40 = 70 dollars,
    // as quoted, while the payment is 2,100, which is 30 for each dollar.
    assert.deepEqual([quote.defaultPrice, totals, data.amount.final.payment], [70, [0, 0, 30, 40], 2100]);
  });
});

describe('a package is refused', () => {
  // The cast gives the rows one common type, since some wishes have fields that others lack.
  for (const [why, code, wish] of [
    ['on a day on which it does not run', '402003', { roomId: 50021, activityStartDate: day(5) }],
    ['when it is too early', '502019', { roomId: 50021, activityStartDate: day(2) }],
    ['when it is sold out', '402004', { roomId: 50012, activityStartDate: day(1) }],
    ['when fewer are left', '402004', { roomId: 50012, activityStartDate: day(3), roomCount: 5 }],
    ['to more people than it takes', '402003', { roomId: 50021, activityStartDate: day(8), people: people(6) }],
    ['with another one’s plan', '402003', { roomId: 50012, ratePlanId: 50011, activityStartDate: day(3) }],
  ] as [why: string, code: string, wish: Json][]) {
    test(why, async () => {
      // The plan defaults to the one with the room's number. It stands before the spread so that
      // the last row can put 50011 in place of 50012.
      assert.equal((await preview({ ratePlanId: wish.roomId, ...wish })).status.code, code);
    });
  }
});

test('an add-on is sold only with an order that it can belong to', async () => {
  const wish = { roomId: 50071, ratePlanId: 50071, activityStartDate: day(3), roomCount: 1, people: people(1) };
  const { data } = await post('sub-order/preview', { room: wish });
  // An add-on previewed without an order is refused when it is to be bought; one that names an
  // unknown order is refused at the preview, with the same code.
  assert.equal((await post('order', { token: data.token, consumer: GUEST })).status.code, 'CP22001');
  const unknown = await post('sub-order/preview', { orderId: 'T99999999', room: wish });
  assert.equal(unknown.status.code, 'CP22001');
});

test('only the Chinese app offers more than stays and rail tickets after a booking', async () => {
  const offered = async (locale: string, order = 'T00000003') => {
    const { upselling } = await get(`member/orders/${order}/upselling?locale=${locale}`, 'member-1');
    // Keys that look like whole numbers come out of an object in ascending order, however they
    // were put in. The expected lists must therefore be ascending too.
    return Object.keys(upselling);
  };
  assert.deepEqual(await offered('zh-tw'), ['2', '12', '13', '15', '19', '22']);
  for (const locale of ['en-us', 'ja-jp', 'ko-kr']) assert.deepEqual(await offered(locale), ['2', '19']);
  // The hotel on offer is in another city.
  assert.deepEqual(await offered('zh-tw', 'T00000014'), ['12', '13', '15', '22']);
  // A cruise and a stay in Japan: a SIM card for there.
  for (const order of ['T00000004', 'T00000018']) assert.deepEqual(await offered('zh-tw', order), ['12']);
});

test('an order of a product that is sold in Chinese speaks its reader’s language', async () => {
  for (const id of ['T00000004', 'T00000010', 'T00000011', 'T00000017']) {
    // Takes out the parts that are not checked as a whole. `checkCustomer` gets a default because
    // reading `order` from a missing one would throw.
    const {
      consumers: _,
      infoCollection: __,
      checkCustomer = {},
      bnb,
      ...order
    } = await get(`member/orders/${id}?locale=en-us`, 'member-1');
    // A missing `checkCustomer.order` is written as null in the JSON, so an order without it
    // passes.
    const texts = JSON.stringify([order, bnb.name, checkCustomer.order]);
    // `match` gives null, not an empty list, when it finds no Chinese character.
    assert.deepEqual(texts.match(/\p{Script=Han}+/gu), null, id);
  }
});

test('a day that is sold out is so everywhere', async () => {
  const on = day(9);
  // Asks four pages about the same day and turns each answer into true for open, whatever form the
  // page gives it.
  const isOpen = async () => {
    const { dates } = await get('activity/5021/schedule');
    const { bookableDates } = await get('packages/bookable-dates?packageIds=50211');
    const { packages } = await get(`packages?packageIds=50211&activityStartDate=${on}`);
    const { modules } = await get(`activity/5021/package/50211/modules?activityStartDate=${on}`);
    return [
      dates.find(({ date }: Json) => date === on).isBookable,
      bookableDates[0].dates.includes(on),
      !packages[0].isSoldOut,
      modules[0].options.some(({ inventoryStatus }: Json) => inventoryStatus === 0),
    ];
  };
  assert.deepEqual(await isOpen(), [true, true, true, true]);
  // Both units are emptied before the second look. The modules are checked with `some`, so a
  // single open option would keep the last value true.
  for (const unit of ['surf-morning', 'surf-noon']) await put(`calendar/${unit}/${on}`, { units: 0 });
  assert.deepEqual(await isOpen(), [false, false, false, false]);
});

describe('a search for tours finds', () => {
  // A wide window, so that the totals don't hang on a few days. The row that expects no departure
  // sets its own two days instead.
  const from = `startDate=${day(3)}&endDate=${day(181)}`;
  for (const [what, query, expected] of [
    ['a region, page by page', `regionId=21&${from}&offset=20`, { total: 21, onPage: 1 }],
    ['a place and either airport', `regionId=11&poiId=112&departure=TSA,TPE&${from}`, { total: 1, onPage: 1 }],
    ['no tour from another airport', `regionId=11&departure=KHH&${from}`, { total: 0, onPage: 0 }],
    ['only tours that are sure to run', `regionId=21&guaranteeStatus=1&${from}`, { total: 5, onPage: 5 }],
    ['nothing where none leaves', `regionId=11&startDate=${day(3)}&endDate=${day(4)}`, { total: 0, onPage: 0 }],
  ] as const) {
    test(what, async () => {
      const { total, groups } = await get(`group/search?${query}`);
      // `total` counts all that was found, `groups` holds one page: an offset of 20 into 21 tours
      // leaves 1.
      assert.deepEqual({ total, onPage: groups.length }, expected);
    });
  }

  test('something in every region and place that is offered', async () => {
    const { regions } = await get('activity/regions');
    const subRegions: Json[] = regions.flatMap((region: Json) => region.subRegions);
    const places: Json[] = subRegions.flatMap(({ pois }) => pois);
    // Searches once for each sub-region and each place. The query is the message, so a failure
    // names the filter that leads nowhere.
    for (const where of [...subRegions.map(({ id }) => `regionId=${id}`), ...places.map(({ id }) => `poiId=${id}`)]) {
      assert.ok((await get(`group/search?${where}&${from}`)).total > 0, where);
    }
  });

  test('from each airport tours that fly from there and back', async () => {
    // The search takes the airport's code, while the flights carry its Chinese name, so both are
    // needed.
    for (const [airport, name] of [
      ['TSA', '台北松山'],
      ['TPE', '台北桃園'],
      ['RMQ', '台中清泉崗'],
      ['KHH', '高雄小港'],
    ]) {
      const { groups } = await get(`group/search?departure=${airport}&${from}`);
      assert.ok(groups.length > 0, airport);
      for (const { id, availableDates } of groups) {
        const { packageIds } = await get(`group/${id}`);
        const { tours } = await get(`tours?tourIds=${packageIds}&activityStartDate=${availableDates[0].date}`);
        // Takes where the first flight leaves and where the last one lands; stops between them
        // don't matter.
        const flights = tours.map(({ flightInfo }: Json) => [flightInfo[0].departure, flightInfo.at(-1).arrival]);
        // The sets are equal only if every tour both starts and ends at this airport. An empty
        // list of tours fails as well.
        assert.deepEqual(new Set(flights.flat()), new Set([name]), `${id}`);
      }
    }
  });

  test('the cheapest first, at the price of a departure inside the dates', async () => {
    const { groups } = await get(`group/search?regionId=21&sortBy=priceAsc&${from}`);
    const prices = groups.map(({ price }: Json) => price);
    // Sorts a copy, because `sort` works in place and would otherwise compare the list with
    // itself.
    assert.deepEqual(
      prices,
      [...prices].sort((a, b) => a - b),
    );
    const { id, price, availableDates } = groups[0];
    const { packageIds } = await get(`group/${id}`);
    // Asks for the first date listed for the cheapest group, where its price must really be on
    // offer.
    const tours = await get(`tours?tourIds=${packageIds}&activityStartDate=${availableDates[0].date}&searchMode=day`);
    assert.equal(tours.lowestPrice, price);
  });
});

describe('a search for cruises', () => {
  const from = `portId=JPTYO&startDate=${day(3)}&endDate=${day(90)}`;
  for (const [what, query, total] of [
    ['finds all that sail', '', 21],
    ['by company', 'companyIds=5', 8],
    ['by ship, which narrows its own company only', 'companyIds=3,5&cruiseIds=51', 13],
    ['by route', 'routeId=1', 0],
  ] as const) {
    test(what, async () => {
      // With a limit of 1, the total and the company counts show that they don't depend on the
      // page.
      const answer = await get(`cruise/search?${from}&limit=1&${query}`);
      // Companies 3 and 5 have 9 and 8 cruises, 17 together. Naming ship 51 takes away those of
      // its company's other ships, which leaves 13.
      assert.equal(answer.total, total);
      const counts = answer.filters.companies.map(({ count }: Json) => count);
      // The counts stay the same when a company or ship is chosen, but a route that no cruise has
      // empties them.
      assert.deepEqual(counts, query === 'routeId=1' ? [] : [9, 4, 8]);
    });
  }

  // A cruise opens on the day from which it was searched, and that is the phone's third from today.
  test('finds cabins on its first day, whenever and wherever one searches', async () => {
    // The moments lie where zones disagree on the date: 16:30 UTC on 6 May is still the 6th in
    // London and already the 7th in Taipei.
    for (const now of ['2031-05-06T16:30Z', '2031-05-08T15:30Z', '2031-09-20T04:00Z']) {
      await put('clock', { now });
      for (const zone of ['America/Los_Angeles', 'Europe/London', 'Asia/Taipei', 'Pacific/Auckland']) {
        const first = addDays(dayIn(zone, Date.parse(now)), 3);
        // The limit has to exceed the 23 cruises expected, since a page holds 20 by default.
        const { cruises } = await get(`cruise/search?startDate=${first}&limit=30`);
        const firstDays = cruises.map(({ availableDates }: Json) => availableDates[0]);
        assert.deepEqual(firstDays, Array(23).fill(first), `${now} in ${zone}`);
      }
    }
  });

  test('counts the cruise’s own coupon in, like its cabins', async () => {
    const { cruises } = await get(`cruise/search?${from}&limit=30`);
    const { price, availableDates } = cruises.find(({ id }: Json) => id === 9103);
    const { packageIds, ovCoupon } = await get('cruise/9103');
    // The search sent no coupon, yet its price must have it counted in. The cabins are asked for
    // with the code, to arrive at the same price.
    const query = `roomIds=${packageIds}&checkInDate=${availableDates[0]}&couponCode=${ovCoupon.code}`;
    assert.equal((await get(`cruise/rooms?${query}`)).lowestPricePerPerson, price);
  });
});

test('a page says so when its product is another kind, or unknown', async () => {
  const codes = ['group/9001', 'group/1', 'cruise/7001', 'cruise/1', 'activity/1'].map(
    async (url) => (await ask(url)).status.code,
  );
  // `Promise.all` keeps the order of the requests, so each code stands at the place of its
  // address.
  assert.deepEqual(await Promise.all(codes), ['CP11002', 'CP11001', 'CP14004', 'CP14003', 'CP08001']);
});

test('files of pages are served by name, as the data has them', async () => {
  const statusOf = async (url: string) => (await backend.ask(url)).status;
  assert.equal(await statusOf('/cdn/static/package-page/ski.json'), 200);
  assert.equal(await statusOf('/s3/journey-page/msc.json'), 200);
  assert.equal(await statusOf('/cdn/static/cruiseIndex-page/ja-jp/cruise.json'), 404);
  // The encoded slashes keep the name in one segment of the path; decoded, it would point to
  // another folder.
  assert.equal(await statusOf('/cdn/static/package-page/..%2F..%2Fpackage.json'), 404);
  // Replaces the page in the state, and the next request must already show it.
  await put('pageFiles/cdn/static/package-page/ski.json', { appHeaderTitle: 'Snow' });
  assert.deepEqual((await backend.ask('/cdn/static/package-page/ski.json')).body, { appHeaderTitle: 'Snow' });
});

test('every card that editors wrote leads to something that is there', () => {
  const { stays, rooms, products, ...db } = backend.db;
  // Made into strings, because the numbers found in links are text.
  const withRooms = new Set([...rooms.values()].map(({ stayId }) => String(stayId)));
  const written = [db.icons, db.cmsSections, db.specialSections, db.specialPages, db.promotions, db.pageFiles];
  // The values are spread into arrays first, since JSON writes a Map as an empty object.
  const text = JSON.stringify(written.map((records) => [...records.values()]));
  const links = [...text.matchAll(/"(?:link|url|linkUrl)":"([^"]*)"/g)].map(([, link]) => link!);
  // An empty link fails, and one without a recognised number passes unchecked. With a number, it
  // must belong to a product or to a stay that is online and has rooms.
  const isThere = (link: string) => {
    const id = link.match(/\/(?:view|item|activity|group)\/(\d+)/)?.[1];
    const isOpen = (stay: string) => stays.get(stay)?.isOffline === false && withRooms.has(stay);
    return link !== '' && (!id || isOpen(id) || products.has(id));
  };
  // Guards the check below, which would also pass if the pattern found no links at all.
  assert.ok(links.length > 100);
  assert.deepEqual(
    links.filter((link) => !isThere(link)),
    [],
  );
});

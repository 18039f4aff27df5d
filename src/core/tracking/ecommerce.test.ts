import {
  generatePurchase,
  generateViewItem,
  generateViewItemList,
  generateViewPromotion,
  getDateAndGuestParams,
  getItemCategory,
  getItemLocations,
  getLocationInfo,
  transformFlatAddressToLocationInfo,
} from '@/core/tracking';

const TAIWAN = { id: 1, name: 'Taiwan' };
const TAIPEI = { id: 2, name: 'Taipei' };
const WANHUA = { id: 3, defaultName: '', secName: 'Wanhua' };

test('a place is named by its most specific level', () => {
  expect(getLocationInfo({ country: TAIWAN, city: TAIPEI })).toEqual({ id: '2', name: 'Taipei' });
  expect(getLocationInfo({ country: TAIWAN, city: TAIPEI, area: WANHUA })).toEqual({ id: '3', name: '' });
  expect(getLocationInfo({ city: TAIPEI })).toEqual({ id: '', name: '' });
  expect(getItemLocations({ country: TAIWAN, area: WANHUA })).toEqual({
    item_location: 'Taiwan',
    item_location3: 'Wanhua',
  });
  expect(transformFlatAddressToLocationInfo({ cityId: 2, city: '新北市', cityEnName: 'New  Taipei City' })).toEqual({
    city: { id: 2, name: '新北市', secName: 'new-taipei-city' },
  });
});

test('a product’s category', () => {
  expect([{ typeId: 21 }, { bnbType: 2 }, { type: { nameEn: 'Zoo' } }, {}].map(getItemCategory)).toEqual([
    'Sport Activities',
    'Hotel',
    'Zoo',
    'Group tour',
  ]);
});

const TOUR = { type: { nameEn: 'Group tour' }, activityDays: 5 };
const MONTH = { departureFrom: '2026-05-01', departureTo: '2026-05-31' };
const ROOM = { adultWithBed: 2, additionalAdult: 0, childWithBed: 1, additionalChild: 0, childNotOccupyBed: 0 };

test.each([
  ['a month of tours', { bnb: TOUR, criteria: MONTH }, ['2026-05-01', '2026-05-31', undefined]],
  [
    'a month narrowed down',
    { bnb: TOUR, criteria: { ...MONTH, startDate: '2026-05-09', endDate: '2026-05-10' } },
    ['2026-05-09', '2026-05-31', undefined],
  ],
  [
    'a stay',
    { bnb: {}, criteria: { checkinDate: '2026-05-01', checkoutDate: '2026-05-02', adult: 2, childAges: [4] } },
    ['2026-05-01', '2026-05-02', 3],
  ],
  ['a search of a family', { bnb: {}, criteria: { adult: 2, child: [4, 6] } }, [undefined, undefined, 4]],
  ['a rail bundle', { bnb: {}, session: { thsrGuests: [ROOM, ROOM] } }, [undefined, undefined, 6]],
])('dates and guests of %s', (_, input, expected) => {
  const params = getDateAndGuestParams(input);
  expect([params.start_date, params.end_date, params.guests]).toEqual(expected);
});

test('a list counts on from its offset', async () => {
  const payload = await generateViewItemList({
    bnbListData: [
      { id: 7, name: 'Sea', typeId: 2, price: 10 },
      { id: 8, name: 'Sun', typeId: 2, price: 20, item_location: 'Japan' },
    ],
    location: { country: TAIWAN, city: TAIPEI },
    offset: 20,
    currency: 'TWD',
    baseUrl: 'list/tw/taipei/',
    query: { locale: 'en-us', checkinDate: '2026-05-01', adult: 2, child: [3, 4] },
  });
  expect(payload.page_location).toBe(
    'https://www.orvane.test/en-us/list/tw/taipei/?adult=2&child=3%2C4&check_in_date=2026-05-01',
  );
  expect(payload.items).toMatchObject([
    { item_id: '7', index: 20, item_location: 'Taiwan', item_location2: 'Taipei' },
    { item_id: '8', index: 21, item_location: 'Japan' },
  ]);
  expect(payload.items[1]).not.toHaveProperty('item_location2');
});

test('a stay has a line for each rate plan, a tour one for each departure', async () => {
  const ratePlans = [
    { id: 1, defaultPrice: 5 },
    { id: 2, meta: { defaultPrice: 7 } },
  ];
  const stay = await generateViewItem({
    bnbData: { id: 7, name: 'Sea', bnbType: 2 },
    roomsData: [{ ratePlans }, { ratePlans: [{ id: 3 }] }],
    currency: 'TWD',
    query: { locale: 'en-us', countryCode: 'tw', identifier: 'taipei' },
  });
  expect(stay.items.map(({ index, item_variant, price }) => [index, item_variant, price])).toEqual([
    [0, '1', 5],
    [0, '2', 7],
    [1, '3', 0],
  ]);
  expect(stay).toMatchObject({ value: 12, page_location: 'https://www.orvane.test/en-us/view/tw/taipei/7/' });

  const tour = await generateViewItem({
    bnbData: { id: 9, ...TOUR },
    roomsData: [{ ratePlan: ratePlans[0] }, {}],
    currency: 'TWD',
    query: { activityStartDate: '2026-05-01' },
  });
  expect(tour.items.map(({ item_variant }) => item_variant)).toEqual(['1', '']);
  expect(tour.page_location).toBe('https://www.orvane.test/zh-tw/group/9/?activityStartDate=2026-05-01');
});

test('a purchase works out the last day from the nights', async () => {
  const order = {
    orderId: 'T1',
    checkInDate: '2024-03-30',
    nights: 2,
    adultCount: 2,
    amount: { final: { payment: 900 }, paymentMethod: 'credit', ratePlan: { id: 4 } },
  };
  const stay = await generatePurchase({ orderData: { ...order, bnb: { id: 7, bnbType: 2 } }, currency: 'TWD' });
  expect(stay).toMatchObject({ transaction_id: 'T1', value: 900, payment_type: 'credit' });
  expect(stay.items[0]).toMatchObject({ start_date: '2024-03-30', end_date: '2024-04-01', guests: 2 });
  expect(stay.items[0]).not.toHaveProperty('duration');
  const activity = await generatePurchase({ orderData: { ...order, bnb: { id: 7, bnbType: 15 } }, currency: 'TWD' });
  expect(activity.items[0]?.duration).toBe(2);
});

test.each([
  ['a rate plan', { ratePlan: { id: 4 } }, '4'],
  ['modules', { combinationOption: { combinationOptionId: 'c-1' } }, 'c-1'],
  ['neither', {}, undefined],
])('a purchase of %s is reported', async (_, choice, variant) => {
  const amount = { final: { payment: 900 }, ...choice };
  const { items } = await generatePurchase({ orderData: { orderId: 'T1', bnb: { id: 7 }, amount }, currency: 'TWD' });
  expect(items[0]?.item_variant).toBe(variant);
});

test('a promotion names its open tabs', async () => {
  const getPage = async (tabs: object) => (await generateViewPromotion({ urlName: 'sea', ...tabs })).page_location;
  expect(await getPage({ mainTab: 'a', subTab: 'b' })).toBe(
    'https://www.orvane.test/zh-tw/package/sea?mainTab=a&subTab=b',
  );
  expect(await getPage({ subTab: 'b', isJourney: true })).toBe('https://www.orvane.test/zh-tw/journey/sea');
});

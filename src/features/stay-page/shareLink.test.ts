import { getShareLink, type ShareLinkInput } from './shareLink';

const input = {
  bnb: {
    id: 5,
    address: { country: { id: 1, name: '台灣' }, city: { id: 2, name: '新北', secName: 'New   Taipei City' } },
  },
  locale: 'zh-tw',
  checkInDate: '2031-05-02',
  checkOutDate: '2031-05-04',
  roomQuantity: 1,
  peopleQuantity: 3,
  searchQuery: { minPrice: 0, maxPrice: 15000, common: [] },
} as ShareLinkInput;

const STAY = 'check_in_date=2031-05-02&check_out_date=2031-05-04&quantity=1&people=3';

test.each([
  ['the usual filters', {}, `tw/new-taipei-city/5/?${STAY}&min_price=0&max_price=15000`],
  [
    'chosen filters and a cleared price',
    { searchQuery: { common: ['wifi', 'pool'], sliderMin: undefined } },
    `tw/new-taipei-city/5/?${STAY}&hot_filter=wifi%2Cpool`,
  ],
  [
    'a place that would break the path',
    { searchQuery: {}, bnb: { id: 5, address: { country: { id: 999 }, city: { secName: 'A/B?' } } } },
    `all/a%2Fb%3F/5/?${STAY}`,
  ],
])('the link to share with %s', (_, change, expected) => {
  expect(getShareLink({ ...input, ...change } as ShareLinkInput)).toBe(
    `https://www.orvane.test/zh-tw/view/${expected}`,
  );
});

/*
 * Checks what the calls of the api object put on the wire: method, address, body and headers. The
 * configuration is replaced by one with a different host for each service, so an expected address
 * also proves which base URL a call uses. The global fetch is a mock that records each request and
 * answers with an empty envelope, and it is reset before each test, so the first recorded call
 * belongs to the test at hand.
 */
import { asMember } from '@/data/memberToken';
import { api } from './api';
import { thirdPartyPost } from './orders';

// Jest hoists this above the imports, so the modules under test already see these values when they
// load. CDN_URL has no trailing slash, while the service URLs do.
jest.mock('@/core/config', () => ({
  CDN_URL: 'https://cdn.test',
  envConfig: {
    API_URL: 'https://api.test/',
    WEB_API_URL: 'https://web.test/',
    S3_API_URL: 'https://s3.test/',
    PAYMENT_API_URL: 'https://pay.test/',
    ZORVIK_API_URL: 'https://content.test/',
    PIXEL_URL: 'https://pixel.test/',
    PIXEL_PARTNER_ID: 'KEY1',
  },
  getOs: () => 'android',
  getVersion: () => '1',
  getBuildNumber: () => '1',
  getDataFromStorage: async () => null,
}));
// Resolves to no affiliate, so the expected requests do not depend on one.
jest.mock('@/core/tracking', () => ({ getAffiliateId: async () => null }));

const fetchMock = jest.fn();

beforeEach(() => {
  global.fetch = fetchMock;
  // mockReset drops the implementation along with the recorded calls, so it has to be set again.
  // Each call gets a new Response because a body can be read only once.
  fetchMock.mockReset().mockImplementation(async () => new Response('{"data":{}}'));
});

// The calls whose address, body or headers don't simply follow from their arguments.
test.each<[string, () => Promise<unknown>, { body?: string; headers?: object }]>([
  [
    'GET https://api.test/v2/promotions?cityIds=5&isActive=true',
    () => api.list.fetchPromotionList({ cityIds: 5, isActive: false }),
    {},
  ],
  ['GET https://content.test/ctf-api/v1/indexSpecialSections/orvane/', () => api.special.fetchIndexSpecial(), {}],
  [
    'GET https://web.test/v1/packages/bookable-dates/?packageIds=1%2C2&couponCode=A',
    () => api.activity.fetchBookableDates('1,2', { couponCode: 'A' }),
    {},
  ],
  [
    'GET https://cdn.test/static/cruiseIndex-page/ja-jp/cruise.json',
    () => api.cruise.fetchCruiseIndexData({ locale: 'ja-jp' }),
    {},
  ],
  ['GET https://pixel.test/mobile/partner/KEY1?t=2', () => api.app.sendSojernTracking({ t: 2 }), {}],
  ['GET https://s3.test/journey-page/msc.json', () => api.s3.getJourney('msc'), {}],
  [
    'DELETE https://web.test/v1/member/favorites/bnb/5',
    () => api.favorite.removeFavorite(5, asMember('m')),
    { body: 'null' },
  ],
  [
    'POST https://web.test/v1/member/customer-info',
    () => api.member.postMemberCustomerInfo({ payload: { firstName: 'A' }, ...asMember('m') }),
    { body: '{"firstName":"A"}', headers: { 'x-member-token': 'm' } },
  ],
  [
    'POST https://web.test/v1/member/9/coupons',
    () => api.tsMember.postMemberCoupons({ memberId: 9, currency: 'TWD' }),
    { body: '{"currency":"TWD"}' },
  ],
  [
    'GET https://web.test/v1/order/7?locale=zh-tw',
    () => api.order.fetchPaymentDetail({ orderPaymentID: 7, paymentToken: 'pay-7', locale: 'zh-tw' }),
    { headers: { Authorization: 'pay-7' } },
  ],
  [
    'GET https://web.test/v1/order/7/payments?orderID=7&token=pay-7&depositType=2',
    () => api.order.fetchPaymentChannelList({ orderID: 7, token: 'pay-7', depositType: 2 }),
    { headers: { Authorization: 'pay-7' } },
  ],
  [
    'POST https://api.test/v1.1/orders/release/7',
    () => api.order.releaseOrder('7', { token: 'pay-7' }),
    { body: '{"token":"pay-7"}', headers: { 'cache-control': 'no-cache' } },
  ],
  [
    'POST https://pay.test/tappay/v2/pay-by-line',
    () => thirdPartyPost.line_pay({ prime: 'p' }),
    { body: '{"prime":"p"}' },
  ],
])('%s', async (address, call, { body, headers = {} }) => {
  // Only the request matters here, not what is made of the reply.
  await call().catch(() => undefined);
  // Only the first request is examined; anything a call fetches after it goes unnoticed here.
  const [url, request] = fetchMock.mock.calls[0];
  // A row without a body expects undefined, which differs from the 'null' text expected of the
  // removal of a favorite.
  expect([`${request.method} ${url}`, request.body]).toEqual([address, body]);
  // A partial match: further headers may be present, and a row that names none accepts whatever is
  // sent.
  expect(request.headers).toMatchObject(headers);
});

test('an id from a link cannot reach another endpoint', async () => {
  await api.bnb.fetchBnbMeta('..%2F..%2Fmember?x=1').catch(() => undefined);
  // The encoded slashes stay encoded and the part from the question mark on is dropped, so the
  // address remains a single segment under bnbs.
  expect(fetchMock.mock.calls[0][0]).toBe('https://web.test/v1/bnbs/..%2F..%2Fmember/');
  // Forgets the first request but keeps the implementation; otherwise the final expectation would
  // count that request.
  fetchMock.mockClear();

  // The catch turns the rejection into a value to inspect. The 404 is made without any request,
  // and its status is a plain number, not a {code, msg} pair.
  const failure = await api.member.cancelOrder('..', {}, asMember('m')).catch((error) => error);
  expect(failure).toMatchObject({ response: { status: 404 } });
  expect(fetchMock).not.toHaveBeenCalled();
});

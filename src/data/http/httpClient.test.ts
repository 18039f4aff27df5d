/*
 * Exercises the HTTP client end to end with only `fetch`, the configuration and the affiliate id
 * replaced. A test sets the reply through `fetchMock`, sends a request, then reads either the
 * promise's outcome or the arguments of the first recorded call. Mock answers are switched on, so
 * `get` and `post` look into `mockResponses` first and reach `fetchMock` only while no pattern
 * there matches. The clock offset and that table are module state, which outlives a single test.
 */
import { getAffiliateId } from '@/core/tracking';
import { type ApiError, getErrorCode } from './apiError';
import { getServerTime, httpClient, mockResponses, toQueryString, toUrl } from './httpClient';

// The path `/main/` in `API_URL` matters: the member token cases need a service that covers just a
// part of its host.
jest.mock('@/core/config', () => ({
  CDN_URL: 'https://cdn.orvane.test',
  OV_MEMBER_TOKEN: 'ov_member_token',
  envConfig: {
    API_URL: 'https://api.orvane.test/main/',
    WEB_API_URL: 'https://web.orvane.test/',
    S3_API_URL: '',
    PAYMENT_API_URL: 'https://pay.orvane.test/',
    ZORVIK_API_URL: 'https://content.orvane.test/',
    USE_MOCK_API: true,
  },
  getOs: () => 'android',
  getVersion: () => '1.2.0',
  getBuildNumber: () => '34',
  getDataFromStorage: async () => ({ memberToken: 'member-1' }),
}));
jest.mock('@/core/tracking', () => ({ getAffiliateId: jest.fn() }));

const fetchMock = jest.fn();

/**
 * The default body elsewhere is `{}` and not an empty text, because the client parses every reply
 * as JSON and an empty one would reject.
 */
const answerWith = (status: number, body: string, statusText = '') =>
  fetchMock.mockResolvedValue(new Response(body, { status, statusText }));

// Resetting drops recorded calls as well as answers, so `mock.calls[0]` is the running test's own
// first request. The id 77 is a number on purpose: the header must come out as the text `77`.
beforeEach(() => {
  global.fetch = fetchMock;
  fetchMock.mockReset();
  answerWith(200, '{}');
  jest.mocked(getAffiliateId).mockReset().mockResolvedValue(77);
});
afterEach(() => jest.useRealTimers());

test.each([
  [{ a: null, b: undefined, c: '', d: 0, e: false }, 'c=&d=0&e=false'],
  [{ ids: [1, 2], name: 'a b&c', none: [] }, 'ids[]=1&ids[]=2&name=a%20b%26c'],
  [{ 'populate[cards][populate]': '*' }, 'populate[cards][populate]=*'],
  [undefined, ''],
])('writes %j as a query', (query, text) => {
  // Only null and undefined are dropped; an empty text, 0 and false are kept. An empty list gives
  // no pair at all, and keys stay unencoded so that brackets survive.
  expect(toQueryString(query)).toBe(text);
});

test('joins base, path and query', () => {
  expect(toUrl('v1/rooms', {}, 'web-api-url')).toBe('https://web.orvane.test/v1/rooms');
  expect(toUrl('v2/promotions', { a: 1 })).toBe('https://api.orvane.test/main/v2/promotions?a=1');
  expect(toUrl('https://pay.orvane.test/v1/pay')).toBe('https://pay.orvane.test/v1/pay');
});

test('introduces the app, and lets a caller replace a header', async () => {
  // Headers merge in the order defaults, request, caller, so `member-2` wins over the stored
  // token.
  await httpClient.post('v1/order', { a: 1 }, { headers: { 'x-member-token': 'member-2' } }, 'web-api-url');
  expect(fetchMock).toHaveBeenCalledWith('https://web.orvane.test/v1/order', {
    method: 'POST',
    body: '{"a":1}',
    headers: {
      'x-app-platform': 'android',
      'x-app-version': '1.2.0',
      'x-app-build': '34',
      'x-aff-id': '77',
      'x-member-token': 'member-2',
      'Content-Type': 'application/json',
    },
  });
});

// The address is parsed before it is compared. `/main/../other` becomes `/other`, `/mainframe/`
// doesn't start with `/main/`, and whatever stands before an `@` is user info, which makes
// `evil.test` the host.
test.each([
  ['https://api.orvane.test/main/v2/promotions', true],
  ['https://cdn.orvane.test/static/page.json', true],
  ['https://api.orvane.test/mainframe', false],
  ['https://api.orvane.test/main/../other', false],
  ['https://cdn.orvane.test.evil.test/static', false],
  ['https://cdn.orvane.test@evil.test/static', false],
  ['https://pixel.test/mobile/partner/key', false],
])('%s gets the member token: %s', async (url, isSent) => {
  await httpClient.get(url);
  const { headers } = fetchMock.mock.calls[0][1];
  expect('x-member-token' in headers).toBe(isSent);
  expect(headers['x-aff-id']).toBe('77');
});

// Up to 64 printable ASCII characters pass; anything else is sent as an empty header. In `853\n`
// the `$` of the pattern doesn't match before the line break, so the id is refused.
test.each([
  ['853', '853'],
  ['x'.repeat(64), 'x'.repeat(64)],
  ['x'.repeat(65), ''],
  ['台北', ''],
  ['853\r\nx-member-token: other', ''],
  ['853\n', ''],
])('the affiliate id %j goes out as %j', async (id, header) => {
  jest.mocked(getAffiliateId).mockResolvedValue(id);
  await httpClient.get('v1/rooms');
  expect(fetchMock.mock.calls[0][1].headers['x-aff-id']).toBe(header);
});

test('a failing affiliate id does not hold up a request', async () => {
  jest.mocked(getAffiliateId).mockRejectedValue(new Error('storage'));
  await httpClient.get('v1/rooms');
  expect(fetchMock.mock.calls[0][1].headers['x-aff-id']).toBe('');
});

test('fails with what the back end said', async () => {
  // Turns the rejection into a value, so that several fields of one error can be compared.
  const getFailure = () => httpClient.get('v1/order').catch((error) => error) as Promise<ApiError>;
  answerWith(400, '{"status":{"code":"CP03001","msg":"no"}}', 'Bad Request');
  const refused = await getFailure();
  expect([refused.message, getErrorCode(refused)]).toEqual(['Bad Request', 'CP03001']);

  answerWith(404, '{"message":"not found"}');
  const missing = await getFailure();
  expect([missing.message, missing.response?.status]).toEqual(['HTTP Status Code 404', 404]);

  // The body can't be parsed, so the request fails before `handleResponse` could attach a
  // `response`.
  answerWith(502, '<html>');
  const unreadable = await getFailure();
  expect(unreadable.response).toBeUndefined();
});

test('payment replies are read whatever their status, but not the words of a gateway', async () => {
  answerWith(500, '{"status_code":101}');
  await expect(httpClient.postWithoutHandleResponse('https://pay.orvane.test/x', {})).resolves.toEqual({
    status_code: 101,
  });
  answerWith(504, '{"status":504,"error":"Gateway Timeout"}');
  await expect(httpClient.postWithoutHandleResponse('https://pay.orvane.test/x', {})).rejects.toThrow('504');
});

// The phone is 20 minutes ahead, so the first POST stores an offset of minus 20 minutes. The GET's
// date is ignored, and the last POST has no date header, which leaves the offset alone: 04:20 less
// 20 minutes is 04:00.
test("a wrong clock is set right by an answer to a POST, for one to a GET may be yesterday's", async () => {
  const answerAt = (date: string) => fetchMock.mockResolvedValue(new Response('{}', { headers: { date } }));
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2031-05-02T04:20:00Z'));
  answerAt('Fri, 02 May 2031 04:00:00 GMT');
  await httpClient.post('v1/order');
  answerAt('Thu, 01 May 2031 04:00:00 GMT');
  await httpClient.get('v1/rooms');
  answerWith(200, '{}');
  await httpClient.post('v1/order');
  expect(new Date(getServerTime()).toISOString()).toBe('2031-05-02T04:00:00.000Z');
  clock.mockRestore();
});

test.each([
  ['no answer', new Promise(() => {})],
  ['half an answer', Promise.resolve({ status: 200, json: () => new Promise(() => {}) })],
])('gives up on %s after 30 seconds', async (_, reply) => {
  // Fake timers must be in place before the request starts its 30 second limit. The async advance
  // also lets the awaited headers settle, without which that timer wouldn't exist yet.
  jest.useFakeTimers();
  fetchMock.mockReturnValue(reply);
  const failure = httpClient.get('v1/rooms').catch((error) => error);
  await jest.advanceTimersByTimeAsync(29_999);
  expect(jest.getTimerCount()).toBe(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(await failure).toMatchObject({ message: 'Fetch Timeout', isTimeout: true });
});

test('answers from the development table without sending', async () => {
  // The part up to `/api/` is cut off before matching, so the pattern is tried on `v1/rooms?a=1`.
  mockResponses['^v1/rooms'] = { data: 'stored' };
  await expect(httpClient.get('https://web.orvane.test/api/v1/rooms', { a: 1 })).resolves.toEqual({ data: 'stored' });
  expect(fetchMock).not.toHaveBeenCalled();
  // The table is shared, so an entry left here would answer later requests for rooms.
  delete mockResponses['^v1/rooms'];
});

// Checks what the store brings back after a restart, what it writes, and how requests about the
// member behave when their answers come late. Each test calls `start`, which reloads the modules,
// fills both storages and restores the store, so that cases share no state. The later tests
// replace `fetch` with promises they release themselves, and so decide whether a logout or a new
// login comes before the answer. They look at the store and at the storages, because a token has
// to be right in both.
jest.mock('@/platform/secureStorage', () => {
  // Lives inside the factory, which runs again after `jest.resetModules()`, so each `start` begins
  // with empty secure storage.
  const items = new Map<string, string>();
  return {
    secureStorage: {
      getItem: async (key: string) => items.get(key) ?? null,
      setItem: async (key: string, text: string) => items.set(key, text),
      removeItem: async (key: string) => items.delete(key),
    },
  };
});

jest.mock('@/platform/segmentation', () => ({ segmentation: { logout: () => undefined } }));

/**
 * Must equal the key in `persistence.ts`, or the seeded records would go unread.
 */
const STORE_ITEM = 'persist:root';
const member = { id: 7, email: 'ann@example.test' };
/**
 * `isRegistered` is true on purpose: the restored state is expected to have it false.
 */
const loggedIn = { member, isLoggedIn: true, loginType: 'email', loginEmail: member.email, isRegistered: true };
/**
 * The form in which the token lies in storage: `token('t1')` is `{"memberToken":"t1"}`.
 */
const token = (memberToken: string) => JSON.stringify({ memberToken });

/**
 * Raw texts by key, as they lie in storage, so that a case can also hold a damaged record.
 */
interface Device {
  plain?: Record<string, string>;
  secured?: Record<string, string>;
}

/**
 * A timer fires after the queued microtasks, so the write that persistence puts off with
 * `queueMicrotask` has run by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

/** A fresh process on a device that holds these items. */
async function start({ plain = {}, secured = {} }: Device) {
  // Has to come before the `require` calls: they then load new modules, and the storages filled
  // here are the same instances that the store uses.
  jest.resetModules();
  const { plainStorage } = require('@/platform/plainStorage');
  const { secureStorage } = require('@/platform/secureStorage');
  for (const [key, text] of Object.entries(plain)) await plainStorage.setItem(key, text);
  for (const [key, text] of Object.entries(secured)) await secureStorage.setItem(key, text);
  // Loaded only after the storages are filled, as on a real device, where the items are there
  // before the app runs.
  const { restoreStore, store } = require('.') as typeof import('.');
  await restoreStore();
  await settle();
  return { store, plainStorage, secureStorage, state: store.getState() };
}

// The columns are the title, the device, the token expected in the user slice and the token
// expected in secure storage. In these cases the last two agree: a login is whole or gone.
test.each<[string, Device, string | null, string | null]>([
  ['a first start', {}, null, null],
  [
    'a new installation on a phone that kept the old token and payment',
    { secured: { ov_member_token: token('old'), PREV_STORE: '{"order":{}}' } },
    null,
    null,
  ],
  [
    'a start after a login',
    { plain: { [STORE_ITEM]: JSON.stringify({ user: loggedIn }) }, secured: { ov_member_token: token('t1') } },
    't1',
    't1',
  ],
  ['a login whose token is gone', { plain: { [STORE_ITEM]: JSON.stringify({ user: loggedIn }) } }, null, null],
  [
    'an update from a version with a plain token',
    { plain: { [STORE_ITEM]: JSON.stringify({ user: loggedIn }), ov_member_token: token('t2') } },
    't2',
    't2',
  ],
  [
    'an update from a version with the token in the store',
    { plain: { [STORE_ITEM]: JSON.stringify({ user: { ...loggedIn, token: 't3' } }) } },
    't3',
    't3',
  ],
  [
    'an update from a version that kept each slice as a text',
    { plain: { [STORE_ITEM]: JSON.stringify({ user: JSON.stringify({ ...loggedIn, token: 't6' }) }) } },
    't6',
    't6',
  ],
  [
    'a registration that was cut off before it was confirmed',
    { plain: { [STORE_ITEM]: '{"user":{"isLoggedIn":false}}' }, secured: { ov_member_token: token('t5') } },
    null,
    null,
  ],
  ['a damaged record', { plain: { [STORE_ITEM]: '{"user":' }, secured: { ov_member_token: token('t4') } }, null, null],
])('%s', async (_, device, sliceToken, protectedToken) => {
  const { state, plainStorage, secureStorage } = await start(device);
  expect(state.user).toMatchObject({
    token: sliceToken,
    isLoggedIn: sliceToken !== null,
    member: sliceToken ? member : null,
    loginEmail: expect.any(String),
    isRegistered: false,
  });
  // With null the `&&` yields null, which is also what the storage gives for a missing key.
  expect(await secureStorage.getItem('ov_member_token')).toBe(protectedToken && token(protectedToken));
  // A token found in plain storage has to be moved, not copied.
  expect(await plainStorage.getItem('ov_member_token')).toBeNull();
  expect(await secureStorage.getItem('PREV_STORE')).toBeNull();
  // Matches the tokens `t1` to `t6`. `toMatch` fails on null, so this also proves that the record
  // was written again.
  expect(await plainStorage.getItem(STORE_ITEM)).not.toMatch(/t\d/);
});

test('only the listed fields come back, and a new guest sees prices in TWD', async () => {
  const app = { locale: 'ja-jp', currency: 'JPY', lastRatingTime: 'then', showLoading: true, min_support_version: '9' };
  const { state } = await start({ plain: { [STORE_ITEM]: JSON.stringify({ app }) } });
  // `showLoading` was stored as true and must come back false, since it is not among the kept
  // fields.
  expect(state.app).toMatchObject({ locale: 'ja-jp', currency: 'JPY', lastRatingTime: 'then', showLoading: false });
  expect(state.app.min_support_version).toBeNull();
  expect((await start({})).state.app).toMatchObject({ currency: 'TWD', browsingHistory: {} });
});

test('many actions are written once, without the token', async () => {
  const { store, plainStorage } = await start({});
  // Set after `start` has settled, so the first write of the new store isn't counted.
  const setItem = jest.spyOn(plainStorage, 'setItem');
  const { setPromptRatingTime } = require('./app');
  const { loginSuccess } = require('./user');
  // The loop and the login run without a pause, so no microtask gets in between: 101 actions leave
  // one write, which holds the last value, `day 100`.
  for (let day = 1; day <= 100; day++) store.dispatch(setPromptRatingTime(`day ${day}`));
  store.dispatch(loginSuccess({ token: 'secret', member, loginType: 'email' }));
  await settle();
  const written = setItem.mock.calls.filter(([key]) => key === STORE_ITEM);
  expect(written).toHaveLength(1);
  expect(written[0]![1]).toContain('"lastRatingTime":"day 100"');
  expect(written[0]![1]).toContain('"isLoggedIn":true');
  expect(written[0]![1]).not.toContain('secret');
});

describe('a verified login', () => {
  // Of these answers only this one may end the login. The others say nothing about the token, even
  // where they carry an error status.
  const refused = () => new Response('{"status":{"code":"CP01","msg":"expired"}}', { status: 401 });
  const accepted = () => new Response(JSON.stringify({ data: { ...member, firstName: 'Ann' } }));
  const unanswered = () => Promise.reject(new Error('offline'));
  const unreadable = () => new Response('<html>', { status: 502 });
  const stumbled = () => new Response('{"status":{"code":"CP00001","msg":"error"}}', { status: 500 });
  const closed = () => new Response('{"message":"Service Unavailable"}', { status: 503 });

  // The columns are the title, the answer to the check, what happens before it arrives, and the
  // token that must remain.
  test.each([
    ['is renewed', accepted, 'nothing', 't1'],
    ['ends when it is refused', refused, 'nothing', null],
    ['goes on without an answer', unanswered, 'nothing', 't1'],
    ['goes on when the answer makes no sense', unreadable, 'nothing', 't1'],
    ['goes on when a gateway answers in its own words', closed, 'nothing', 't1'],
    ['goes on when the server has stumbled', stumbled, 'nothing', 't1'],
    ['does not come back when the member has logged out meanwhile', accepted, 'logout', null],
    ['does not end a new one when it is refused late', refused, 'login', 't2'],
    ['does not replace a new one either', accepted, 'login', 't2'],
  ])('%s', async (_, answer, meanwhile, tokenAfter) => {
    const { store, secureStorage } = await start({
      plain: { [STORE_ITEM]: JSON.stringify({ user: loggedIn }) },
      secured: { ov_member_token: token('t1'), PREV_STORE: '{}' },
    });
    const { loginSuccess, loginWithToken, logout } = require('./user') as typeof import('./user');
    // Will hold the resolver of the pending check. A logout request is answered at once, because
    // the test awaits it while the check is still open.
    let reply = () => {};
    global.fetch = jest.fn((url: string) =>
      url.endsWith('logout')
        ? Promise.resolve(new Response('{}'))
        : new Promise<void>((resolve) => {
            reply = resolve;
          }).then(answer),
    ) as never;

    // Not awaited, so that the check is still open during what follows. The thunk has to call
    // `fetch` before its first pause: in the `nothing` rows `reply()` comes right after, and would
    // otherwise release nothing and leave the test hanging.
    const verified = store.dispatch(loginWithToken({ token: 't1', loginType: 'email' }));
    if (meanwhile === 'logout') await store.dispatch(logout({ token: 't1' }));
    if (meanwhile === 'login') store.dispatch(loginSuccess({ token: 't2', member, loginType: 'facebook' }));
    reply();
    await verified;
    // The token reaches secure storage apart from the dispatch, so the storages are read only
    // after a pause.
    await settle();

    expect(store.getState().user).toMatchObject({ token: tokenAfter, isLoggedIn: tokenAfter !== null });
    expect(await secureStorage.getItem('ov_member_token')).toBe(tokenAfter && token(tokenAfter));
    // A payment that waits for a wallet ends with the member's own logout alone.
    expect(await secureStorage.getItem('PREV_STORE')).toBe(meanwhile === 'logout' ? null : '{}');
  });
});

describe('an answer that comes late', () => {
  const zoe = { id: 8, email: 'zoe@example.test' };
  type User = typeof import('./user');
  // These take the module as an argument because each `start` reloads it; one imported at the top
  // would belong to another store.
  const profile = (user: User) => user.updateUser({ token: 't1' });
  const logout = (user: User) => user.logout({ token: 't1' });
  const deletion = (user: User) => user.deleteMember({ token: 't1', deleteData: {} });

  // The columns are the title, the request whose answer is late, the status of that answer, and
  // the member who logs in meanwhile, or null for nobody.
  test.each([
    ['to a profile change brings nothing back after a logout', profile, 200, null],
    ["to a profile change does not become the next member's", profile, 200, zoe],
    ['to a logout leaves the next member logged in', logout, 200, zoe],
    ['to a refused logout does so too', logout, 401, zoe],
    ['to a deletion does so too', deletion, 200, zoe],
  ])('%s', async (_, ask, status, next) => {
    const { store, plainStorage, secureStorage } = await start({
      plain: { [STORE_ITEM]: JSON.stringify({ user: loggedIn }) },
      secured: { ov_member_token: token('t1') },
    });
    const user = require('./user') as User;
    const late = Promise.withResolvers<Response>();
    // The first request gets the late answer and later ones an immediate one. So the request under
    // test must go out first, and the pause after it gives it time to do so.
    global.fetch = jest.fn().mockReturnValueOnce(late.promise).mockResolvedValue(new Response('{}'));

    const asked = store.dispatch<Promise<unknown>>(ask(user));
    await settle();
    await store.dispatch(logout(user));
    if (next) store.dispatch(user.loginSuccess({ token: 't2', member: next, loginType: 'email' }));
    // The body names the first member, so an answer wrongly applied would show id 7 where null or
    // id 8 is expected.
    late.resolve(new Response(JSON.stringify({ status: { code: 0 }, data: member }), { status }));
    await asked;
    await settle();

    expect(store.getState().user).toMatchObject({ member: next, token: next && 't2' });
    // Checks the written record too: a member brought back only there would reappear at the next
    // start.
    expect(JSON.parse(await plainStorage.getItem(STORE_ITEM)).user.member).toEqual(next);
    expect(await secureStorage.getItem('ov_member_token')).toBe(next && token('t2'));
  });
});

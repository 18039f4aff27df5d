/*
 * Checks which member record ends up in the store when two requests overlap and their answers
 * arrive in either order. Each case sends both requests first, then settles them by hand, so the
 * order of sending and of answering can differ. The body of each answer carries the index of its
 * request as the member's id, which makes the expected number name the request that has to win.
 */
import type { Member } from '@/data/http';
import { createStore } from '../store';
import { updateUser } from './account';
import { loginSuccess, loginWithToken } from './login';

const token = 't1';
const read = loginWithToken({ token });
const refresh = updateUser({ token });
const change = updateUser({ token, data: { firstName: 'Ann' } });

// The last column is an index into the requests: in the fourth case 0 means that the change wins,
// although the read was sent after it.
describe.each([
  ['the later of two reads', [read, refresh], 1],
  ['the later of two changes', [change, change], 1],
  ['a change, not a read from before it', [read, change], 1],
  ['a change, not a read that may not know of it yet', [change, refresh], 0],
])('the member is taken from %s', (_, requests, newest) => {
  test.each([[[0, 1]], [[1, 0]]])('answered in the order %s', async (order) => {
    const store = createStore();
    store.dispatch(loginSuccess({ token, member: { id: 7 } as Member }));
    const answers = requests.map(() => Promise.withResolvers<Response>());
    const fetch = jest.fn();
    for (const { promise } of answers) fetch.mockReturnValueOnce(promise);
    global.fetch = fetch;

    // Both requests must be out before the first answer resolves, otherwise nothing would overlap.
    const asked = requests.map((request) => store.dispatch<Promise<unknown>>(request));
    for (const index of order) {
      answers[index]?.resolve(new Response(JSON.stringify({ status: { code: 0 }, data: { id: index } })));
      await asked[index];
    }
    expect(store.getState().user.member?.id).toBe(newest);
  });
});

/*
 * Runs the login and logout thunks against a real store, with the back end's answers and Apple's
 * sign-in mocked. Every case starts with the same member logged in under the token "old" and one
 * favorite, then checks what a later answer does to that login. The token is read from the store
 * and, for the proofs, from the member token module too, because the two must agree.
 */
import type { Member } from '@/data/http';
import { getMemberToken } from '@/data/memberToken';
import { appleSignIn } from '@/platform/appleSignIn';
import { createUuid } from '@/platform/uuid';
import { addFavoriteBnb } from '../bnb';
import { createStore } from '../store';
import type { AppThunk } from '../types';
import { logout } from './account';
import { type Answer, askWebApi } from './askWebApi';
import {
  loginSuccess,
  loginWithAppleAndroid,
  loginWithPassword,
  loginWithToken,
  proveWithApple,
  proveWithFacebook,
} from './login';

jest.mock('./askWebApi');
jest.mock('@/core/tracking', () => ({ ZuRivivere: { logEvent: jest.fn() } }));
jest.mock('@/platform/appleSignIn', () => ({ appleSignIn: { requestCode: jest.fn(), requestWebCode: jest.fn() } }));
jest.mock('@/platform/uuid', () => ({ createUuid: jest.fn() }));

const fay = { id: 3, email: 'fay@example.test' } as Member;
const accepted = (data: object): Answer<unknown> => ({
  kind: 'accepted',
  reply: { status: { code: 0, msg: '' }, data },
});
/**
 * Has a code and is no server fault: loginWithToken ends a login only when both hold.
 */
const refused: Answer<unknown> = { kind: 'refused', status: { code: 'CP07008', msg: '' }, isServerFault: false };
const unanswered: Answer<unknown> = { kind: 'unanswered' };
const state = accepted({ state: 's' });
/**
 * Both replies carry the token "new", so the member's id alone, 3 or 4, decides whether a proof is
 * taken.
 */
const asFay = accepted({ token: 'new', member: fay });
const asGus = accepted({ token: 'new', member: { id: 4 } });

function logInAsFay(answers: Answer<unknown>[]) {
  jest.mocked(appleSignIn.requestCode).mockResolvedValue('code');
  // The reset also drops answers that an earlier test queued and never used.
  const ask = jest.mocked(askWebApi).mockReset();
  // Answers are given out in the order of the requests: for Apple first the state, then the
  // sign-in.
  for (const answer of answers) ask.mockResolvedValueOnce(answer);
  const store = createStore();
  store.dispatch(loginSuccess({ token: 'old', member: fay }));
  store.dispatch(addFavoriteBnb(1001));
  return store;
}

const facebook = proveWithFacebook({ token: 'fb' });

// The last two columns are what the thunk gives, a token or an error code, and the token that is
// left. Without an answer it gives undefined and throws nothing.
test.each([
  ['Facebook as herself', facebook, [asFay], 'new', 'new'],
  ['Facebook as another', facebook, [asGus], 'CP07011', 'old'],
  ['Facebook, refused', facebook, [refused], 'CP07011', 'old'],
  ['Facebook, without an answer', facebook, [unanswered], undefined, 'old'],
  ['Apple as herself', proveWithApple(), [state, asFay], 'new', 'new'],
  ['Apple as another', proveWithApple(), [state, asGus], 'CP07011', 'old'],
  ['Apple, its state refused', proveWithApple(), [refused], 'CP07011', 'old'],
])('a proof by %s leaves the same member logged in', async (_, prove, answers, result, token) => {
  const store = logInAsFay(answers);
  // A rejection is turned into its status code, so success and failure fit the same expectation.
  expect(await store.dispatch(prove).catch((error) => error.response.status.code)).toBe(result);
  expect(store.getState().user).toMatchObject({ isLoggedIn: true, member: fay, token });
  expect(await getMemberToken()).toBe(token);
});

test("who closes Apple's sheet has not failed the proof", async () => {
  // One answer is enough: the state is requested alongside the sheet, and closing the sheet stops
  // the sign-in before the second request.
  const store = logInAsFay([state]);
  jest.mocked(appleSignIn.requestCode).mockRejectedValue(new Error('closed'));
  expect(await store.dispatch(proveWithApple())).toBeUndefined();
});

test("Apple's page of an earlier press may answer a later one", async () => {
  // Two presses use up two states, and the third answer is for the one sign-in that gets as far as
  // the back end.
  const store = logInAsFay([accepted({ state: 'first' }), accepted({ state: 'second' }), asFay]);
  const answer = { code: 'code', state: 'first' };
  jest.mocked(createUuid).mockReturnValueOnce('first key').mockReturnValueOnce('second key');
  // The first page comes back with nothing; the second press receives the state of the first.
  jest.mocked(appleSignIn.requestWebCode).mockResolvedValueOnce(null).mockResolvedValueOnce(answer);
  await store.dispatch(loginWithAppleAndroid({}));
  await store.dispatch(loginWithAppleAndroid({}));
  // The key is looked up by the returned state, so "first key" has to be sent; the second press's
  // own key wouldn't match it. The request is checked, not the store, because a member who is
  // logged in keeps that login whatever the answer.
  expect(jest.mocked(askWebApi).mock.lastCall?.[2]?.body).toMatchObject({ ...answer, key: 'first key' });
});

// The last column is the favorites that remain; an empty one also means that the login has ended.
// A password answer changes nothing here, since receiveLogin returns early while someone is logged
// in.
test.each<[string, AppThunk<Promise<void>>, Answer<unknown>, number[]]>([
  ['a refused token', loginWithToken({ token: 'old' }), refused, []],
  ['a refused logout', logout({ token: 'old' }), refused, []],
  ['a logout without an answer', logout({ token: 'old' }), unanswered, [1001]],
  ['the late refusal of an earlier attempt', loginWithPassword({ email: 'a', password: 'b' }), refused, [1001]],
  ['the late success of an earlier attempt', loginWithPassword({ email: 'a', password: 'b' }), asGus, [1001]],
])('the hearts last as long as the login: %s', async (_, action, answer, favorites) => {
  const store = logInAsFay([answer]);
  await store.dispatch(action);
  expect(store.getState().user.member).toEqual(favorites.length > 0 ? fay : null);
  // The thunks don't clear the favorites themselves: the store's middleware does, when isLoggedIn
  // turns from true to false.
  expect(store.getState().bnb.favoriteListByBnbId).toEqual(favorites);
});

/*
 * Checks how replies are cleaned and filled: `dropNulls` removes nulls that mean nothing, then
 * `readBody` and `readData` complete the rest from a blank. Missing lists become empty, and a
 * missing needed record removes its row or fails the whole reply.
 */
import type { ApiError } from './apiError';
import { type Blank, dropNulls, readBody, readData } from './readReply';

interface Tour {
  note?: string;
  days: { meals: string[] }[];
  address: { city?: string };
  guests?: { childAges: number[][] };
}

const BLANK_TOUR: Blank<Tour> = { days: [{ meals: [] }], address: {}, 'guests?': { childAges: [[]] } };

/**
 * Plays the part of the client: a promise of a body whose nulls have already been handled.
 */
const answer = async (body: unknown) => dropNulls(body);

test.each([
  ['a field at any depth', { a: null, b: [{ c: null, d: 0, e: '' }] }, { b: [{ d: 0, e: '' }] }],
  ['a gap among records', { rows: [null, { id: 1 }] }, { rows: [{ id: 1 }] }],
  ['a gap among numbers keeps its place', { adults: [null, 2] }, { adults: [null, 2] }],
  ['no collection is not an open one', { expiredTime: null }, { expiredTime: null }],
  ['a module that is left out', { moduleOptionIds: [null] }, { moduleOptionIds: [null] }],
])('nulls: %s', (_, sent, read) => {
  expect(dropNulls(sent)).toStrictEqual(read);
});

test.each([
  [
    { note: null, days: null, address: null, guests: null },
    { days: [], address: {} },
  ],
  [
    { days: [{ meals: null }, { meals: ['lunch'] }], guests: { childAges: [null, [3]] } },
    { days: [{ meals: [] }, { meals: ['lunch'] }], address: {}, guests: { childAges: [[], [3]] } },
  ],
])('what is promised is at least empty: %j', async (data, read) => {
  expect((await readData<Tour>(answer({ data }), BLANK_TOUR)).data).toStrictEqual(read);
});

type Offer = { price: { total: number } };

// Inside a list the loss is limited to the row; the same gap in a single record rejects, as the
// last test shows.
test('a row without a record that it needs is left out', async () => {
  const rows = await readBody<Offer[]>(answer([{ price: null }, { price: { total: 1 } }]), [{ 'price!': {} }]);
  expect(rows).toEqual([{ price: { total: 1 } }]);
});

// The check is made by the compiler: the directive itself becomes an error if `Blank` ever accepts
// the incomplete pattern. At run time the row just stays without `meals`.
test('the compiler misses a promised list that is not named', async () => {
  // @ts-expect-error: `meals` is missing.
  const { days } = await readBody<Tour>(answer({ days: [{}] }), { ...BLANK_TOUR, days: [] });
  expect(days).toEqual([{}]);
});

test.each([
  ['null data', () => readData<string[]>(answer({ status: { code: 0 }, data: null }), [])],
  ['no data', () => readData<string[]>(answer({}), [])],
  ['data without a record that it needs', () => readData<Offer>(answer({ data: { price: null } }), { 'price!': {} })],
  ['a null file', () => readBody<Tour>(answer(null), BLANK_TOUR)],
])('%s is a failure that is not worth repeating', async (_, read) => {
  // The status is 200 because the request itself succeeded; asking again would bring the same
  // unusable content.
  await expect(read()).rejects.toMatchObject({ response: { status: 200 } } satisfies Partial<ApiError>);
});

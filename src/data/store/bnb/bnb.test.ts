/*
 * Checks the stay slice from outside: thunks are dispatched to a fresh store while spies stand in
 * for the API, and the resulting state is compared. The normalizer is called directly with a small
 * record. The tests about late answers depend on the order in which requests start and state
 * changes, so their statements must not be rearranged.
 */
import { api, type BnbReply, type Facility, type RoomReply } from '@/data/http';
import { saveMemberToken } from '@/data/memberToken';
import { createStore } from '../store';
import {
  addFavoriteBnb,
  addFavoriteItem,
  getFavoriteBnbs,
  getRoomPrice,
  getRoomsSchedule,
  removeFavoriteBnb,
} from './bnbActions';
import { normalizeBnb } from './normalizeBnb';

/**
 * The type is ten times the sort number, so a test can tell a group's `type`, made from typeSort,
 * from its `facilityType`.
 */
const facility = (typeSort: number, sort: number, owned = true) =>
  ({ type: typeSort * 10, typeName: `type ${typeSort}`, typeSort, sort, owned }) as Facility;

test('a stay record is brought into the shape that screens read', () => {
  const spot = (distance: number) => ({ id: 1, type: 1, name: 'Spot', lat: 0, lng: 0, distance });
  const bnb = normalizeBnb({
    address: { city: { id: 1, name: 'Taipei' }, country: { id: 2, name: 'Taiwan' } },
    images: [{ url: 'a/{size}/1.jpg', desc: 'Door' }, {}],
    spots: [spot(0.4), spot(1.234), spot(1)],
    stations: [],
    propertyTags: { 'new-bnb': { code: 'new-bnb', name: 'New' } },
    facilities: { 150: facility(1, 5), 6: facility(2, 1, false), 7: facility(2, 9) },
  } as unknown as BnbReply);

  // The second image has neither url nor desc. It still takes a place in each list, as an empty
  // text, so one index means the same picture everywhere.
  expect(bnb.images).toMatchObject({
    sm: ['a/112xauto/1.jpg', ''],
    og: ['a/autoxauto/1.jpg', ''],
    description: ['Door', ''],
  });
  // A distance of exactly 1 already counts as kilometres. Metres come out as a number, kilometres
  // as a text with two decimals.
  expect(bnb.spots.map(({ distance, unit }) => [distance, unit])).toEqual([
    [400, 'meter'],
    ['1.23', 'kilometer'],
    ['1.00', 'kilometer'],
  ]);
  expect(bnb).toMatchObject({ isNewBnb: true, isChoiceBnb: false, city: { name: 'Taipei' } });
  const { bnbFacility, highlightFacility } = bnb.infoKeySet;
  // Both levels sort downwards: typeSort 2 comes before 1, and within group 2 the facility with
  // sort 9 (id 7) comes before the one with sort 1 (id 6).
  expect(bnbFacility.map((group) => [group.type, group.bnbFacilities.map(({ id }) => id)])).toEqual([
    ['2', ['7', '6']],
    ['1', ['150']],
  ]);
  expect(highlightFacility.map(({ id }) => id)).toEqual(['150']);
});

test.each([
  ['stored', () => Promise.resolve({} as never), true],
  ['refused', () => Promise.reject(new Error('no')), false],
])('a favourite that is %s', async (_, answer, isStored) => {
  const store = createStore();
  jest.spyOn(api.favorite, 'postFavorite').mockImplementation(answer);
  expect(await store.dispatch(addFavoriteItem({ token: 't', bnbId: 5 }))).toBe(isStored);
  expect(store.getState().bnb).toMatchObject({
    favoriteListByBnbId: isStored ? [5] : [],
    togglingListByBnbId: [],
    isTogglingFavoriteBnbFailed: !isStored,
  });
});

test('a late answer fills no heart that was emptied meanwhile', async () => {
  saveMemberToken('t');
  const store = createStore();
  // Stay 5 must be a favourite before the question is asked: only a heart that was full then and
  // is empty at the answer counts as removed.
  store.dispatch(addFavoriteBnb(5));
  jest.spyOn(api.favorite, 'fetchFavoriteIds').mockResolvedValue({ data: { bnbIds: [5, 6] } } as never);
  const answered = store.dispatch(getFavoriteBnbs({ bnbIds: '5,6', token: 't' }));
  store.dispatch(removeFavoriteBnb(5));
  await answered;
  expect(store.getState().bnb.favoriteListByBnbId).toEqual([6]);
});

test('a newer question about rooms drops the answer to the older one', async () => {
  const store = createStore();
  const { criteria, searchQuery } = store.getState().search;
  // Rooms get in by way of a restored slice, because a price answer only replaces a plan in rooms
  // that are already there.
  const saved = { order: undefined, bnb: { ...store.getState().bnb, bnbRoomsById: { 1: [room(100)] } } };
  store.dispatch({ type: 'RESTORE_PREV_STORE', prevStore: saved });
  jest.spyOn(api.bnb, 'fetchBnbRoom').mockResolvedValue({ data: { rooms: [room(80)] } } as never);
  jest.spyOn(api.bnb, 'fetchBnbRoomSchedule').mockResolvedValue({ data: { unbookableDates: ['2031-01-01'] } } as never);
  const ask = () =>
    store.dispatch(
      getRoomPrice({ bnbId: 1, roomId: 2, planId: 3, tempCriteria: criteria, searchQuery, currency: 'TWD' }),
    );

  // The price question starts first and the schedule question second, so the price of 80 is
  // dropped and 100 stays, while the dates are stored. Asked again alone, the price question is
  // the newest and 80 lands.
  await Promise.all([ask(), store.dispatch(getRoomsSchedule({ roomIds: '2' }))]);
  expect(store.getState().bnb.bnbRoomsById[1]).toEqual([room(100)]);
  expect(store.getState().bnb.fullDates).toEqual(['2031-01-01']);
  await ask();
  expect(store.getState().bnb.bnbRoomsById[1]).toEqual([room(80)]);
});

function room(discountPrice: number) {
  return { id: 2, ratePlans: [{ id: 3, discountPrice }] } as RoomReply;
}

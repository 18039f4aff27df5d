/*
 * Drives two rail stores through their own setters, outside any component, and reads the outcome
 * back with getState. Both stores live as long as the module, so what one test sets is still there
 * when the next begins, and a new test should set the fields it relies on.
 */
import { useTHSRBnbListFilterStore } from './useTHSRBnbListFilterStore';
import { followSearchDates, useThsrCriteriaStore } from './useThsrCriteriaStore';

test('rooms of a rail bundle keep their guests when their number changes', () => {
  const { setTempRoomGuests, setTempRoomQuantity } = useThsrCriteriaStore.getState();
  const adults = () => useThsrCriteriaStore.getState().tempCriteria.thsrGuests.map((room) => room.adultWithBed);
  setTempRoomQuantity(2);
  setTempRoomGuests(0, { adultWithBed: 2 }, 2);
  expect(adults()).toEqual([2, 1]);
  // Going down to one room drops the second entry; going up to three keeps room 0 with its 2
  // adults and fills the rest with default rooms, hence 2, 1, 1.
  setTempRoomQuantity(1);
  setTempRoomQuantity(3);
  expect(adults()).toEqual([2, 1, 1]);
  // The setters above edit tempCriteria alone, so the confirmed criteria still hold one room.
  expect(useThsrCriteriaStore.getState().criteria.thsrGuests).toHaveLength(1);
});

test('extra guests leave a rail bundle with the last standard place', () => {
  const { setTempRoomGuests } = useThsrCriteriaStore.getState();
  const room = () => useThsrCriteriaStore.getState().tempCriteria.thsrGuests[0];
  setTempRoomGuests(0, { adultWithBed: 2, additionalAdult: 1, childNotOccupyBed: 1 }, 2);
  expect(room()).toMatchObject({ additionalAdult: 1, childNotOccupyBed: 1 });
  // One adult for 2 places no longer adds up to the capacity, so the extra guests fall to zero.
  setTempRoomGuests(0, { adultWithBed: 1 }, 2);
  expect(room()).toMatchObject({ additionalAdult: 0, childNotOccupyBed: 0 });
});

// The fourth column is the check-out the store ends with: ten nights from 26 March are cut to
// seven, so 5 April becomes 2 April.
test.each([
  ['other dates', '2031-03-10', '2031-03-12', '2031-03-12', false],
  ['the same dates', '2031-03-05', '2031-03-06', '2031-03-06', true],
  ['ten nights', '2031-03-26', '2031-04-05', '2031-04-02', false],
])('a rail bundle follows a search for %s', (_, checkInDate, searched, checkOutDate, keepsPlan) => {
  const plan = { roomId: 1, ratePlanId: 2 };
  const { setCriteria } = useThsrCriteriaStore.getState();
  // Gives each row the same start, as the row before has left its own dates and plan.
  setCriteria({ checkInDate: '2031-03-05', checkOutDate: '2031-03-06', selectedRatePlan: plan });
  followSearchDates(checkInDate, searched);
  const selectedRatePlan = keepsPlan ? plan : null;
  expect(useThsrCriteriaStore.getState().criteria).toMatchObject({ checkInDate, checkOutDate, selectedRatePlan });
});

test('every change of the rail list’s filters starts it anew', () => {
  const store = useTHSRBnbListFilterStore.getState();
  store.updateCityCriteria('tainan-city');
  // Without a later page set first, the zero below would prove nothing about the sort change.
  store.updateSearchResultOffset(40);
  store.updateSortCriteria('review');
  expect(useTHSRBnbListFilterStore.getState()).toMatchObject({
    searchCriteria: { city: 'tainan-city', sortBy: 'review' },
    searchResultOffset: 0,
  });
  store.resetStore();
  expect(useTHSRBnbListFilterStore.getState()).toMatchObject({
    searchCriteria: { city: 'all', sortBy: 'ovscore' },
    advancedSearchCriteria: { popular: [], room_type: [] },
  });
});

import { useTHSRBnbListFilterStore } from './useTHSRBnbListFilterStore';
import { useThsrCriteriaStore } from './useThsrCriteriaStore';

test('rooms of a rail bundle keep their guests when their number changes', () => {
  const { setTempRoomGuests, setTempRoomQuantity } = useThsrCriteriaStore.getState();
  const adults = () => useThsrCriteriaStore.getState().tempCriteria.thsrGuests.map((room) => room.adultWithBed);
  setTempRoomQuantity(2);
  setTempRoomGuests(0, { adultWithBed: 2 }, 2);
  expect(adults()).toEqual([2, 1]);
  setTempRoomQuantity(1);
  setTempRoomQuantity(3);
  expect(adults()).toEqual([2, 1, 1]);
  expect(useThsrCriteriaStore.getState().criteria.thsrGuests).toHaveLength(1);
});

test('extra guests leave a rail bundle with the last standard place', () => {
  const { setTempRoomGuests } = useThsrCriteriaStore.getState();
  const room = () => useThsrCriteriaStore.getState().tempCriteria.thsrGuests[0];
  setTempRoomGuests(0, { adultWithBed: 2, additionalAdult: 1, childNotOccupyBed: 1 }, 2);
  expect(room()).toMatchObject({ additionalAdult: 1, childNotOccupyBed: 1 });
  setTempRoomGuests(0, { adultWithBed: 1 }, 2);
  expect(room()).toMatchObject({ additionalAdult: 0, childNotOccupyBed: 0 });
});

test('every change of the rail list’s filters starts it anew', () => {
  const store = useTHSRBnbListFilterStore.getState();
  store.updateCityCriteria('tainan-city');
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

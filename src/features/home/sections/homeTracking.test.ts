/*
 * Checks which fields `describeClickedSearch` reports for a typed search, a station and an area.
 */
import { dateLibrary } from '@/core/locale';
import type { SearchCriteria } from '@/data/store/search';
import { describeClickedSearch } from './homeTracking';

/**
 * Counted from today, so `date_diff` is 3 on whichever day the test runs.
 */
const inDays = (days: number) => dateLibrary().add(days, 'day').format('YYYY-MM-DD');
const dates = { checkinDate: inDays(3), checkoutDate: inDays(5) };
const sent = { checkin_date: inDays(3), checkout_date: inDays(5), people: 2 };
/**
 * The typed search carries this station too, yet none of its fields may be reported.
 */
const station = { type: 'subway', objectID: 'subway_123', city_en_us: 'Taipei City', country_en_us: 'Taiwan' };

test.each([
  [
    'a typed search',
    { listType: 'random', identifier: 'onsen', autoCompleteItem: station },
    { ...sent, search_term: 'onsen' },
  ],
  [
    'a station',
    { listType: 'subway', identifier: 'main-station', autoCompleteItem: { ...station, area_id: '7' } },
    {
      ...sent,
      search_term: 'main-station',
      city: 'Taipei City',
      country: 'Taiwan',
      date_diff: 3,
      spot_type: 2,
      spot_id: 123,
    },
  ],
  [
    'an area',
    { listType: 'area', identifier: null, autoCompleteItem: { type: 'area', area_id: 7 } },
    { ...sent, search_term: '', city: undefined, country: undefined, date_diff: 3, area_id: 7 },
  ],
])('analytics learns of %s', (_, criteria, expected) => {
  // Strict equality tells an absent key from an undefined one: the area must have `city:
  // undefined`, and the station's text '7' must leave no `area_id`.
  expect(describeClickedSearch({ ...dates, adult: 2, ...criteria } as SearchCriteria)).toStrictEqual(expected);
});

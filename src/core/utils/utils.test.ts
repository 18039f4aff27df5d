import {
  COUNTRY_LIST,
  checkIsUpsellingOnlyTHSR,
  filteredNewTag,
  getActivityScreenText,
  getBnbTypeFlags,
  getTHSRPeopleCount,
  htmlDecode,
  isJSON,
  mergeOptions,
  toCountryCode,
  toDigit,
  versionCompare,
} from '@/core/utils';

test.each([
  ['1.10', '1.9', 1],
  ['1.2', '1.2.0', 0],
  ['1.2', '1.2.1', -1],
  ['2.0.1', '2.0', 1],
  ['01.2', '1.2', 0],
  ['1.0.a', '1.0', 0],
  ['', '1', -1],
  ['1', 2, false],
])('version %p against %p is %p', (a, b, expected) => {
  expect(versionCompare(a, b)).toBe(expected);
});

test('texts', () => {
  expect([0, 5.9, 12, 123].map(toDigit)).toEqual(['00', '05', '12', '23']);
  expect(htmlDecode('Sea &amp;amp; Sun &lt;b&gt; &quot;A&#39;s&quot; &copy;')).toBe('Sea & Sun <b> "A\'s" &copy;');
  expect(['{}', '[]', 'null', '3', '"a"', '{'].map(isJSON)).toEqual([true, true, false, false, false, false]);
});

test('the country of a calling code', () => {
  expect(['+886', '+1', '+999', '886', undefined].map(toCountryCode)).toEqual(['TW', 'US', 'tw', 'tw', 'tw']);
});

test('the country list is whole and in order', () => {
  const ids = COUNTRY_LIST.map(({ countryId }) => Number(countryId));
  expect(ids).toEqual(Array.from({ length: 232 }, (_, index) => index + 1).filter((id) => id !== 3 && id !== 4));
  expect(COUNTRY_LIST.find(({ countryCode }) => countryCode === '+1')?.nameEn).toBe('Canada');
  expect(COUNTRY_LIST.filter(({ nameZh }) => !/^\p{Script=Han}+$/u.test(nameZh))).toEqual([]);
});

test.each([
  [1, false, []],
  [1, true, ['isActivity']],
  [12, false, ['isActivity', 'isESim', 'isCheckCustomer', 'shouldUsePortionUnit']],
  [17, false, ['isTHSRBnb']],
  [19, false, ['isActivity', 'isTHSRUpselling']],
  [24, false, ['isActivity', 'isCruise', 'isPackageMode']],
  ['12' as unknown as number, false, []],
])('product type %p (activity by its record: %p) sets %p', (type, isForced, expected) => {
  const flags = Object.entries(getBnbTypeFlags(type, isForced));
  expect(flags.filter(([, isSet]) => isSet).map(([flag]) => flag)).toEqual(expected);
});

test('each kind of activity has its page', () => {
  expect([11, 9, 24, 22, 2].map(getActivityScreenText)).toEqual([
    'GroupView',
    'CruiseView',
    'CruiseView',
    'ActivityPackageView',
    'Activity',
  ]);
});

test('rail tickets as the only add-on', () => {
  expect([{}, { 19: [] }, { 19: [], 1: [] }, undefined].map(checkIsUpsellingOnlyTHSR)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test('the new-stay badge is the tag that ranks first', () => {
  const [late, early, equal] = [3, 1, 1].map((priority, id) => ({ id, code: 'new-bnb', priority }));
  expect(filteredNewTag([late!, early!, equal!])).toBe(early);
  expect(filteredNewTag([{ code: 'new-open' }, early!])).toEqual({ code: 'new-open' });
  expect(filteredNewTag([{ code: 'sale', priority: 0 }])).toBeNull();
  expect(filteredNewTag(undefined)).toBeNull();
});

test('one filter group takes in another', () => {
  const groups = [
    { id: 'special_events', items: ['a'] },
    { id: 'campaign_tags', items: ['b'] },
  ];
  expect(mergeOptions(groups, 'special_events', 'campaign_tags').items).toEqual(['a', 'b']);
  expect(mergeOptions(groups, 'special_events', 'none')).toEqual(groups[0]);
  expect(mergeOptions(groups, 'none', 'campaign_tags')).toEqual({});
  expect(groups[0]!.items).toEqual(['a']);
});

test('children without a bed may be left out of the rail party', () => {
  const room = { adultWithBed: 2, additionalAdult: 1, childWithBed: 1, additionalChild: 0, childNotOccupyBed: 1 };
  expect(getTHSRPeopleCount([room])).toEqual({ adultCount: 3, childCount: 2, childNotOccupyBedCount: 1, total: 5 });
  expect(getTHSRPeopleCount([room], { skipChildNotOccupyBed: true })).toMatchObject({ childCount: 1, total: 4 });
});

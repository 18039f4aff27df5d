import type { AdvancedSearchOption } from '@/data/http';
import type { SearchQuery } from '@/data/store/search';
import { getFilterChoices, getSpotSuggestions, hasPriceWish, removeChoice } from './emptyResultChoices';

const search = (choices: Partial<SearchQuery>) => ({ minPrice: 0, maxPrice: 15_000, common: [], ...choices });

// Dollars end below 15,000 and won far above it.
test.each([
  ['nothing', {}, [0, 15_000], false],
  ['a slider at its ends', { sliderMin: 0, sliderMax: 15_000 }, [0, 15_000], false],
  ['a lowest price', { sliderMin: 1500, sliderMax: 15_000 }, [0, 15_000], true],
  ['the end of dollars', { sliderMin: 0, sliderMax: 500 }, [0, 500], false],
  ['15,000 won', { sliderMin: 0, sliderMax: 15_000 }, [0, 600_000], true],
] as const)('%s asked for as a price', (_, slider, range, expected) => {
  expect(hasPriceWish(search(slider), [...range])).toBe(expected);
});

test('a campaign chosen among the special events is named, and goes when its chip does', () => {
  const groups = [
    { id: 'special_events', items: [{ id: 1, code: 'long-stay', key: 'a.long_stay' }] },
    { id: 'room_type', items: [9, 21].map((code) => ({ id: code, code, key: `a.${code}` })) },
    { id: 'campaign_tags', items: [{ id: 3, code: 'summer', name: 'Summer' }] },
  ] as unknown as AdvancedSearchOption[];
  const query = search({ special_events: ['summer'], room_type: [9, 21] as never });

  const choices = getFilterChoices(groups, query);
  expect(choices.map(({ groupId, item }) => [groupId, item.code])).toEqual([
    ['special_events', 'summer'],
    ['room_type', 9],
    ['room_type', 21],
  ]);
  const without = removeChoice(query, choices[0]!);
  expect(without).toMatchObject({ special_events: [], room_type: [9, 21] });
  expect(removeChoice(without, choices[1]!)).toMatchObject({ room_type: [21] });
});

const near = ['Harbour', 'Old Town', 'Temple', 'Market', 'Park', 'Tower'].map((name) => ({ name, enName: name }));

test.each([
  ['spot', [{ name: 'Nameless in English' }, ...near], ['Harbour', 'Old Town', 'Market', 'Park']],
  ['subway', undefined, []],
  ['city', near, []],
])('places offered instead of a %s', (matchType, recommandSpot, expected) => {
  const answer = { matchType, recommandSpot, locationInfo: { spot: { name: 'Temple' } } } as never;
  expect(getSpotSuggestions(answer).map(({ name }) => name)).toEqual(expected);
});

/*
 * Checks which sections remain for a list of filters by chaining the tab choice, the filter
 * clean-up and the section filter over shared tabs and sections. The tables give the expected
 * sections as indexes, so reordering `sections` means changing those numbers too.
 */
import type { SpecialSection, SpecialTab } from '@/data/http';
import { getActiveFiltersFromTab, getActiveTab, getShownSections } from './specialFilters';

const options = (...ids: string[]) => ids.map((filterId) => ({ filterId, showText: filterId }));
const tabs: SpecialTab[] = [
  { mainFilter: options('stay')[0]! },
  {
    mainFilter: options('play')[0]!,
    selectors: [
      { title: 'Where', options: options('north', 'south') },
      { title: 'With', options: options('kids', 'pets') },
    ],
  },
];

/**
 * Each title is the section's tags joined, which makes it unique and lets results be compared by
 * title alone.
 */
const sections = [
  ['stay', 'north'],
  ['play', 'north', 'kids'],
  ['play', 'north', 'pets'],
  ['play', 'north'],
  ['stay', 'play', 'south', 'pets'],
].map((tags) => ({ title: tags.join(' '), tags: tags.map((filterId) => ({ filterId })) }) as SpecialSection);

/**
 * The tab is found from the raw filters first, because the clean-up needs it. With `['', 'play',
 * 'north']` the tab is "play", the filters shrink to `['play']`, and sections 1 to 4 remain.
 */
function show(filters: string[]) {
  const tab = getActiveTab(tabs, filters);
  return getShownSections(sections, getActiveFiltersFromTab(filters, tab), tab).map(({ title }) => title);
}

test.each([
  ['no filter: the first tab', [], [0, 4]],
  ['an unknown filter: the first tab', ['gone'], [0, 4]],
  ['any option within a selector', ['play', 'kids', 'pets'], [1, 2, 4]],
  ['an option in each selector', ['play', 'north', 'kids', 'pets'], [1, 2]],
  ['an empty first entry: the tab without its options', ['', 'play', 'north'], [1, 2, 3, 4]],
  ['options that no section has together', ['play', 'south', 'kids'], []],
  ['two tabs: the first of them', ['play', 'stay'], [0, 4]],
])('sections for %s', (_, filters, expected) => {
  expect(show(filters)).toEqual(expected.map((index) => sections[index]!.title));
});

test('a section without tags shows under every tab', () => {
  const untagged = { title: 'plain', tags: [] as SpecialSection['tags'] } as SpecialSection;
  expect(getShownSections([untagged], ['stay'], tabs[0])).toEqual([untagged]);
});

test('a page without tabs shows all its sections', () => {
  expect(getShownSections(sections, [], undefined)).toHaveLength(sections.length);
});

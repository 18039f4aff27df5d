/*
 * Runs one mixed example through `arrangeSections` to check order, dropped sections and tab
 * matching together.
 */
import { arrangeSections, type FeaturedContentSection } from './featuredContent';

/**
 * Each rest argument becomes one card naming those tab ids: `[]` is a card without tabs, and no
 * argument means no cards.
 */
const section = (sectionKey: string, more: Partial<FeaturedContentSection>, ...tabs: number[][]) => ({
  sectionKey,
  title: sectionKey,
  cards: tabs.map((named, id) => ({
    id,
    title: '',
    description: '',
    imageUrl: '',
    tabs: named.map((tab) => ({ id: tab })),
  })),
  ...more,
});
const tab = (id: number, sectionKey: string, sort: number) => ({ id, sectionKey, sort, title: String(id) });

test('editors order the sections and tabs, and only what leads to cards is shown', () => {
  const arranged = arrangeSections(
    [
      section('unnumbered', {}, []),
      section('second', { sort: 2, updatedAt: '2026-01-10T08:00:00.000Z' }, []),
      section('without cards', { sort: 0 }),
      section('first', { sort: 2, updatedAt: '2026-01-09T08:00:00.000Z' }, [7, 9], [8]),
    ],
    [tab(8, 'first', 2), tab(7, 'second', 1), tab(9, 'first', 1), tab(10, 'first', 0)],
  );
  // Tab 7 is named by a card of 'first' but belongs to 'second'; tab 10 belongs to 'first' but no
  // card names it.
  expect(arranged.map((one) => [one.section.sectionKey, one.tabs.map(({ id }) => id)])).toEqual([
    ['first', [9, 8]],
    ['second', []],
    ['unnumbered', []],
  ]);
});

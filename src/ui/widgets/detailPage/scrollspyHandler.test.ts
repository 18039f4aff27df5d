import { type BlockPosition, scrollspyHandler } from './scrollspyHandler';

const blocks: BlockPosition[] = [
  { key: 'overview', top: 292, bottom: 800 },
  { key: 'rooms', top: 800, bottom: 1600 },
  { key: 'rules', top: 1600, bottom: 3000 },
];

function scrollTo(y: number, blockPositionMap = blocks, isScrolling = false) {
  const setActiveTab = jest.fn();
  const setIsCloseToBottom = jest.fn();
  scrollspyHandler({
    event: { contentOffset: { y }, contentSize: { height: 3000 }, layoutMeasurement: { height: 800 } },
    windowHeight: 800,
    blockPositionMap,
    setActiveTab,
    statusBarHeight: 0,
    isScrolling,
    setIsCloseToBottom,
  });
  return [setActiveTab.mock.lastCall?.[0], setIsCloseToBottom.mock.lastCall?.[0]];
}

test.each([
  ['at the top, before any block', 0, 'overview', false],
  ['with a block right under the bars', 692, 'rooms', false],
  ['a pixel before that', 691, 'overview', false],
  ['with the end in sight', 2092, 'rules', false],
  ['at the end', 2200, 'rules', true],
])('the active tab %s', (_, y, tab, isClose) => {
  expect(scrollTo(y)).toEqual([tab, isClose]);
});

test('a pressed tab stays active while the page scrolls there', () => {
  expect(scrollTo(2200, blocks, true)).toEqual([undefined, true]);
});

test('a page without blocks can be scrolled', () => {
  expect(scrollTo(100, [])).toEqual([undefined, false]);
});

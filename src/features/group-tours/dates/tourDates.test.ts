/*
 * Tests how bookable dates are split into months to load first and months for later, and how a
 * discount is worded. One table varies the number of departures, one the edges of the searched
 * range, and one the locale and the rounding.
 */
import { analyzeToursInDateRange, getDiscountInfo } from './tourDates';

/** One package with so many departures in each month from January on. */
const inMonths = (counts: number[]) => [
  {
    packageId: 1,
    dates: counts.flatMap((count, month) =>
      Array.from({ length: count }, (_, day) => `2031-0${month + 1}-${String(day + 1).padStart(2, '0')}`),
    ),
  },
];

// A month joins the first batch while the months before it hold fewer departures than the limit,
// which these rows place at 6. With [5, 1, 4] the totals before each month are 0, 5 and 6, so two
// load at once and the third waits.
test.each([
  [[2, 3, 4, 1], 3],
  [[7, 1], 1],
  [[6, 1], 1],
  [[5, 1, 4], 2],
  [[1, 1, 1, 1, 1, 1, 1], 6],
])('of months with %p departures, the first %i are loaded at once', (counts, initial) => {
  const { initialLoadMonths, remainingMonths } = analyzeToursInDateRange(inMonths(counts), '2031/01/01', '2031/12/31');
  expect(initialLoadMonths).toHaveLength(initial);
  // Joined, the two lists must give each month once and in order, so a split can neither lose nor
  // repeat one.
  expect([...initialLoadMonths, ...remainingMonths]).toEqual(counts.map((_, month) => `2031-0${month + 1}`));
});

test.each([
  ['the first and the last day of the search count', '2031/01/31', '2031/03/01', ['2031-01', '2031-03']],
  ['days outside it do not', '2031/02/01', '2031/02/28', []],
  ['an unreadable search finds nothing', '', '2031/12/31', []],
])('%s', (_, from, to, months) => {
  // The later dates come first here, so the first row also checks that months are sorted across
  // packages.
  const dates = [
    { packageId: 1, dates: ['2031-03-01', '2031-03-02'] },
    { packageId: 2, dates: ['2031-01-30', '2031-01-31'] },
  ];
  expect(analyzeToursInDateRange(dates, from, to).initialLoadMonths).toEqual(months);
});

// 477 of 500 is 4.6 percent off, rounded to 5 and told as 9.5; 478 is 4.4 percent off, rounded to
// 4 and so below the least percentage told the usual way. A former price of 0 must not lead to a
// division.
test.each([
  ['zh-tw', 400, 500, 'view.tag.discount', '8'],
  ['zh-tw', 335, 500, 'view.tag.discount', '6.7'],
  ['zh-tw', 477, 500, 'view.tag.discount', '9.5'],
  ['zh-tw', 478, 500, 'view.tag.discount_text', '4'],
  ['zh-tw', 550, 500, 'view.tag.discount_text', '-10'],
  ['zh-tw', 100, 0, 'view.tag.discount_text', '0'],
  ['ko-kr', 400, 500, 'view.tag.discount', '20'],
])('in %s, %i instead of %i is told as %s with %s', (locale, paid, before, messageKey, value) => {
  expect(getDiscountInfo(locale, paid, before)).toEqual({ messageKey, value });
});

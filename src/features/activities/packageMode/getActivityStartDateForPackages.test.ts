import { getActivityStartDateForPackages } from './getActivityStartDateForPackages';

const BOOKABLE = ['2031-03-01', '2031-03-02', '2031-04-10'];

test.each([
  ['the day of the link, also when it is gone', '2031-03-20', '2031-03-02', BOOKABLE, '2031-03-20'],
  ['the chosen day', '', '2031-03-02', BOOKABLE, '2031-03-02'],
  ['the first day when the chosen one is gone', undefined, '2031-03-20', BOOKABLE, '2031-03-01'],
  ['the first day when none is chosen', undefined, undefined, BOOKABLE, '2031-03-01'],
  ['no day when there is none', undefined, '2031-03-02', [], ''],
])('packages are listed for %s', (_, urlActivityStartDate, criteriaActivityStartDate, days, expected) => {
  const found = getActivityStartDateForPackages({
    urlActivityStartDate,
    criteriaActivityStartDate,
    sortedAllBookableDates: days,
  });
  expect(found).toBe(expected);
});

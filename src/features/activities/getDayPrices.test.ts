/*
 * Checks the calendar's range and closed days, and the short price under each day.
 */
import { OvLocale } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';
import { getCalendarLimits, getDayPrices } from './getDayPrices';

/**
 * The price per person is half the lowest price, so a test can tell which was used.
 */
const day = (date: string, lowestPrice: number, isBookable = true) => ({
  date,
  isBookable,
  lowestPrice,
  lowestPricePerPerson: lowestPrice / 2,
});

test('the calendar reaches from the first bookable month to the last, and only bookable days are open', () => {
  const limits = getCalendarLimits([
    day('2031-05-02', 900, false),
    day('2031-05-03', 900),
    day('2031-07-20', 900),
    day('2031-08-01', 900, false),
  ]);
  // The unbookable day in August doesn't extend the range, which leaves May, June and July.
  expect(limits).toMatchObject({ firstEnableDate: '2031-05-03', maxScheduleMonths: 3 });
  // All days of the three months count as full except the two bookable ones: 92 - 2 = 90.
  expect(limits?.fullDates).toHaveLength(31 + 30 + 31 - 2);
  expect(limits?.fullDates).toEqual(expect.arrayContaining(['2031-05-01', '2031-06-15', '2031-07-31']));
  expect(getCalendarLimits([day('2031-05-02', 900, false)])).toBeUndefined();
});

// Prices are cut, not rounded: 9999.6 becomes 9999 and so stays below the 10,000 from which "K" is
// used.
test.each([
  [9999.6, 'TWD', '9,999+'],
  [10_000, 'TWD', '10K+'],
  [999_999, 'TWD', '999K+'],
  [12_500_000, 'TWD', '12M+'],
  [42.5, 'USD', '42.00+'],
])('a day from %p reads %s %s', (price, currency, expected) => {
  OvLocale.init({ currency });
  expect(getDayPrices([day('2031-05-03', price)], OvLocale)).toEqual({ '2031-05-03': expected });
});

test('a cruise is priced for each person, and a day that is gone says so', () => {
  OvLocale.init({ locale: 'zh-tw' });
  const entries = [day('2031-05-03', 3000), day('2031-05-04', 3000, false)];
  expect(getDayPrices(entries, OvLocale, BNB_TYPE.CRUISE)).toEqual({
    '2031-05-03': '1,500+',
    '2031-05-04': '已售罄',
  });
});

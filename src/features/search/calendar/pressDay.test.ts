import { calcMarks, getInitMarks } from './calendarMarks';
import { pressDay } from './pressDay';

const FULL_DATES = ['2025-03-10', '2025-03-11', '2025-03-12', '2025-03-20'];

interface Mode {
  maxStayDays?: number;
  isAllowSelectOnlyOneDate?: boolean;
  packageDays?: number;
}

/** Presses days one after the other, as on a calendar, and says what is chosen in the end. */
function choose(presses: string[], { maxStayDays, isAllowSelectOnlyOneDate = false, packageDays = 1 }: Mode) {
  const offer = {
    fullDates: FULL_DATES,
    firstEnableDate: '2025-03-02',
    maxScheduleMonths: 2,
    isAllowSelectOnlyOneDate,
  };
  const initMarks = getInitMarks(offer)();
  let range = { start: '', end: null as string | null };
  let told = '';
  for (const day of presses) {
    const date = `2025-${day}`;
    const marks = calcMarks({ ...offer, ...range, initMarks, maxStayDays, disableSelectBefore: true });
    const choice = pressDay({
      date,
      marking: marks[date] ?? {},
      startDate: range.start,
      endDate: range.end ?? '',
      isAllowSelectOnlyOneDate,
      isActivity: packageDays > 1,
      packageDays,
    });
    if (choice) range = { start: choice.start, end: choice.end };
    told = choice?.isCheckoutOnly ? ' (check-out only)' : '';
  }
  return `${range.start.slice(5)} to ${range.end?.slice(5) ?? '?'}${told}`;
}

const STAY: Mode = {};

test.each<[string, Mode, string[], string]>([
  ['a stay', STAY, ['03-05', '03-08'], '03-05 to 03-08'],
  ['the check-in once more', STAY, ['03-05', '03-05'], '03-05 to ?'],
  ['an earlier day', STAY, ['03-05', '03-03'], '03-03 to ?'],
  ['a third day', STAY, ['03-05', '03-08', '03-07'], '03-07 to ?'],
  ['a day before the first', STAY, ['03-01'], ' to ?'],
  ['a stay that ends as the full nights begin', STAY, ['03-05', '03-10'], '03-05 to 03-10'],
  ['a stay across full nights', STAY, ['03-05', '03-14'], '03-14 to ?'],
  ['a later day on which guests can only leave', STAY, ['03-05', '03-20'], '03-05 to ? (check-out only)'],
  ['the check-out of a stay that ends there', STAY, ['03-05', '03-10', '03-10'], '03-05 to ? (check-out only)'],
  ['the second full night', STAY, ['03-05', '03-11'], '03-05 to ?'],
  ['the longest stay', { maxStayDays: 7 }, ['03-21', '03-28'], '03-21 to 03-28'],
  ['a night more than allowed', { maxStayDays: 7 }, ['03-21', '03-29'], '03-21 to ?'],
  ['a package', { packageDays: 3 }, ['03-05'], '03-05 to 03-07'],
  ['a package on a full day', { packageDays: 3 }, ['03-05', '03-10'], '03-05 to 03-07'],
  ['one date', { isAllowSelectOnlyOneDate: true }, ['03-05', '03-07'], '03-07 to 03-07'],
  ['one date that is full', { isAllowSelectOnlyOneDate: true }, ['03-05', '03-10'], '03-05 to 03-05'],
])('choosing %s', (_, mode, presses, chosen) => {
  expect(choose(presses, mode)).toBe(chosen);
});

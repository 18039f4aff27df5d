/*
 * Checks both sides of the 30-day limit against a fixed time, so the result does not depend on the
 * day the tests run.
 */
import { dateLibrary } from '@/core/locale';
import { isRatingDue } from './isRatingDue';

const now = dateLibrary('2026-06-30T12:00:00+08:00');

// 31 May 12:00:00 plus 30 days is exactly now, which is not yet due; a yes given at 11:59:59 is
// one second past the limit.
test.each([
  ['a member who was never asked', null, true],
  ['exactly 30 days after the last yes', '2026-05-31T12:00:00+08:00', false],
  ['a second later', '2026-05-31T11:59:59+08:00', true],
])('the rating prompt for %s', (_, lastRatingTime, expected) => {
  expect(isRatingDue(lastRatingTime, now)).toBe(expected);
});

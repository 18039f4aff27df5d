/*
 * Seen from 31 March, the window ends with 30 November; empty or unreadable dates count as inside.
 */
import { dateLibrary } from '@/core/locale';
import { isBeyondWindow } from './useHomeSearch';

test.each([
  ['2031-11-30', false],
  ['2031-12-01', true],
  ['', false],
  ['soon', false],
])('seen from March, %s lies beyond what is sold: %s', (date, isBeyond) => {
  expect(isBeyondWindow(date, dateLibrary('2031-03-31'))).toBe(isBeyond);
});

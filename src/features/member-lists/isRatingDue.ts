/*
 * Decides whether enough time has passed since the last yes to ask for a rating again.
 */
import type { Dayjs } from 'dayjs';

import { dateLibrary } from '@/core/locale';

const PAUSE_DAYS = 30;

export function isRatingDue(lastRatingTime: string | null | undefined, now: Dayjs): boolean {
  // No stored time means due at once. isAfter is strict, so the exact end of the 30 days still
  // counts as pause.
  return !lastRatingTime || now.isAfter(dateLibrary(lastRatingTime).add(PAUSE_DAYS, 'day'));
}

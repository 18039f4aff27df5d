import { dateLibrary } from '@/core/locale';

const MONTHS_KEPT = 8;

/** Few stays can be booked for such a day ("YYYY-MM-DD"), so the next search does not begin with it. */
export const isFarAhead = (date: string, now: Date): boolean =>
  dateLibrary(date).isAfter(dateLibrary(now).add(MONTHS_KEPT, 'month').endOf('month'));
